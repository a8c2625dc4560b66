namespace Tovana.Engine;

/// <summary>Shows a figure on a canvas, standing on the lower edge of its rectangle.</summary>
public sealed class SkeletonGraphic : Graphic, ISkeletonView
{
    private readonly SkeletonFigure _figure;

    public SkeletonGraphic() => _figure = new SkeletonFigure(this, () => new(Rect.Rect.Center.X, Rect.Rect.Bottom));

    [Setting] public SkeletonData? Data { get => _figure.Data; set => _figure.Data = value; }
    public Skeleton Skeleton => _figure.Skeleton;
    public AnimationState State => _figure.State;
    [Setting] public float TimeScale { get => _figure.TimeScale; set => _figure.TimeScale = value; }

    /// <summary>Whether it goes on while the game is paused.</summary>
    [Setting] public bool IsUnscaled { get => _figure.IsUnscaled; set => _figure.IsUnscaled = value; }

    public Node Bone(string name) => _figure.Bone(name);

    public bool Carries(string bone) => _figure.Carries(bone);

    public override Vector2 NaturalSize => Data?.Bounds.Size ?? base.NaturalSize;

    internal override void OnSwitched(bool isRunning)
    {
        base.OnSwitched(isRunning);
        Game.Animations.Set(_figure, isRunning);
        if (!isRunning)
            _figure.Hide();
    }

    protected internal override void Draw(Painter painter, Rect area)
    {
        var tint = painter.Tint;
        painter.At(area.Center.X, area.Bottom, painter => Skeleton.Draw(painter, tint));
    }
}
