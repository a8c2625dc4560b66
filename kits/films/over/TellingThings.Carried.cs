namespace Tovana.Modules.Common.BrovanBase;

/// <content>
/// Things that can be carried, or that give the child something to carry. They count when that was brought to a <see cref="DropPlace"/>, and tell then,
/// and when they are touched; the piece's <see cref="LoosePiece.Place"/> says which of both it was. The places want nothing by themselves, so that only
/// these things lead there.
/// </content>
public sealed partial class TellingThings
{
    private bool _isBell;

    /// <param name="bell">Leads on in place of the button, and is there from the start. Until the child has heard enough, it tells like the others.</param>
    public static TellingThings Add(Node parent, Node bell, int enough, params IReadOnlyList<Node> things) =>
        new Node("telling things", parent).Add<TellingThings>(own => (own._things, own._next, own._enough, own._isBell) = (things, bell, enough, true));

    private void ListenToCarried(Node thing, LoosePiece piece)
    {
        piece.Dropped += drop =>
        {
            if (drop.IsRight && !_isOver)
                Touch(thing);
        };
        if (piece.Node == thing)
            piece.Tapped += _ => Touch(thing, counts: false);
        else
            Listen(thing, () => IsOpen, () => Touch(thing, counts: false));
    }

    /// <summary>What can be carried is brought to the nearest place that takes it; all else is touched.</summary>
    private Move HowTo(Node thing) =>
        thing.Find<LoosePiece>(Among.Active) is { IsLoose: true } piece
            && Game.Scenes.FindAll<DropPlace>().Where(place => place.IsFree && place.Takes(piece)).MinBy(place => Vector3.Distance(place.Node.Position, piece.Node.Position)) is { } goal
            ? new Move.Drag(piece.Node, () => new(goal.Node.Get<Collider>()!.Bounds.Center, 0))
            : new Move.Tap(thing);
}
