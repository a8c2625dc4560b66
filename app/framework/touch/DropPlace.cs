using Tovana.Common.Extensions;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>
/// Where loose pieces belong. <see cref="Takes"/> is mostly the only rule: from it come the verdict on what the child drops here, the hand
/// that helps it when it hesitates, and what a robot does. Where the child may err first and mend it later, <see cref="Wants"/> says what is right.
/// </summary>
public class DropPlace : Component, IDrop, IOpenFor, IKnowsNextMoves
{
    private const float CloseUpSeconds = 0.2f, SwellSeconds = 0.2f;

    private readonly List<LoosePiece> _pieces = [];
    private readonly Dictionary<LoosePiece, int> _spots = [];
    private Node[] _owners = [];
    private Vector3? _size;
    private bool _isSwollen;

    /// <summary>Told of each piece that the child drops here, right or wrong.</summary>
    public event Action<Drop>? Received;

    /// <summary>Told whenever a piece has come or gone.</summary>
    public event Action? Changed;

    /// <summary>Whether a piece may lie here, as things stand; all else glides home.</summary>
    public Func<LoosePiece, bool> Takes { get; set; } = static _ => true;

    /// <summary>
    /// Whether a piece belongs here, as things stand: that is what hand and robot bring. It has to say when it is enough. What the place
    /// takes, unless it is set.
    /// </summary>
    public Func<LoosePiece, bool> Wants { get => field ?? Takes; set; }

    /// <summary>Whether the child can take out again what lies here.</summary>
    public bool LetsGo { get; set; }

    /// <summary>Whether what lies here goes along when the place moves, as on a pan that sinks. It hangs below the place then.</summary>
    public bool TakesAlong { get; set; }

    /// <summary>Whether it is for one kind of thing, though only one may fit in: whatever else is brought here is wrong then, and not only too much.</summary>
    public bool IsForOneKind { get; set; }

    /// <summary>Whether a full place takes a new piece all the same: the oldest one goes home, and leaves it its spot.</summary>
    public bool Exchanges { get; set; }

    /// <summary>Whether the others close up when one is taken out, as cars of a train do.</summary>
    public bool ClosesUp { get; set; }

    /// <summary>How much larger it gets while the child holds something over it; 1 leaves it as it is.</summary>
    public float Swelling { get; set; } = 1;

    /// <summary>How large a piece is here, as its scale: it grows or shrinks to that while it comes near. Null leaves it as it is.</summary>
    public Func<LoosePiece, float>? SizeOf { get; set; }

    /// <summary>How many pieces fit in.</summary>
    public int Room { get; set; } = 1;

    /// <summary>Where the first, the second, the third piece comes to lie, seen from here. Null leaves them where they were dropped.</summary>
    public Func<int, Vector2>? Spot { get; set; } = static _ => Vector2.Zero;

    /// <summary>From so far around its middle it takes what is let go, and nothing from farther out; null leaves that to its area, and to small hands that miss it.</summary>
    public float? TakesWithin { get; set; }

    /// <summary>Where places lie on each other, as pieces of a picture do, the highest one below the finger is meant; those at 0 only overlap.</summary>
    public int Layer { get; set; }

    /// <summary>Where hand and robot bring a piece, if that isn't its spot or the middle: to the number of a place that others cover, say.</summary>
    public Node? Aim { get; set; }

    /// <summary>What lies here, in the order in which it came.</summary>
    public IReadOnlyList<LoosePiece> Pieces => _pieces;

    public bool IsFree => _pieces.Count < Room;

    /// <summary>Whether something can be brought here; a full place refuses it, unless the child can make room.</summary>
    internal bool IsOpen => IsFree || LetsGo || Exchanges;

    /// <summary>The middle of its area.</summary>
    internal Vector3 Middle => Node.Get<Collider>() is { } area ? new(area.Bounds.Center, 0) : Node.ExGetSeenMiddle();

    /// <summary>Which spot is the next one: the first that nobody has.</summary>
    private int NextSpot => Enumerable.Range(0, _pieces.Count + 1).First(spot => !_spots.ContainsValue(spot));

