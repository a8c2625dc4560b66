using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <summary>What a child has chosen, as it was at that moment.</summary>
/// <param name="Numbers">Those that are seen at the thing.</param>
/// <param name="Wanted">The number that would have been right here.</param>
internal sealed record Choice(int[] Numbers, int? Wanted = null)
{
    private static readonly Choice s_nothing = new([]) { IsBeside = true };

    /// <summary>Whether it was brought to a place.</summary>
    public bool IsPlaced { get; init; }

    /// <summary>Whether it was let go beside all places, and so chooses nothing.</summary>
    public bool IsBeside { get; init; }

    /// <summary>Whether another place waits for it.</summary>
    public bool BelongsElsewhere { get; init; }

    /// <summary>The sum that it was to solve, as it is seen there: "5 + 3 = ?". Empty where there is none.</summary>
    public string Sum { get; init; } = "";

    /// <summary>Whether there was only one other thing to choose.</summary>
    public bool IsOneOfTwo { get; init; }

    public static Choice Tap(Node thing) =>
        Read(thing) with { IsOneOfTwo = thing.Game.Scenes.FindAll<ClickableObject>(Among.Active).Count(static one => Interact.Above(one.Node) is not null && one.IsOpenFor(PointerTargetKind.Tap)) == 2 };

    private static Choice Read(Node thing)
    {
        var next = thing.Game.Scenes.FindAll<IKnowsNextMoves>(Among.Active).SelectMany(static part => part.NextMoves()).OfType<Move.Tap>().Select(static move => move.Thing).ToArray();
        if (next.Length == 0)
            return new(SeenNumber.Of(thing));
        var (own, wanted) = (SeenNumber.Of(thing), Common(next));
        // One number on each thing says more than what lies around it.
        var isClear = own.Length == 1 && wanted is not null && wanted != own[0];
        return !isClear && next.Length == 1 && SeenNumber.Differing(thing, next[0]) is { } things ? new([things.Here], things.There) : new(own, wanted);
    }

    /// <summary>A line was drawn there, or to nothing.</summary>
    public static Choice Reach(Node? thing) => thing is null ? s_nothing : new(SeenNumber.Of(thing));

    /// <summary>A piece was let go.</summary>
    public static Choice Drop(LoosePiece piece, DropPlace? place)
    {
        if (place is null)
            return s_nothing;
        var scenes = piece.Game.Scenes;
        var isWanted = scenes.FindAll<DropPlace>(Among.Active).Any(other => other != place && other.IsFree && other.Wants(piece));
        var carried = piece.Node.Find<Formula>(Among.Active);
        // Who travels from number to number chooses where it goes.
        if (carried is null && isWanted && IsAlone(piece) && SeenNumber.Written(piece.Node) is [] && SeenNumber.Written(place.Node) is [var number])
            return new([number], Common(scenes.FindAll<DropPlace>(Among.Active).Where(other => other.IsFree && other.Wants(piece)).Select(static other => other.Node)));
        // What stands at a place is not always what it waits for: that is on the pieces.
        var wanted = scenes.FindAll<LoosePiece>(Among.Active).Where(other => other.IsLoose && place.Wants(other)).Select(static other => other.Node);
        // Whoever carries a sum looks for its answer.
        return new(SeenNumber.Of(carried is null ? piece.Node : place.Node), Common(wanted))
        {
            IsPlaced = true,
            BelongsElsewhere = isWanted,
            Sum = (carried ?? place.Node.Find<Formula>(Among.Active))?.Seen ?? "",
        };
    }

    /// <summary>Whether nothing else can be carried.</summary>
    private static bool IsAlone(LoosePiece piece) => !piece.Game.Scenes.FindAll<LoosePiece>(Among.Active).Any(other => other != piece && other.IsLoose);

    /// <summary>The one number that is seen at each of these things.</summary>
    private static int? Common(IEnumerable<Node> things) =>
        things.Select(static thing => SeenNumber.Of(thing) is [var number] ? number : (int?)null).Distinct().ToArray() is [{ } common] ? common : null;
}
