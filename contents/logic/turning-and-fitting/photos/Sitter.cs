namespace Tovana.Contents.Logic.Photos;

/// <summary>Somebody in a photo.</summary>
/// <param name="X">How far to the right of the middle.</param>
/// <param name="Thing">What is in the hand.</param>
/// <param name="Pose">An animation, of which the photo shows the middle.</param>
public sealed record Sitter(SkeletonData Who, float X = 0, string? Thing = null, string Pose = "idle");
