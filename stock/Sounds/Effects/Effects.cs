using System.Text.RegularExpressions;

namespace Tovana.Stock;

/// <summary>Finds the effect that a key means by the words in it.</summary>
internal static partial class Effects
{
    /// <summary>So short a word counts only where another one ends or begins: there is no cat in "locate".</summary>
    private const int ShortWord = 4;

    private static readonly (string Word, Effect Effect)[] s_words =
    [
        .. new[] { Signals.All, Touches.All, Motion.All, Machines.All, Nature.All, AnimalCalls.All, People.All }
            .SelectMany(static effects => effects)
            .SelectMany(static effect => effect.Words.Select(word => (word, effect)))
            .OrderByDescending(static entry => entry.word.Length),
    ];

    private static readonly Effect s_other = s_words.First(static entry => entry.Word == "touch").Effect;

    public static IEnumerable<Effect> All => s_words.Select(static entry => entry.Effect).Distinct();

    /// <summary>The effect with the longest word that the key holds; a key without any gets a soft tap.</summary>
    public static Effect Find(string key)
    {
        var parts = Parts().Matches(Code().Replace(key, "")).Select(static part => part.Value.ToLowerInvariant()).ToArray();
        var whole = string.Concat(parts);
        return Array.Find(s_words, entry => entry.Word.Length > ShortWord
            ? whole.Contains(entry.Word, StringComparison.Ordinal)
            : parts.Any(part => part.StartsWith(entry.Word, StringComparison.Ordinal) || part.EndsWith(entry.Word, StringComparison.Ordinal))).Effect ?? s_other;
    }

    /// <summary>The place in a row that a key ends with: "marimba_3" is the third, "slideup02e" the note e. Otherwise 0.</summary>
    public static int Step(string key)
    {
        var end = End().Match(Code().Replace(key, ""));
        if (end.Groups["note"] is { Success: true } note)
            return note.Value == "co" ? 8 : "cdefgab".IndexOf(note.Value[0]) + 1;
        return end.Success ? int.Parse(end.Groups["number"].ValueSpan) : 0;
    }

    /// <summary>Whether the key asks for a sound that goes on until it is stopped.</summary>
    public static bool IsLoop(string key) => key.Contains("loop", StringComparison.OrdinalIgnoreCase);

    /// <summary>The folder and the lecture that a sound was first made for.</summary>
    [GeneratedRegex(@"^(.*/)?([A-Za-z]{1,2}\d{3,4}_(\d+_)?)?")]
    private static partial Regex Code();

    [GeneratedRegex("[A-Z]?[a-z]+|[A-Z]+")]
    private static partial Regex Parts();

    [GeneratedRegex(@"(?<number>\d{1,2})(?<note>co|[a-g])?$")]
    private static partial Regex End();
}
