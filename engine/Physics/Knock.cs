namespace Tovana.Engine;

/// <summary>A free body runs into something.</summary>
/// <param name="Speed">How fast the two came together.</param>
public readonly record struct Knock(Collider Other, float Speed);
