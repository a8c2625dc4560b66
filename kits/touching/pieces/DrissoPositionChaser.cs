namespace Tovana.Modules.Common.Wendo;

/// <summary>Lets things come softly after the child's finger while it holds this one, or after another thing; or back to where they were.</summary>
public class DrissoPositionChaser : DragEventObject
{
    /// <summary>What moves: this one, unless others are named.</summary>
    public Node[] fromOBJs = [];

    /// <summary>What they come after; null for the finger.</summary>
    public Node? toOBJ;

    /// <summary>Whether the child can take hold of it.</summary>
    public bool isTargetTouch;

    /// <summary>How much of the way they go in a second, roughly.</summary>
    public float followSpeed = 8;

    /// <summary>How far they go from home to each side, up and down.</summary>
    public Vector2 maxMove = new(float.PositiveInfinity);

    /// <summary>How far from their target they stop.</summary>
    public float holdDistance;

    /// <summary>Within this distance they slow down; farther away they gather speed.</summary>
    public float stopDistance;

    /// <summary>By which part of their full speed they get faster or slower in a second.</summary>
    public float accelationSpeed = float.MaxValue, breakPower = float.MaxValue;

    /// <summary>Whether they shake themselves now and then on their way, and after how long a way.</summary>
    public bool isMoveAnimation;

    public float animationInterval = 200;

    private const float Shake = 8;

    private Vector3[] _homes = [];
    private (float Speed, float Way)[] _runs = [];
    private Vector3? _finger;

    public event Action? onTouchBegin;

    public event Action? onTouchEnd;

    /// <summary>One of them has shaken itself.</summary>
    public event Action? onShake;

    /// <summary>Whether they follow; else they go home.</summary>
    public bool IsFollow { get; set; }

    public override bool CanBeginDrag(PointerEvent pointer) =>
        isTargetTouch && Interact.Above(Node) is null or { CanInteractAndNotInteracting: true } && base.CanBeginDrag(pointer);

    protected override void OnCreate()
    {
        if (fromOBJs.Length == 0)
            fromOBJs = [Node];
        _homes = Array.ConvertAll(fromOBJs, static thing => thing.LocalPosition);
        _runs = new (float, float)[fromOBJs.Length];
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        (IsFollow, _finger) = (true, pointer.WorldPosition);
        Interact.Above(Node)?.AddInteractionCount();
        onTouchBegin?.Invoke();
    }

    protected override void OnDragContents(PointerEvent pointer) => _finger = pointer.WorldPosition;

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        _finger = null;
        Interact.Above(Node)?.RemoveInteractionCount();
        onTouchEnd?.Invoke();
    }

    protected override void OnUpdate()
    {
        foreach (var (i, thing) in fromOBJs.Index())
        {
            var home = thing.Parent?.ToWorld(_homes[i]) ?? _homes[i];
            if ((IsFollow ? toOBJ?.Position ?? _finger : home) is not { } goal)
                continue;
            var before = thing.Position;
            var distance = Vector2.Distance(new(before.X, before.Y), new(goal.X, goal.Y));
            var share = 1 - MathF.Exp(-followSpeed * Game.Clock.Step * (IsFollow ? SpeedOf(ref _runs[i], distance) : 1));
            if (IsFollow && distance > 0)
                goal = Vector3.Lerp(goal, before, Math.Min(1, holdDistance / distance));
            thing.Position = Vector3.Lerp(before, goal with { Z = before.Z }, share);
            var way = thing.LocalPosition - _homes[i];
            thing.LocalPosition = _homes[i] + new Vector3(Math.Clamp(way.X, -maxMove.X, maxMove.X), Math.Clamp(way.Y, -maxMove.Y, maxMove.Y), way.Z);
            if (IsFollow && isMoveAnimation)
                ShakeAfter(thing, ref _runs[i], Vector3.Distance(before, thing.Position));
        }
    }

    private float SpeedOf(ref (float Speed, float Way) run, float distance)
    {
        var change = distance > stopDistance ? accelationSpeed : -breakPower;
        return run.Speed = Math.Clamp(run.Speed + (change * Game.Clock.Step), 0, 1);
    }

    private void ShakeAfter(Node thing, ref (float Speed, float Way) run, float way)
    {
        run.Way += way;
        if (run.Way < animationInterval)
            return;
        run.Way = 0;
        (thing.Children.FirstOrDefault() ?? thing).ShakePlace(new(Shake));
        onShake?.Invoke();
    }
}
