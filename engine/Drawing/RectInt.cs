namespace Tovana.Engine;

/// <summary>A rectangle of whole pixels; x and y name its lower left corner.</summary>
public readonly record struct RectInt(int X, int Y, int Width, int Height);
