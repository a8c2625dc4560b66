using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <summary>What a child has chosen, as it was at that moment.</summary>
/// <param name="Numbers">Those that are seen at the thing.</param>
/// <param name="Wanted">The number that would have been right here.</param>
/// <param name="IsPlaced">Whether it was brought to a place.</param>
internal sealed record Choice(int[] Numbers, int? Wanted, bool IsPlaced)
{
    public static Choice Tap(Node thing)
    {
        var next = thing.Game.Scenes.FindAll<IKnowsNextMoves>(Among.Active).SelectMany(static part => part.NextMoves()).OfType<Move.Tap>().FirstOrDefault();
        if (next is null)
            return new(SeenNumber.Of(thing), null, false);
        var (own, wanted) = (SeenNumber.Of(thing), Single(next.Thing));
        // One number on each thing says more than what lies around it.
        var isClear = own.Length == 1 && wanted is not null && wanted != own[0];
        return !isClear && SeenNumber.Differing(thing, next.Thing) is { } things ? new([things.Here], things.There, false) : new(own, wanted, false);
    }

    /// <summary>A line was drawn there.</summary>
    public static Choice Reach(Node thing) => new(SeenNumber.Of(thing), null, false);

    /// <summary>A piece was let go. Beside its place a right one was no wrong choice: then only the task can be said again.</summary>
    public static Choice Drop(Node piece, Node? place) =>
        place is not null ? new(SeenNumber.Of(piece), Single(place), true) : new(IsWanted(piece) ? [] : SeenNumber.Of(piece), null, false);

    private static bool IsWanted(Node piece) =>
        piece.Get<LoosePiece>() is { } loose && piece.Game.Scenes.FindAll<DropPlace>(Among.Active).Any(place => place.IsFree && place.Wants(loose));

    private static int? Single(Node thing) => SeenNumber.Of(thing) is [var number] ? number : null;
}
