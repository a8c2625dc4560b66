namespace Tovana.Modules.DigitSums;

/// <summary>What is different from one walk to the next.</summary>
public sealed record Walk
{
    /// <summary>The signs of its sums: "+", "-" or both.</summary>
    public required string Signs { get; init; }

    /// <summary>Whether two numbers of a sum seldom end in the same digit.</summary>
    public bool VariesOnes { get; init; }

    /// <summary>The colour of the keypad.</summary>
    public required Color Color { get; init; }

    /// <summary>Where the sums are asked, and where the walk ends.</summary>
    public required Backdrop Place { get; init; }

    public required WalkPlace Way { get; init; }

    public required IReadOnlyList<SkeletonData> Friends { get; init; }

    /// <summary>Says hello, and tells what to do.</summary>
    public required string Hello { get; init; }
    public required string Task { get; init; }

    /// <summary>Whether all friends say hello at once.</summary>
    public bool GreetsTogether { get; init; }

    /// <summary>Heard at the beginning, when they set off, and when they are on their way.</summary>
    public string Greeting { get; init; } = "";
    public string MoveStart { get; init; } = "";
    public string MoveEnd { get; init; } = "";
}