    public bool IsOpenFor(PointerTargetKind kind) => kind == PointerTargetKind.Drop && IsOpen;

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (!IsOpen || FindWanted() is not { } next)
            return [];
        var bring = new Move.Drag(next.Node, () => GoalOf(next));
        if (IsFree)
            return [bring];
        if (_pieces.ToArray().FirstOrDefault(piece => !Keeps(piece)) is not { } wrong)
            return [];
        return [Exchanges && (wrong == _pieces[0] || !LetsGo) ? bring : new Move.Drag(wrong.Node, () => wrong.HomeInWorld)];
    }

    // Pieces judge by themselves; this only tells that something may be dropped here.
    void IDrop.OnDrop(PointerEvent pointer) { }

    /// <summary>Whatever lay here may come back: whoever only touches it, and trembles, has changed nothing.</summary>
    internal bool Accepts(LoosePiece piece) => (IsFree || Exchanges) && (piece.TakenFrom == this || Takes(piece));

    /// <summary>Whether a point lies in the area of the place.</summary>
    public bool Covers(Vector3 point) => TakesWithin is { } reach ? Vector2.Distance(Node.Position.AsVector2(), point.AsVector2()) <= reach
        : Node.Get<Collider>() is { } area ? area.Contains(new(point.X, point.Y))
        : Node.Rect is { } rect && UIUtils.GetWorldRect(rect).Contains(new(point.X, point.Y));

    /// <summary>
    /// Names whom it belongs to, as a plate belongs to a friend, or a seat to a bus: whatever one sees of them takes what the child lets go there, and it
    /// glides to its place.
    /// </summary>
    public void BelongsTo(params Node[] owners) => _owners = owners;

    /// <summary>Itself, and whom it belongs to: all that takes what is meant for it.</summary>
    internal IEnumerable<Node> Looks => _owners.Append(Node);

    /// <summary>Whether a piece is brought to whom the place belongs to. What lies before them from the start isn't brought yet.</summary>
    internal bool IsOwnedAt(Vector3 point, LoosePiece piece) =>
        Array.Exists(_owners, owner => owner.ExGetSeenArea() is { } seen && seen.Contains(point.AsVector2()) && !seen.Contains(piece.HomeInWorld.AsVector2()));

    /// <summary>How far a point lies beside the place, as it is and as one sees it, and beside whom it belongs to; 0 on them. Between a board's posts is beside it.</summary>
    internal float DistanceTo(Vector3 point)
    {
        var here = point.AsVector2();
        var own = Node.Get<Collider>() is { IsRunning: true } area ? Vector2.Distance(here, area.ClosestPoint(here))
            : Node.Rect is { } rect ? UIUtils.GetWorldRect(rect).DistanceTo(here) : float.PositiveInfinity;
        return Looks.Select(static look => look.ExGetCarriedArea()).OfType<Rect>().Select(seen => seen.DistanceTo(here)).Append(own).Min();
    }

    internal void Tell(Drop drop) => Received?.Invoke(drop);

    /// <summary>Shows that something can be dropped here, or that it is gone.</summary>
    internal void Swell(bool isBelow)
    {
        if (_isSwollen == isBelow || !IsAlive)
            return;
        (_isSwollen, _size) = (isBelow, _size ?? Node.LocalScale);
        Node.ScaleTo(_size.Value * (isBelow ? Swelling : 1), SwellSeconds);
    }

    /// <summary>Takes a piece in, and answers where it comes to lie, seen from here; null where there are no spots.</summary>
    internal Vector3? Add(LoosePiece piece)
    {
        if (!IsFree && Exchanges)
            _pieces[0].GoHome().Forget();
        var spot = NextSpot;
        Vector3? there = Spot is { } spots ? new(spots(spot), 0) : null;
        _pieces.Add(piece);
        _spots[piece] = spot;
        Changed?.Invoke();
        return there;
    }

    internal void Remove(LoosePiece piece)
    {
        _spots.Remove(piece);
        if (!_pieces.Remove(piece))
            return;
        if (ClosesUp)
            CloseUp();
        Changed?.Invoke();
    }

    private void CloseUp()
    {
        foreach (var (spot, piece) in _pieces.Index())
        {
            _spots[piece] = spot;
            piece.Node.MoveTo(Node.ToWorld(new Vector3(Spot!(spot), 0)), CloseUpSeconds);
        }
    }

    protected override void OnCreate() => TouchRules.SetUpCollider(Node);

    /// <summary>What belongs here and is still loose; else what lies in another place that doesn't want it.</summary>
    private LoosePiece? FindWanted()
    {
        var pieces = Game.Scenes.FindAll<LoosePiece>().Where(piece => piece.Enabled && !Node.IsBelow(piece.Node)).ToArray();
        return Array.Find(pieces, piece => piece.IsLoose && Wants(piece))
            ?? Array.Find(pieces, piece => piece.Place is { LetsGo: true } other && other != this && !other.Keeps(piece) && Wants(piece));
    }

    /// <summary>Whether what lies here belongs here: whether it would be wanted if it were still missing.</summary>
    private bool Keeps(LoosePiece piece)
    {
        var index = _pieces.IndexOf(piece);
        _pieces.RemoveAt(index);
        try
        {
            return Wants(piece);
        }
        finally
        {
            _pieces.Insert(index, piece);
        }
    }

    /// <summary>Whether a piece is wrong here, and not only too much: a pear at a full basket of apples. A place for one thing is simply taken.</summary>
    internal bool IsWrongFor(LoosePiece piece)
    {
        if (Room <= 1 && !IsForOneKind)
            return false;
        LoosePiece[] inside = [.. _pieces];
        _pieces.Clear();
        try
        {
            return !Takes(piece);
        }
        finally
        {
            _pieces.AddRange(inside);
        }
    }

    /// <summary>Where the next piece comes to lie, if a finger reaches this place there; else the middle, or as near to it as there is room.</summary>
    internal Vector3 GoalOf(LoosePiece next)
    {
        if (Aim is { } aim)
            return aim.Position;
        if (Spot is { } spots && Node.ToWorld(new Vector3(spots(NextSpot), 0)) is var spot && Covers(spot))
            return spot;
        return Spot is null ? FreeSpot.Find(this, next.Node, Middle) : Middle;
    }
}
