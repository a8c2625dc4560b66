namespace Tovana.Contents.Exp.E1461;

/// <summary>Something that the rover takes a closer look at.</summary>
/// <param name="Outside">How it lies on the ground.</param>
/// <param name="Height">How high it is there.</param>
/// <param name="Inside">What the rover sees when it has worked.</param>
/// <param name="Sound">The key of what is heard meanwhile.</param>
/// <param name="Strokes">How often the rover digs or drills for it.</param>
public sealed record Find(Picture Outside, float Height, Picture Inside, string Sound, int Strokes);
