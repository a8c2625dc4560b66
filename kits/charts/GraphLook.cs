namespace Tovana.Modules.Charts;

/// <summary>How a graph is drawn.</summary>
/// <param name="Cells">How many cells each bar has; none: just as many as there are things of its kind.</param>
/// <param name="Cell">The side of a cell.</param>
/// <param name="Lies">Whether the bars lie, and grow to the right.</param>
/// <param name="HasPictures">Whether a cell that is filled shows the thing instead of its colour.</param>
/// <param name="HasNumbers">Whether one can read off how long a bar is.</param>
public sealed record GraphLook(int Cells = 0, float Cell = 80, bool Lies = false, bool HasPictures = false, bool HasNumbers = false)
{
    private const float BarsApart = 1.7f, IconSize = 1.5f;

    /// <summary>The way in which bars grow.</summary>
    internal Vector2 Along => Lies ? Vector2.UnitX : Vector2.UnitY;

    /// <summary>The way from one bar to the next.</summary>
    internal Vector2 Across => Lies ? -Vector2.UnitY : Vector2.UnitX;

    /// <summary>From the middle of a bar to that of the next.</summary>
    internal float Pitch => Cell * BarsApart;

    internal float Icon => Cell * IconSize;

    /// <summary>The room for numbers beside the bars.</summary>
    internal float Scale => HasNumbers ? Cell * 0.75f : 0;

    /// <summary>The room for half a number beyond the longest bar.</summary>
    internal float LastNumber => HasNumbers ? Cell * 0.25f : 0;

    /// <summary>Turns a length along the bars and one across them into a width and a height.</summary>
    internal Vector2 Size(float along, float across) => Lies ? new(along, across) : new(across, along);
}
