namespace Tovana.Modules.Common.Ruskel;

/// <summary>
/// A loose piece that tells on which group of places it was dropped. It stays there unless <see cref="LoosePiece.GoesHome"/> is set.
/// </summary>
public class RuskelDragAndDrop : LoosePiece
{
    public InteractionAreas[] interactionAreas = [];

    public RuskelDragAndDrop()
    {
        GoesHome = false;
        OnBeginDragEvent += (_, _) => onBeginDrag?.Invoke();
        OnDragEvent += (_, _) => onDrag?.Invoke();
        OnEndDragEvent += (pointer, _) => onEndDrag?.Invoke(pointer, FindArea(pointer.WorldPosition));
    }

    public event Action? onBeginDrag;

    public event Action? onDrag;

    /// <summary>Told the number of the group, or -1.</summary>
    public event Action<PointerEvent, int>? onEndDrag;

    /// <summary>Where it was when it was taken.</summary>
    public Vector3 BeginPosition { get; private set; }

    /// <summary>The corners of what a thing covers: lower left, upper left, upper right, lower right.</summary>
    public static Vector3[] GetCornerAtWorld(Node target)
    {
        var area = AreaOf(target) ?? throw new ArgumentException($"Nothing is seen of {target.Name}.", nameof(target));
        return [new(area.Left, area.Bottom, 0), new(area.Left, area.Top, 0), new(area.Right, area.Top, 0), new(area.Right, area.Bottom, 0)];
    }

    /// <summary>Whether two things lie on each other; those that only touch don't.</summary>
    public static bool OverlapsAtWorld(Vector3[] corner, Vector3[] other) => OverlapsAtWorld(Between(corner[0], corner[2]), Between(other[0], other[2]));

    public static bool OverlapsAtWorld(Rect rect, Rect other) => rect.Overlaps(other);

    /// <summary>What has to lie on a place: all of it, unless a part matters.</summary>
    protected virtual Node GetOverlapsTarget() => Node;

    protected virtual Vector3 GetDragPosition(PointerEvent pointer) => pointer.WorldPosition + dragOffset;

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        BeginPosition = Node.Position;
    }

    protected override void OnDragContents(PointerEvent pointer) => Carry(pointer, GetDragPosition(pointer));

    private static Rect Between(Vector3 low, Vector3 high) => Rect.FromEdges(low.X, low.Y, high.X, high.Y);

    private static Rect? AreaOf(Node node) => node.Get<Collider>() is { IsRunning: true } collider ? collider.Bounds : node.ExGetSeenArea();

    /// <summary>The place below the finger or the middle of the piece; if there is none, one that the piece touches.</summary>
    private int FindArea(Vector3 finger)
    {
        if (AreaOf(GetOverlapsTarget()) is not { } piece)
            return -1;
        var places = interactionAreas.Index()
            .OrderByDescending(static group => group.Item.overlapsPriority)
            .SelectMany(static group => group.Item.areas.Where(static area => area.IsSwitchedOn).Select(area => (group.Index, Area: AreaOf(area))))
            .Where(place => place.Area?.Overlaps(piece) == true)
            .ToArray();
        var aimed = Array.FindIndex(places, place => place.Area!.Value.Contains(new(finger.X, finger.Y)) || place.Area.Value.Contains(piece.Center));
        return places.Length == 0 ? -1 : places[Math.Max(0, aimed)].Index;
    }
}
