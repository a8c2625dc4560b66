namespace Tovana.Modules.DigitSums;

/// <summary>What is heard around a sum. Where a key is empty nothing is.</summary>
public sealed record SumSounds
{
    /// <summary>A new sum comes.</summary>
    public string Start { get; init; } = "";

    /// <summary>Its first digit is asked for.</summary>
    public string Asked { get; init; } = "";

    /// <summary>A digit is right.</summary>
    public IReadOnlyList<string> Right { get; init; } = [];

    /// <summary>Whether a digit swells or shakes first, and is heard then.</summary>
    public bool FollowsDigit { get; init; }

    /// <summary>Whether each right digit is praised.</summary>
    public bool Praises { get; init; }

    /// <summary>A digit is wrong.</summary>
    public IReadOnlyList<string> Wrong { get; init; } = [];

    /// <summary>The right digit shows in place of a wrong one.</summary>
    public string Shown { get; init; } = "";

    /// <summary>The sum is done without a mistake, or with one. Lines take turns.</summary>
    public string Solved { get; init; } = "";
    public IReadOnlyList<string> SolvedLines { get; init; } = [];
    public string Failed { get; init; } = "";
    public IReadOnlyList<string> FailedLines { get; init; } = [];

    /// <summary>The same after the last sum, when nothing follows.</summary>
    public IReadOnlyList<string> LastFailedLines { get; init; } = [];

    /// <summary>Whether these lines are over before the star flies up; else they are heard meanwhile.</summary>
    public bool TellsFirst { get; init; }
}
