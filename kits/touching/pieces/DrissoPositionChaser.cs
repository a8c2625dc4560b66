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

    private Vector3[] _homes = [];
    private Vector3? _finger;

    public event Action? onTouchBegin;

    public event Action? onTouchEnd;

    /// <summary>Whether they follow; else they go home.</summary>
    public bool IsFollow { get; set; }

    public override bool CanBeginDrag(PointerEvent pointer) =>
        isTargetTouch && Interact.Above(Node) is null or { CanInteractAndNotInteracting: true } && base.CanBeginDrag(pointer);

    protected override void OnCreate()
    {
        if (fromOBJs.Length == 0)
            fromOBJs = [Node];
        _homes = Array.ConvertAll(fromOBJs, static thing => thing.LocalPosition);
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
        var share = 1 - MathF.Exp(-followSpeed * Game.Clock.Step);
        foreach (var (thing, home) in fromOBJs.Zip(_homes))
        {
            var target = IsFollow ? toOBJ?.Position ?? _finger : thing.Parent?.ToWorld(home) ?? home;
            if (target is not { } place)
                continue;
            thing.Position = Vector3.Lerp(thing.Position, place with { Z = thing.Position.Z }, share);
            var way = thing.LocalPosition - home;
            thing.LocalPosition = home + new Vector3(Math.Clamp(way.X, -maxMove.X, maxMove.X), Math.Clamp(way.Y, -maxMove.Y, maxMove.Y), way.Z);
        }
    }
}
