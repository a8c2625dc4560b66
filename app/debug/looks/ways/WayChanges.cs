using System.Text;
using System.Text.RegularExpressions;
using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>What has changed from one file to another: first what became of the same way in many lectures, then what only single ones do otherwise, then other words.</summary>
public static class WayChanges
{
    /// <summary>What fewer lectures do is told of each of them.</summary>
    private const int Many = 3;

    private static readonly HashSet<string> s_numbers = [.. Enumerable.Range(0, 21).Concat([30, 40, 50, 60, 70, 80, 90]).Select(NumberWords.Of), "hundred", "thousand"];

    private const int MostCodes = 12, MostOfOne = 3, MostWords = 40;

    public static string Between(string[] before, string[] after)
    {
        var (old, now) = (Read(before), Read(after));
        Change[] changes = [.. old.Where(entry => now.TryGetValue(entry.Key, out var other) && other != entry.Value).Select(entry => new Change(entry.Key.Code, entry.Key.Way, entry.Value, now[entry.Key]))];
        var sounds = changes.Where(static one => one.Kind != one.KindBefore && one.IsOnlyHeard).ToArray();
        var groups = changes.Where(static one => one.Kind != one.KindBefore && !one.IsOnlyHeard).GroupBy(static one => (one.Way, one.KindBefore, one.Kind)).Select(static same => (same.Key, Codes: CodesOf(same), All: same.ToArray())).OrderByDescending(static same => same.Codes.Length).ThenBy(static same => same.Key.Way, StringComparer.Ordinal).ToArray();
        var text = new StringBuilder($"{CodesOf(changes).Length} of {old.Keys.Select(static key => key.Code).Distinct().Count()} lectures answer otherwise.\n\n");
        foreach (var (key, codes, _) in groups.Where(static same => same.Codes.Length >= Many))
            text.Append($"{key.Way}: {key.KindBefore} -> {key.Kind}, in {List(codes)}\n");
        text.Append("\nOnly in some lectures\n");
        foreach (var one in groups.Where(static same => same.Codes.Length < Many).SelectMany(static same => same.All).GroupBy(static change => change.Code).OrderByDescending(static one => one.Select(static change => change.Way).Distinct().Count()).ThenBy(static one => one.Key, StringComparer.Ordinal))
        {
            string[] ways = [.. one.OrderBy(static change => change.Weight).DistinctBy(static change => (change.Way, change.KindBefore, change.Kind)).Select(static change => $"{change.Way}: {change.Before} -> {change.After}")];
            text.Append($"{one.Key}  {string.Join("; ", ways.Take(MostOfOne))}{(ways.Length > MostOfOne ? $"; and {ways.Length - MostOfOne} more" : "")}\n");
        }
        text.Append($"\nOnly with a sound now, or without one, {List(CodesOf(sounds))}\n\nOther words\n");
        // Where the same words are only said in another order, or of other numbers, chance has chosen them.
        var pairs = changes.Where(static one => one.Kind == one.KindBefore).GroupBy(static one => (Before: WithoutNumbers(one.Before), After: WithoutNumbers(one.After))).ToDictionary(static same => same.Key, static same => same.ToArray());
        var words = pairs.Where(same => same.Key.Before != same.Key.After && !pairs.ContainsKey((same.Key.After, same.Key.Before))).Select(static same => (One: same.Value[0], Codes: CodesOf(same.Value))).OrderByDescending(static same => same.Codes.Length).ThenBy(static same => same.Codes[0], StringComparer.Ordinal).ToArray();
        foreach (var (one, codes) in words.Take(MostWords))
            text.Append($"{one.Way}: {one.Before} -> {one.After}, in {List(codes)}\n");
        text.Append($"{Math.Max(0, words.Length - MostWords)} more\n\n");
        return text.Append($"Came to other tasks: {List([.. old.Keys.Except(now.Keys).Concat(now.Keys.Except(old.Keys)).Select(static key => key.Code).Distinct().Order(StringComparer.Ordinal)])}\n").ToString();
    }

    private static string WithoutNumbers(string outcome) => Regex.Replace(outcome, "[A-Za-z]+|[0-9]+", static word => char.IsDigit(word.Value[0]) || s_numbers.Contains(word.Value.ToLowerInvariant()) ? "0" : word.Value);

    private static string[] CodesOf(IEnumerable<Change> changes) => [.. changes.Select(static change => change.Code).Distinct().Order(StringComparer.Ordinal)];

    private static string List(string[] codes) => $"{codes.Length} lecture{(codes.Length == 1 ? "" : "s")}: {string.Join(", ", codes.Take(MostCodes))}{(codes.Length > MostCodes ? " ..." : "")}";

    private static Dictionary<(string Code, string Way, string Task), string> Read(string[] lines) => lines.Select(static line => line.Split('\t'))
        .SelectMany(static parts => parts[3].Split(' ').Select(task => (Key: (parts[0], parts[1], task), Outcome: parts[2])))
        .GroupBy(static entry => entry.Key).ToDictionary(static same => same.Key, static same => string.Join("; ", same.Select(static entry => entry.Outcome)));

    /// <summary>What one lecture does otherwise in one task.</summary>
    private sealed record Change(string Code, string Way, string Before, string After)
    {
        public string KindBefore => KindOf(Before);
        public string Kind => KindOf(After);

        /// <summary>Nothing comes of it, before and now.</summary>
        public bool IsOnlyHeard => KindBefore is "nothing" or "silence" && Kind is "nothing" or "silence";

        /// <summary>The worst comes first: what is stuck, and what was right and isn't any more.</summary>
        public int Weight => Kind is "stuck" ? 0 : KindBefore is "right" ? 1 : Kind.StartsWith("wrong", StringComparison.Ordinal) ? 2 : Kind is "right" ? 4 : 3;

        /// <summary>Without the words. Of whoever waits it only counts whether somebody helps.</summary>
        private string KindOf(string outcome) =>
            Way.StartsWith("waiting", StringComparison.Ordinal) ? outcome is "nothing" or "doesn't come" or "isn't needed" ? outcome : "something"
            : outcome.IndexOf('"') is > 0 and var quote ? outcome[..quote].TrimEnd(' ', ':') : outcome;
    }
}
