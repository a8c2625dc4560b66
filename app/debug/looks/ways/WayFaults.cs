using System.Text;

namespace Tovana.SchoolDebug.Looks;

/// <summary>What should never become of any way of playing, whatever the lecture.</summary>
public static class WayFaults
{
    private static readonly HashSet<string> s_right = [Ways.AtOnce, Ways.Twice, Ways.Held, Ways.Pulled, Ways.Brought, Ways.Shown, Ways.Mended, Ways.AfterMistakes];

    /// <summary>
    /// Whoever has done only what is right was wrong, or got nowhere with what it was shown; a mistake has no reason; what was taken out is in its place again;
    /// or nothing leads on any more.
    /// </summary>
    public static bool IsFault(WayLine line) =>
        line.Outcome is Outcome.Back or Outcome.Stuck
        || (line.Outcome == Outcome.Unexplained && line.Way != Ways.All)
        || (Outcome.IsNothing(line.Outcome) && line.Way == Ways.Shown)
        || (Outcome.IsWrong(line.Outcome) && (s_right.Contains(line.Way) || line.Way.StartsWith(Ways.Half, StringComparison.Ordinal) || line.Way.EndsWith(Ways.AndThenRight, StringComparison.Ordinal)));

    /// <summary>Names all of them: first those that are new, as far as the same lectures were played before.</summary>
    public static string Tell(IReadOnlyCollection<WayLine> before, IReadOnlyCollection<WayLine> now)
    {
        var news = New(before, now);
        return $"{List("New, and should never be", news)}{List(news.Length > 0 ? "As before" : "Should never be", now.Where(IsFault).Except(news))}";
    }

    /// <summary>Names only those that are new.</summary>
    public static string TellNew(IReadOnlyCollection<WayLine> before, IReadOnlyCollection<WayLine> now) => List("New, and should never be", New(before, now));

    /// <summary>Other words, or another task, make no new one.</summary>
    private static WayLine[] New(IReadOnlyCollection<WayLine> before, IReadOnlyCollection<WayLine> now)
    {
        var (played, known) = (before.Select(static line => line.Code).ToHashSet(), before.Where(IsFault).Select(static line => (line.Code, Kind: KindOf(line))).ToHashSet());
        return [.. now.Where(line => IsFault(line) && played.Contains(line.Code) && !known.Contains((line.Code, KindOf(line))))];
    }

    private static string List(string heading, IEnumerable<WayLine> faults)
    {
        var text = new StringBuilder();
        foreach (var kind in faults.GroupBy(KindOf).OrderBy(static kind => kind.Key, StringComparer.Ordinal))
        {
            text.Append($"  {kind.Key}\n");
            foreach (var line in kind)
                text.Append($"    {line.Code} {string.Join(' ', line.Tasks)}{(line.Outcome.IndexOf('"') is >= 0 and var quote ? $" {line.Outcome[quote..]}" : "")}\n");
        }
        return text.Length > 0 ? $"{heading}:\n{text}\n" : "";
    }

    private static string KindOf(WayLine line) => $"{line.Way}: {Outcome.KindOf(line.Outcome)}";
}
