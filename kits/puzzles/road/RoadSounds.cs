namespace Tovana.Modules.Ulvi.Contents;

/// <summary>The effects of a road, as keys.</summary>
/// <param name="Hole">A fright at a gap.</param>
/// <param name="Pieces">The blocks pop up.</param>
/// <param name="Right">A block fits.</param>
/// <param name="Placed">It lies in its place.</param>
/// <param name="Whole">That was the last one.</param>
/// <param name="Wrong">A block doesn't fit.</param>
/// <param name="Taken">The child takes a block.</param>
public sealed record RoadSounds(string Hole, string Pieces, string Right, string Placed, string Whole, string Wrong, string Taken = "");
