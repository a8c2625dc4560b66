namespace Tovana.Contents.Math.MO676;

/// <summary>A tiger that goes to and fro below the children. Now and then it rears up when it passes them.</summary>
public sealed class MO676_Tiger : Component
{
    private const float UpSeconds = 2;

    private SkeletonRenderer _figure = null!;
    private int _direction = 1;
    private float _standsFor;

    /// <summary>How far it goes to both sides, and how fast.</summary>
    public float patrolBounds, moveSpeed;

    public EAnimationState AnimationState
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            _standsFor = value == EAnimationState.Up ? UpSeconds : 0;
            // The children are in the middle.
            Node.ExSetLocalScaleX(value is EAnimationState.Up or EAnimationState.FrontPaws ? (Node.LocalPosition.X > 0 ? -1 : 1) : _direction);
            if (value is EAnimationState.Up or EAnimationState.FrontPaws)
                SoundLoader.PlayFromKey(MO676_SoundKey.ld406_02_tiger_01);
            _figure.State.Set(0, value switch { EAnimationState.Walk => "walk", EAnimationState.Sad => "wrong", _ => "jump" }, loop: true);
        }
    }

    protected override void OnCreate() => _figure = Node.Get<SkeletonRenderer>()!;

    protected override void OnUpdate()
    {
        if (_standsFor > 0 && (_standsFor -= Game.Clock.Step) <= 0)
            AnimationState = EAnimationState.Walk;
        if (AnimationState != EAnimationState.Walk)
            return;
        var before = Node.LocalPosition.X;
        var x = System.Math.Clamp(before + (_direction * moveSpeed * Game.Clock.Step), -patrolBounds, patrolBounds);
        Node.ExSetLocalPositionX(x);
        if (MathF.Abs(x) >= patrolBounds)
        {
            _direction = -MathF.Sign(x);
            Node.ExSetLocalScaleX(_direction);
        }
        else if (before * x < 0 && Game.Random.Range(0, 2) == 0)
            AnimationState = EAnimationState.Up;
    }
}
