using System.Text.RegularExpressions;

namespace Tovana.Stock;

/// <summary>Finds the effect that a key means by the words in it.</summary>
internal static partial class Effects
{
    /// <summary>So short a word counts only beside another one: there is no cat in "locate", no owl in "howl".</summary>
    private const int ShortWord = 4;

    /// <summary>Words that count only where no other is: "open door" sounds like a door.</summary>
    private static readonly string[] s_vague = ["open", "close", "move", "moving", "change", "touch", "click", "drag", "pen", "up", "go"];

    private static readonly (string Word, Effect Effect)[] s_words =
    [
        .. new[] { Signals.All, Touches.All, Motion.All, Machines.All, Playing.All, Nature.All, AnimalCalls.All, People.All }
            .SelectMany(static effects => effects)
            .SelectMany(static effect => effect.Words.Select(word => (word, effect)))
            .OrderBy(static entry => s_vague.Contains(entry.word))
            .ThenByDescending(static entry => entry.word.Length),
    ];

    private static readonly Effect s_other = s_words.First(static entry => entry.Word == "touch").Effect;

    public static IEnumerable<Effect> All => s_words.Select(static entry => entry.Effect).Distinct();

    /// <summary>The effect with the longest word that the key holds, vague ones last; a key without any gets a soft tap.</summary>
    public static Effect Find(string key) => Meant(key) ?? s_other;

    /// <summary>Whether a word of the key names an effect.</summary>
    public static bool Has(string key) => Meant(key) is not null;

    private static Effect? Meant(string key)
    {
        var parts = Parts().Matches(Bare(key)).Select(static part => part.Value.ToLowerInvariant()).ToArray();
        var whole = string.Concat(parts);
        return Array.Find(s_words, entry => entry.Word.Length > ShortWord
            ? whole.Contains(entry.Word, StringComparison.Ordinal)
            : parts.Any(part => IsBeside(part, entry.Word))).Effect;
    }

    private static bool IsBeside(string part, string word)
    {
        const int ShortestOther = 3;
        var isFirst = part.StartsWith(word, StringComparison.Ordinal);
        return (isFirst || part.EndsWith(word, StringComparison.Ordinal))
            && (part.Length - word.Length is 0 or >= ShortestOther || (isFirst && part[word.Length..] is "s" or "es" or "ed" or "in" or "up" or "on"));
    }

    /// <summary>The place in a row that a key ends with: "marimba_3" is the third, "slideup02e" the note e. Otherwise 0.</summary>
    public static int Step(string key)
    {
        var end = End().Match(Bare(key));
        if (end.Groups["note"] is { Success: true } note)
            return note.Length > 1 ? 8 : "cdefgab".IndexOf(char.ToLowerInvariant(note.Value[0])) + 1;
        return end.Success ? int.Parse(end.Groups["number"].ValueSpan) : 0;
    }

    /// <summary>Whether the key asks for a sound that goes on until it is stopped.</summary>
    public static bool IsLoop(string key) => key.Contains("loop", StringComparison.OrdinalIgnoreCase);

    /// <summary>The key without what tells nothing of its sound.</summary>
    private static string Bare(string key) => Around().Replace(key, "");

    /// <summary>The folder and the lecture that a sound was first made for, and how its recording was cut.</summary>
    [GeneratedRegex(@"^(.*/)?([A-Za-z]{1,2}\d{3,4}_(\d+_)?)?|_(cut|crop|edit|comic)$|loop(?![a-z])")]
    private static partial Regex Around();

    [GeneratedRegex("[A-Z]?[a-z]+|[A-Z]+")]
    private static partial Regex Parts();

    [GeneratedRegex(@"(?<number>\d{1,2})(?<note>co|CO|[a-gA-G])?$|(?<=[a-z])(?<note>[A-G]0?)$")]
    private static partial Regex End();
}
