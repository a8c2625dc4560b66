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
        return SeenNumber.Differing(thing, next.Thing) is { } things
            ? new([things.Here], things.There, false)
            : new(SeenNumber.Of(thing), Single(next.Thing), false);
    }

    /// <summary>A line was drawn there.</summary>
    public static Choice Reach(Node thing) => new(SeenNumber.Of(thing), null, false);

    public static Choice Drop(Node piece, Node? place) => new(SeenNumber.Of(piece), place is null ? null : Single(place), place is not null);

    private static int? Single(Node thing) => SeenNumber.Of(thing) is [var number] ? number : null;
}
