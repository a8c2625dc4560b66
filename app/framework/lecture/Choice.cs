using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <summary>What a child has chosen, as it was at that moment.</summary>
/// <param name="Numbers">Those that are seen at the thing.</param>
/// <param name="Wanted">The number that would have been right here.</param>
internal sealed record Choice(int[] Numbers, int? Wanted = null)
{
    private const int MostWordsBeside = 2;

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

    /// <summary>The number that it was to follow, where numbers are joined in their order.</summary>
    public int? Before { get; init; }

    /// <summary>Whether it has the right digits in the wrong order.</summary>
    public bool IsTurnedRound { get; init; }

    /// <summary>Whether no number is written there: so many things are seen.</summary>
    public bool IsGroup { get; init; }

    /// <summary>Whether the number is written with digits.</summary>
    public bool IsInDigits { get; init; }

    /// <summary>Whether the child has written or typed it.</summary>
    public bool IsWritten { get; init; }

    /// <summary>Whether it is shown with dots or tally marks, which can be counted.</summary>
    public bool IsInDots { get; init; }

    /// <summary>
    /// Whether a line only names the number that was chosen: "Five.", "Five dots!", "The number five!" Where nothing was, it is one that was counted before.
    /// </summary>
    public bool IsNamed(string line) => IsBeside ? NumberWords.IsCounted(line) : Numbers is [var number] && NumberWords.Of(number) is var name
        && line.ToLowerInvariant().TrimEnd('.', '!').Replace(name, "").Split(' ', StringSplitOptions.RemoveEmptyEntries).Length <= MostWordsBeside
        && line.Contains(name, StringComparison.OrdinalIgnoreCase);

    public static Choice Tap(Node thing) =>
        Read(thing) with { IsOneOfTwo = thing.Game.Scenes.FindAll<ClickableObject>(Among.Active).Count(static one => Interact.Above(one.Node) is not null && one.IsOpenFor(PointerTargetKind.Tap)) == 2 };

    private static Choice Read(Node thing)
    {
        var scenes = thing.Game.Scenes;
        var next = scenes.FindAll<IKnowsNextMoves>(Among.Active).SelectMany(static part => part.NextMoves()).ToArray();
        Node[] right = [.. next.OfType<Move.Tap>().Select(static move => move.Thing)];
        // What can be carried, too, is compared with what would be carried, and a place with those where something belongs.
        if (right.Length == 0 && thing.Get<LoosePiece>() is not null)
            right = [.. next.OfType<Move.Drag>().Select(static move => move.Thing)];
        else if (right.Length == 0 && thing.Find<DropPlace>() is not null)
            right = [.. PlacesFor([.. scenes.FindAll<LoosePiece>(Among.Active).Where(static piece => piece.IsLoose)])];
        return Read(thing, right);
    }

    /// <summary>Reads a thing beside those that would have been right.</summary>
    private static Choice Read(Node thing, Node[] right)
    {
        var (own, wanted) = (SeenNumber.Of(thing), Common(right));
        // One number on each thing says more than what lies around it.
        var isClear = own.Length == 1 && wanted is not null && wanted != own[0];
        var chosen = !isClear && right.Length == 1 && SeenNumber.Differing(thing, right[0]) is { } things ? new Choice([things.Here], things.There) : new(own, wanted);
        return chosen with { IsGroup = SeenNumber.Written(thing).Length == 0, IsInDigits = SeenNumber.IsInDigits(thing), IsInDots = SeenNumber.IsInDots(thing) };
    }

    /// <summary>A line was drawn from one thing to another, or to nothing.</summary>
    /// <param name="right">Where it may end.</param>
    public static Choice Reach(Node from, Node? to, Node[] right) =>
        to is null ? s_nothing : Read(to, right) with { Before = SeenNumber.Of(from) is [var number] ? number : null };

    /// <summary>A piece was let go.</summary>
    public static Choice Drop(LoosePiece piece, DropPlace? place)
    {
        if (place is null)
            return s_nothing;
        var scenes = piece.Game.Scenes;
        var isWanted = piece.IsWantedBeside(place);
        var carried = piece.Node.Find<Formula>(Among.Active);
        // Who travels from number to number chooses where it goes.
        if (carried is null && isWanted && IsAlone(piece) && SeenNumber.Written(piece.Node) is [] && SeenNumber.Written(place.Node) is [var number])
            return new([number], Common(PlacesFor(piece)));
        // What stands at a place is not always what it waits for: that is on the pieces.
        var wanted = scenes.FindAll<LoosePiece>(Among.Active).Where(other => other.IsLoose && place.Wants(other)).Select(static other => other.Node);
        // Whoever carries a sum looks for its answer.
        return Read(carried is null ? piece.Node : place.Node, [.. wanted]) with
        {
            IsPlaced = true,
            BelongsElsewhere = isWanted,
            Sum = (carried ?? place.Node.Find<Formula>(Among.Active))?.Seen ?? "",
        };
    }

    /// <summary>Where any of these pieces belongs.</summary>
    private static IEnumerable<Node> PlacesFor(params LoosePiece[] pieces) => pieces.Length == 0 ? []
        : pieces[0].Game.Scenes.FindAll<DropPlace>(Among.Active).Where(place => place.IsFree && Array.Exists(pieces, piece => place.Wants(piece))).Select(static place => place.Node);

    /// <summary>Whether nothing else can be carried.</summary>
    private static bool IsAlone(LoosePiece piece) => !piece.Game.Scenes.FindAll<LoosePiece>(Among.Active).Any(other => other != piece && other.IsLoose);

    /// <summary>The one number that is seen at each of these things.</summary>
    private static int? Common(IEnumerable<Node> things) =>
        things.Select(static thing => SeenNumber.Of(thing) is [var number] ? number : (int?)null).Distinct().ToArray() is [{ } common] ? common : null;
}
