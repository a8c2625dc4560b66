using System.Text.RegularExpressions;

namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>The numbers that a child sees at a thing: they are written there, or there are so many of the same.</summary>
internal static partial class SeenNumber
{
    /// <summary>What is written there, or else the number of equal things. A sum counts as what it makes.</summary>
    public static int[] Of(Node thing)
    {
        if (Written(thing) is { Length: > 0 } written)
            return written;
        int[] counts = [.. Looks(thing).Values.Where(static count => count > 1)];
        return counts.Length == 1 ? counts : [];
    }

    /// <summary>Whether a part of a thing is a number.</summary>
    public static bool IsOn(Component part) => WrittenOn(part) is not null;

    /// <summary>Of what one thing has more than another one: how many there are here and there.</summary>
    public static (int Here, int There)? Differing(Node here, Node there)
    {
        var (one, other) = (Looks(here), Looks(there));
        var differing = one.Keys.Where(look => other.TryGetValue(look, out var count) && count != one[look]).ToArray();
        return differing is [var look] ? (one[look], other[look]) : null;
    }

    private static int[] Written(Node thing)
    {
        string[] texts = [.. thing.FindAll<Component>(Among.Active).Select(WrittenOn).OfType<string>()];
        return texts switch
        {
            [var first, "+", var second] when Read(first) is { } a && Read(second) is { } b => [a + b],
            [var first, "-" or "\u2212", var second] when Read(first) is { } a && Read(second) is { } b => [a - b],
            _ when Array.TrueForAll(texts, static text => Read(text) is not null) => [.. texts.Select(static text => Read(text)!.Value)],
            _ => [],
        };
    }

    private static int? Read(string text) => int.TryParse(text, out var number) && number is >= 0 and <= 1000 ? number : null;

    private static string? WrittenOn(Component part) => part switch
    {
        IText { Text.Length: > 0 } text => text.Text,
        SpriteRenderer { Sprite.Picture: { } picture } when NumberOnThing().Match(picture.Name) is { Success: true } match => match.Groups[1].Value,
        _ => null,
    };

    private static Dictionary<string, int> Looks(Node thing) =>
        thing.FindAll<Component>(Among.Active).Select(LookOf).OfType<string>().CountBy(static look => look).ToDictionary();

    private static string? LookOf(Component part) => part switch
    {
        ISkeletonView figure => figure.Skeleton.Data.Name,
        SpriteRenderer { Sprite.Picture: { } picture } => picture.Name,
        _ => null,
    };

    /// <summary>Things of the stock have their size in their name, and after it what is written on them.</summary>
    [GeneratedRegex(@"^(?:Card|Tile|Numeral|NumberBall|Die|Sign|Tally|TenFrame) \S+x\S+ (\d+)\b")]
    private static partial Regex NumberOnThing();
}
