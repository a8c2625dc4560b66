namespace Tovana.SchoolDebug.Looks;

/// <summary>What may become of something that a child does. Words that are said to it follow in quotes.</summary>
internal static class Outcome
{
    public const string Right = "right", Wrong = "wrong", Unexplained = "wrong, without a word", Told = "is told", Stuck = "stuck";

    /// <summary>Something lies or stands elsewhere now, but nobody has judged it yet.</summary>
    public const string Taken = "taken";

    /// <summary>There was a sound at least, or not even that.</summary>
    public const string Nothing = "nothing", Silence = "silence";

    /// <summary>What was brought to its place and is taken out of it.</summary>
    public const string Out = "is out", Back = "is in its place again", Elsewhere = "lies elsewhere", Fast = "can't be taken out";

    public static bool IsRight(string outcome) => outcome.StartsWith(Right, StringComparison.Ordinal);

    public static bool IsWrong(string outcome) => KindOf(outcome).Contains(Wrong, StringComparison.Ordinal);

    public static bool IsNothing(string outcome) => outcome is Nothing or Silence;

    /// <summary>The same without the words.</summary>
    public static string KindOf(string outcome) => outcome.IndexOf('"') is >= 0 and var quote ? outcome[..quote].TrimEnd(' ', ':') : outcome;
}
