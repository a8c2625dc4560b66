using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>Guesses whether a child has to choose, and from what, where the stage doesn't say so. Where everything that it could do is right, it only has to know how.</summary>
internal static class LikelyChoices
{
    /// <summary>Things to choose from are about as large as each other; a button beside them isn't.</summary>
    private const float MostDifference = 1.5f, MostDifferenceInWidth = 2.5f;

    /// <summary>All that the child can choose from, right and wrong; nothing where there is no choice.</summary>
    /// <param name="lecture">The choices are below it.</param>
    /// <param name="next">Everything that would be right now.</param>
    public static IReadOnlyList<Node> Of(Node lecture, Move[] next) => next switch
    {
        [Move.Tap, ..] => ToTap(lecture, [.. next.OfType<Move.Tap>().Select(static move => move.Thing)]),
        [Move.Drag(var thing, _), ..] when thing.Get<LoosePiece>() is { } piece => ToCarry(lecture, piece),
        _ => [],
    };

    private static Node[] ToTap(Node lecture, Node[] right)
    {
        Node[] wrong = [.. lecture.Game.Input.FindTargets()
            .Where(static target => target is { Kind: PointerTargetKind.Tap, IsReachable: true })
            .Select(static target => target.Node)
            .Where(other => other.IsBelow(lecture) && IsLike(other, right[0]) && !Array.Exists(right, one => other == one || other.IsBelow(one) || one.IsBelow(other)))];
        return wrong.Length == 0 ? [] : [.. right, .. wrong];
    }

    /// <summary>There are pieces that belong nowhere, or places in which not every piece belongs.</summary>
    private static Node[] ToCarry(Node lecture, LoosePiece right)
    {
        LoosePiece[] pieces = [.. lecture.FindAll<LoosePiece>(Among.Active).Where(static piece => piece is { Enabled: true, IsLoose: true })];
        // What is a place itself, as a sock for the other one, isn't a wrong place for itself.
        DropPlace[] places = [.. lecture.FindAll<DropPlace>(Among.Active).Where(place => place.IsFree && !place.Node.IsBelow(right.Node) && Array.Exists(pieces, piece => place.Wants(piece)))];
        // Where a piece may lie anywhere, nothing is wrong.
        return Array.Exists(places, place => place.Wants(right))
            && (Array.Exists(pieces, piece => !Array.Exists(places, place => place.Wants(piece))) || Array.Exists(places, place => !place.Wants(right)))
            ? [.. pieces.Select(static piece => piece.Node)]
            : [];
    }

    public static bool IsLike(Node one, Node other) =>
        one.ExGetSeenArea() is { Height: > 0 } here && other.ExGetSeenArea() is { Height: > 0 } there
        && Differ(here.Height, there.Height) < MostDifference && Differ(here.Width, there.Width) < MostDifferenceInWidth;

    private static float Differ(float one, float other) => MathF.Max(one, other) / MathF.Min(one, other);
}
