namespace Tovana.Modules.DigitSums;

/// <summary>What is heard around a sum. Where a key is empty nothing is.</summary>
public sealed record SumSounds
{
    /// <summary>A new sum comes.</summary>
    public string Start { get; init; } = "";

    /// <summary>A digit is right.</summary>
    public IReadOnlyList<string> Right { get; init; } = [];

    /// <summary>Whether each right digit is praised.</summary>
    public bool Praises { get; init; }

    /// <summary>A digit is wrong.</summary>
    public IReadOnlyList<string> Wrong { get; init; } = [];

    /// <summary>The right digit shows in place of a wrong one.</summary>
    public string Shown { get; init; } = "";

    /// <summary>The sum is done without a mistake, or with one. A line whose key has others beside it ("narr_4_1" to "narr_4_3") takes turns with them.</summary>
    public string Solved { get; init; } = "";
    public string SolvedLine { get; init; } = "";
    public string Failed { get; init; } = "";
    public string FailedLine { get; init; } = "";
}
