namespace Tovana.Stock;

/// <summary>Blades on an axle that stands upright; its place is the middle of them.</summary>
internal readonly record struct Rotor(float X, float Y, float Width);
