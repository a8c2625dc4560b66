namespace Tovana.Contents.Exp.E1462;

/// <summary>A leap from the ground to the ground.</summary>
/// <param name="Way">So far it leads to the right.</param>
/// <param name="Height">How high it is.</param>
/// <param name="Seconds">How long it lasts.</param>
/// <param name="Turn">So far the rover tips over meanwhile, against the clock.</param>
public readonly record struct Bounce(float Way, float Height, float Seconds, float Turn);
