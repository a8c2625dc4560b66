namespace Tovana.SchoolDebug.Looks;

/// <summary>What one lecture does otherwise in one task.</summary>
internal sealed record WayChange(string Code, string Way, string Before, string After)
{
    public string KindBefore => KindOf(Before);
    public string Kind => KindOf(After);

    /// <summary>The worst comes first: what is stuck, and what was right and isn't any more.</summary>
    public int Weight => Kind == Outcome.Stuck ? 0 : KindBefore == Outcome.Right ? 1 : Outcome.IsWrong(Kind) ? 2 : Kind == Outcome.Right ? 4 : 3;

    public override string ToString() => $"{Way}: {Before} -> {After}";

    /// <summary>Without the words. Of whoever waits it only counts whether somebody helps.</summary>
    private string KindOf(string outcome) =>
        !Way.StartsWith("waiting", StringComparison.Ordinal) ? Outcome.KindOf(outcome) : outcome is Outcome.Nothing or "doesn't come" or "isn't needed" ? outcome : "something";
}
