using Tovana.Common.Extensions;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>
/// Where loose pieces belong. <see cref="Takes"/> is the only rule: from it come the verdict on what the child drops here, the hand that
/// helps it when it hesitates, and what a robot does.
/// </summary>
public class DropPlace : Component, IDrop, IOpenFor, IKnowsNextMoves
{
    private readonly List<LoosePiece> _pieces = [];

    /// <summary>Told of each piece that the child drops here, right or wrong.</summary>
    public event Action<Drop>? Received;

    /// <summary>Whether a piece belongs here, as things stand.</summary>
    public Func<LoosePiece, bool> Takes { get; set; } = static _ => true;

    /// <summary>How many pieces fit in.</summary>
    public int Room { get; set; } = 1;

    /// <summary>Where the first, the second, the third piece comes to lie, seen from here. Null leaves them where they were dropped.</summary>
    public Func<int, Vector2>? Spot { get; set; } = static _ => Vector2.Zero;

    /// <summary>What lies here, in the order in which it came.</summary>
    public IReadOnlyList<LoosePiece> Pieces => _pieces;

    public bool IsFree => _pieces.Count < Room;

    public bool IsOpenFor(PointerTargetKind kind) => kind == PointerTargetKind.Drop && IsFree;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        IsFree && Game.Scenes.FindAll<LoosePiece>().FirstOrDefault(piece => piece is { Enabled: true, IsLoose: true } && Takes(piece)) is { } next ? [new Move.Drag(next.Node, NextSpot)] : [];

    // Pieces judge by themselves; this only tells that something may be dropped here.
    void IDrop.OnDrop(PointerEvent pointer) { }

    internal bool Covers(Vector3 point) => Node.Get<Collider>() is { } area
        ? area.Contains(new(point.X, point.Y))
        : Node.Rect is { } rect && UIUtils.GetWorldRect(rect).Contains(new(point.X, point.Y));

    internal void Tell(Drop drop) => Received?.Invoke(drop);

    internal void Add(LoosePiece piece) => _pieces.Add(piece);

    internal void Remove(LoosePiece piece) => _pieces.Remove(piece);

    protected override void OnCreate() => TouchRules.SetUpCollider(Node);

    /// <summary>Where the next piece comes to lie, if a finger reaches this place there; else its middle.</summary>
    private Vector3 NextSpot()
    {
        if (Spot is { } spots && Node.ToWorld(new Vector3(spots(_pieces.Count), 0)) is var spot && Covers(spot))
            return spot;
        return Node.Get<Collider>() is { } area ? new(area.Bounds.Center, 0) : Node.ExGetSeenMiddle();
    }
}
