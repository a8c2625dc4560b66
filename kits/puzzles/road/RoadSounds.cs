namespace Tovana.Modules.Ulvi.Contents;

/// <summary>The effects of a road, as keys.</summary>
/// <param name="Hole">A fright at a gap.</param>
/// <param name="Pieces">The blocks pop up.</param>
/// <param name="Right">A block fits.</param>
/// <param name="Placed">It lies in its place.</param>
/// <param name="Whole">That was the last one.</param>
/// <param name="Wrong">A block doesn't fit.</param>
/// <param name="Taken">The child takes a block.</param>
public sealed record RoadSounds(string Hole, string Pieces, string Right, string Placed, string Whole, string Wrong, string Taken = "")
{
    /// <summary>The blocks have come up, and lie there.</summary>
    public string Ready { get; init; } = "";

    /// <summary>A block that lies turned turns above its place.</summary>
    public string Turning { get; init; } = Placed;

    /// <summary>The last block fits.</summary>
    public string LastRight { get; init; } = Right;

    /// <summary>The last block lies in its place.</summary>
    public string LastPlaced { get; init; } = Placed;
}
