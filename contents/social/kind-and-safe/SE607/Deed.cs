namespace Tovana.Contents.Social.SE607.Scripts;

/// <summary>What something does when it has been seen.</summary>
/// <param name="Sound">The key of what is heard.</param>
/// <param name="Way">Where it goes, away from the middle.</param>
/// <param name="Leap">How high it jumps or flutters on its way.</param>
/// <param name="Becomes">What comes out of it, if anything does.</param>
public sealed record Deed(string Sound, Vector2 Way, float Leap, int Leaps, Picture? Becomes = null);
