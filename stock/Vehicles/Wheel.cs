namespace Tovana.Stock;

/// <summary>A wheel on the ground, at a distance from the vehicle's middle.</summary>
internal readonly record struct Wheel(float X, float Radius);
