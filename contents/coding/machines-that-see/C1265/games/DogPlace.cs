namespace Tovana.Contents.Coding.C1265;

/// <summary>An obstacle, and where a dog stays there.</summary>
/// <param name="Course">What stands there.</param>
/// <param name="Perch">Where its feet are then.</param>
/// <param name="Pose">What it does there.</param>
public sealed record DogPlace(DogCourse Course, Vector2 Perch, string Pose);
