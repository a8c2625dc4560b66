namespace Tovana.Contents.Coding.C0662;

/// <summary>The upper part of a tower crane: a jib that turns and rises, a trolley on it, and a rope with a hook.</summary>
public sealed class CraneArm : Component
{
    /// <summary>The shortest rope.</summary>
    public const float RopeUp = 56;

    /// <summary>Where the hook hangs as long as nothing is to be done.</summary>
    public const float ReachAtRest = 300;

    public Node jib = null!, trolley = null!, rope = null!, hook = null!;

    /// <summary>All that hangs on the jib, and where that is drawn when it is before the mast or behind it.</summary>
    public SortingGroup group = null!;
    public int orderBefore, orderBehind;

    /// <summary>To where the jib points, in degrees: at 0 to the right, at 90 to the child, at 180 to the left.</summary>
    public float Turn { get; set; } = 180;

    /// <summary>How far its tip is lifted, in degrees.</summary>
    public float Lift { get; set; }

    /// <summary>How far from the mast the hook hangs, and how far below the jib.</summary>
    public float Reach { get; set; } = ReachAtRest;

    public float Rope { get; set; } = RopeUp;

    /// <summary>Where the hook hangs, once the jib points to a side.</summary>
    public float HeightOf(float y) => Node.Position.Y - y;

    protected override void OnStart() => Pose();

    protected override void OnLateUpdate() => Pose();

    private void Pose()
    {
        var (depth, side) = MathF.SinCos(float.DegreesToRadians(Turn));
        jib.LocalScale = new(side, 1, 1);
        jib.LocalAngles = new(0, 0, MathF.Sign(side) * Lift);
        var (up, along) = MathF.SinCos(float.DegreesToRadians(Lift));
        group.SortingOrder = depth < -0.01f ? orderBehind : orderBefore;
        // What comes nearer looks larger, and lower.
        var at = new Vector2(Reach * side * along, (Reach * MathF.Abs(side) * up) - (depth * 26));
        trolley.LocalPosition = new(at, 0);
        rope.LocalPosition = new(at - new Vector2(0, Rope / 2), 0);
        rope.LocalScale = new(1, Rope, 1);
        hook.LocalPosition = new(at - new Vector2(0, Rope), 0);
        hook.LocalScale = new(1 + (depth * 0.14f), 1 + (depth * 0.14f), 1);
    }
}
