namespace Tovana.Modules.DigitSums;

/// <summary>What a walk leads through, as it comes towards the child.</summary>
/// <param name="Sky">What is far away.</param>
/// <param name="Ground">The colour of the land.</param>
/// <param name="Path">The colour of the path.</param>
public sealed record WalkPlace(Backdrop Sky, Color Ground, Color Path)
{
    /// <summary>Where the land meets the sky, if there is more than a line: as wide as a backdrop.</summary>
    public Picture? Edge { get; init; }

    /// <summary>Lies flat on the path.</summary>
    public required Picture Mark { get; init; }

    /// <summary>Stand beside the path, so high.</summary>
    public IReadOnlyList<(Picture Picture, float Height)> Beside { get; init; } = [];

    /// <summary>Lie in the way, so high. Which one comes is left to chance.</summary>
    public IReadOnlyList<Picture> Hurdles { get; init; } = [];
    public float HurdleHeight { get; init; } = 100;

    /// <summary>Waits at the end of the way, so high.</summary>
    public (Picture Picture, float Height)? Goal { get; init; }
}
