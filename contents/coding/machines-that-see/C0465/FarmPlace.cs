namespace Tovana.Contents.Coding.C0465;

/// <summary>So many things on their ground.</summary>
/// <param name="Feet">Where they stand, seen from the middle of the place.</param>
/// <param name="Sound">The key of what they sound like, and how often.</param>
/// <param name="Question">The key of what is asked for.</param>
/// <param name="Name">The key of what they are called at the end.</param>
internal sealed record FarmPlace(int Number, SkeletonData Thing, float Height, Picture Ground, Vector2[] Feet, (string Key, int Times) Sound, string Question, string Name)
{
    /// <summary>What hides the lower part of them.</summary>
    public Picture? Front { get; init; }
}
