using System.Text.RegularExpressions;
using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>What has changed from one file to another: first what should never be, then what many lectures do otherwise, what only single ones do, and other words.</summary>
public static partial class WayChanges
{
    /// <summary>What fewer lectures do is told of each of them.</summary>
    private const int Many = 3;

    private const int MostCodes = 12, MostOfOne = 3, MostWords = 40;

    private static readonly HashSet<string> s_numbers = [.. Enumerable.Range(0, 21).Concat([30, 40, 50, 60, 70, 80, 90]).Select(NumberWords.Of), "hundred", "thousand"];

    public static string Between(IReadOnlyCollection<WayLine> before, IReadOnlyCollection<WayLine> after)
    {
        HashSet<string> played = [.. before.Select(static line => line.Code).Intersect(after.Select(static line => line.Code))];
        var (old, now) = (ByTask(before.Where(line => played.Contains(line.Code))), ByTask(after.Where(line => played.Contains(line.Code))));
        WayChange[] changes = [.. from then in old
                                  where now.TryGetValue(then.Key, out var outcome) && outcome != then.Value
                                  select new WayChange(then.Key.Code, then.Key.Way, then.Value, now[then.Key])];
        var isOtherwise = changes.ToLookup(static one => one.Kind != one.KindBefore);
        // Nothing comes of it, before and now.
        var isOnlyHeard = isOtherwise[true].ToLookup(static one => Outcome.IsNothing(one.Before) && Outcome.IsNothing(one.After));
        var isInMany = isOnlyHeard[false].GroupBy(static one => (one.Way, one.KindBefore, one.Kind)).ToLookup(static same => CodesOf(same).Length >= Many);
        return $"{WayFaults.TellNew(before, after)}{CodesOf(changes).Length} of {played.Count} lectures answer otherwise.\n"
            + Section("In many lectures", InMany(isInMany[true]))
            + Section("Only in some", InSome(isInMany[false].SelectMany(static same => same)))
            + Section("Other words", OtherWords(isOtherwise[false]))
            + Section("Only with a sound now, or without one", CodesOf(isOnlyHeard[true]) is { Length: > 0 } heard ? [List(heard)] : [])
            + Section("Came to other tasks", old.Keys.Except(now.Keys).Concat(now.Keys.Except(old.Keys)).Select(static key => key.Code).Distinct().Order(StringComparer.Ordinal).ToArray() is { Length: > 0 } others ? [List(others)] : []);
    }

    private static IEnumerable<string> InMany(IEnumerable<IGrouping<(string Way, string KindBefore, string Kind), WayChange>> kinds) =>
        from same in kinds
        let codes = CodesOf(same)
        orderby codes.Length descending, same.Key.Way, same.Key.Kind
        select $"{same.Key.Way}: {same.Key.KindBefore} -> {same.Key.Kind}, in {List(codes)}";

    private static IEnumerable<string> InSome(IEnumerable<WayChange> changes) =>
        from one in changes.GroupBy(static change => change.Code)
        let ways = one.OrderBy(static change => change.Weight).DistinctBy(static change => (change.Way, change.KindBefore, change.Kind)).ToArray()
        orderby ways.Length descending, one.Key
        select $"{one.Key}  {string.Join("; ", ways.Take(MostOfOne))}{(ways.Length > MostOfOne ? $"; and {ways.Length - MostOfOne} more" : "")}";

    /// <summary>Where the same words are only said in another order, or of other numbers, chance has chosen them.</summary>
    private static string[] OtherWords(IEnumerable<WayChange> changes)
    {
        var pairs = changes.GroupBy(static one => (Before: WithoutNumbers(one.Before), After: WithoutNumbers(one.After))).ToDictionary(static same => same.Key);
        string[] words = [.. from same in pairs.Values
                             where same.Key.Before != same.Key.After && !pairs.ContainsKey((same.Key.After, same.Key.Before))
                             let codes = CodesOf(same)
                             orderby codes.Length descending, codes[0]
                             select $"{same.First()}, in {List(codes)}"];
        return words.Length > MostWords ? [.. words.Take(MostWords), $"and {words.Length - MostWords} more"] : words;
    }

    private static string WithoutNumbers(string outcome) => Words().Replace(outcome, static word => char.IsDigit(word.Value[0]) || s_numbers.Contains(word.Value.ToLowerInvariant()) ? "0" : word.Value);

    private static Dictionary<(string Code, string Way, string Task), string> ByTask(IEnumerable<WayLine> lines) =>
        (from line in lines
         from task in line.Tasks
         group line.Outcome by (line.Code, line.Way, task)).ToDictionary(static same => same.Key, static same => string.Join("; ", same));

    private static string[] CodesOf(IEnumerable<WayChange> changes) => [.. changes.Select(static change => change.Code).Distinct().Order(StringComparer.Ordinal)];

    private static string List(string[] codes) => $"{codes.Length} lecture{(codes.Length == 1 ? "" : "s")}: {string.Join(", ", codes.Take(MostCodes))}{(codes.Length > MostCodes ? " ..." : "")}";

    /// <summary>Nothing where there is nothing to tell.</summary>
    private static string Section(string heading, IEnumerable<string> lines) => string.Concat(lines.Select(static line => $"  {line}\n")) is { Length: > 0 } text ? $"\n{heading}\n{text}" : "";

    [GeneratedRegex("[A-Za-z]+|[0-9]+")]
    private static partial Regex Words();
}
