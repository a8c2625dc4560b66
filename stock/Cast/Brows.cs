namespace Tovana.Stock;

/// <summary>The brows of a face that has its own: how high above the eyes they are, and how they look at rest.</summary>
internal sealed record Brows(Color Color, float Height, Action<Painter> Draw);
