using System.Text.RegularExpressions;

namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>The numbers that a child sees at a thing: they are written there, or there are so many of the same.</summary>
internal static partial class SeenNumber
{
    /// <summary>What is written there, or else the number of things. A sum counts as what it makes, also one of apples and pears.</summary>
    public static int[] Of(Node thing)
    {
        if (Written(thing) is { Length: > 0 } written)
            return written;
        int[] counts = [.. Looks(thing).GroupBy(static look => look.Size).Where(static alike => alike.Any(static look => look.Count > 1)).Select(static alike => alike.Sum(static look => look.Count))];
        return counts.Length == 1 ? counts : [];
    }

    /// <summary>Whether a part of a thing is a number.</summary>
    public static bool IsOn(Component part) => WrittenOn(part) is not null;

    /// <summary>Of what one thing has more than another one: how many there are here and there, with all else of that size.</summary>
    public static (int Here, int There)? Differing(Node here, Node there)
    {
        var (one, other) = (Looks(here), Looks(there));
        (float, float)[] sizes = [.. (from look in one join same in other on look.Name equals same.Name where look.Count != same.Count select (look.Size, same.Size)).Distinct()];
        if (sizes is not [var (mine, its)])
            return null;
        var (few, many) = (Sum(one, mine), Sum(other, its));
        return few == many ? null : (few, many);

        static int Sum(IEnumerable<Look> looks, float size) => looks.Where(look => look.Size == size).Sum(static look => look.Count);
    }

    /// <summary>Only what is written there.</summary>
    public static int[] Written(Node thing)
    {
        var parts = thing.FindAll<Component>(Among.Active).ToArray();
        // Coins tell what they are worth, but a sum that stands beside them says more.
        string[] texts = [.. parts.OfType<IText>().Select(static text => text.Text).Where(static text => text.Length > 0)];
        if (texts.Length == 0)
            texts = [.. parts.Select(WrittenOn).OfType<string>()];
        return texts switch
        {
            [var first, "+", var second] when Read(first) is { } a && Read(second) is { } b => [a + b],
            [var first, "-" or "\u2212", var second] when Read(first) is { } a && Read(second) is { } b => [a - b],
            _ when Array.TrueForAll(texts, static text => Read(text) is not null) => [.. texts.Select(static text => Read(text)!.Value)],
            _ => [],
        };
    }

    /// <summary>Whether it is written with digits, and not as a sum, dots or tally marks.</summary>
    public static bool IsInDigits(Node thing) => Written(thing).Length > 0
        && !thing.FindAll<IText>(Among.Active).Any(static text => text.Text is "+" or "-" or "\u2212")
        && !IsInDots(thing);

    /// <summary>Whether dots or tally marks are seen there.</summary>
    public static bool IsInDots(Node thing) => thing.FindAll<SpriteRenderer>(Among.Active).Any(static part => part.Sprite?.Picture is { } picture && NumberOfDots().IsMatch(picture.Name));

    private static int? Read(string text) => int.TryParse(text, out var number) && number is >= 0 and <= 1000 ? number : null;

    private static string? WrittenOn(Component part) => part switch
    {
        IText { Text.Length: > 0 } text => text.Text,
        // An edge only goes around what is written there already.
        SpriteRenderer { Sprite.Picture: { } edge } when edge.Name.Contains(" outline ", StringComparison.Ordinal) => null,
        SpriteRenderer { Sprite.Picture: { } picture } => NumberOfDots().Match(picture.Name) is { Success: true } match ? match.Groups[1].Value
            : picture.Texts is [var written] && Read(written) is not null ? written : null,
        _ => null,
    };

    private static Look[] Looks(Node thing) =>
        [.. thing.FindAll<Component>(Among.Active).Select(LookOf).OfType<(string, float)>().CountBy(static look => look).Select(static look => new Look(look.Key.Item1, look.Key.Item2, look.Value))];

    private static (string Name, float Size)? LookOf(Component part) => part switch
    {
        ISkeletonView figure => (figure.Skeleton.Data.Name, 0),
        SpriteRenderer { Sprite: { Picture: { } picture } sprite } => (picture.Name, MathF.Round(sprite.Size.Y)),
        _ => null,
    };

    /// <summary>Equal parts of a thing. What is counted together, as apples and pears, has one size; figures are all alike.</summary>
    private readonly record struct Look(string Name, float Size, int Count);

    /// <summary>Dots and marks of the stock aren't written, but their number is in their name, after their size.</summary>
    [GeneratedRegex(@"^(?:Die|Tally|TenFrame) \S+x\S+ (\d+)\b")]
    private static partial Regex NumberOfDots();
}
