namespace Tovana.Stock;

/// <summary>A wheel on the ground, or lifted from it by a track, at a distance from the vehicle's middle.</summary>
internal readonly record struct Wheel(float X, float Radius, float Lift = 0);
