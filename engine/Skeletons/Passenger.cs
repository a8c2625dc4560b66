namespace Tovana.Engine;

/// <summary>A figure that is drawn within another one, in a <see cref="Seat"/>, and moves on its own.</summary>
public sealed class Passenger : Component, ISkeletonView
{
    private readonly SkeletonFigure _figure;

    public Passenger() => _figure = new SkeletonFigure(this);

    [Setting]
    public SkeletonData? Data
    {
        get => _figure.Data;
        set
        {
            _figure.Data = value;
            Color = Color;
        }
    }

    public Skeleton Skeleton => _figure.Skeleton;
    public AnimationState State => _figure.State;

    [Setting]
    public Color Color
    {
        get;
        set
        {
            field = value;
            if (Data is not null)
                Skeleton.Color = value;
        }
    } = Color.White;

    [Setting] public float TimeScale { get => _figure.TimeScale; set => _figure.TimeScale = value; }

    public Node Bone(string name) => _figure.Bone(name);

    public bool Carries(string bone) => _figure.Carries(bone);

    internal override void OnSwitched(bool isRunning)
    {
        base.OnSwitched(isRunning);
        Game.Animations.Set(_figure, isRunning);
        if (!isRunning)
            _figure.Hide();
    }
}
