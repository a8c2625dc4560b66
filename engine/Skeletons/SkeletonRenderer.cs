namespace Tovana.Engine;

/// <summary>Shows a figure in the world, standing on its node.</summary>
public sealed class SkeletonRenderer : Renderer, ISkeletonView
{
    private readonly SkeletonFigure _figure;

    public SkeletonRenderer() => _figure = new SkeletonFigure(this);

    [Setting] public SkeletonData? Data { get => _figure.Data; set => _figure.Data = value; }
    public Skeleton Skeleton => _figure.Skeleton;
    public AnimationState State => _figure.State;
    /// <summary>How large the figure is on its node, whose scale stays free for what moves it.</summary>
    [Setting] public float Size { get => _figure.Size; set => _figure.Size = value; }

    [Setting] public float TimeScale { get => _figure.TimeScale; set => _figure.TimeScale = value; }

    public override Rect LocalBounds => Data?.Bounds is { } area ? new(area.Left * Size, area.Bottom * Size, area.Width * Size, area.Height * Size) : default;

    public Node Bone(string name) => _figure.Bone(name);

    public bool Carries(string bone) => _figure.Carries(bone);

    internal override void OnSwitched(bool isRunning)
    {
        base.OnSwitched(isRunning);
        Game.Animations.Set(_figure, isRunning);
        if (!isRunning)
            _figure.Hide();
    }

    protected internal override void Draw(Painter painter) => Skeleton.Draw(painter, Color, Size);
}
