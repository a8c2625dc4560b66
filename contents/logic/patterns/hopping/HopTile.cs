namespace Tovana.Contents.Logic.Patterns;

/// <summary>Something on which one can stand.</summary>
/// <param name="Top">Where the feet are, seen from its middle.</param>
public sealed record HopTile(string Name, Picture Picture, float Height, float Top);
