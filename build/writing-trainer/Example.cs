namespace Tovana.Build;

/// <summary>A picture as the net sees it, and what it shows: the place of the sign among those that the net knows.</summary>
internal readonly record struct Example(float[] Picture, int Answer);
