namespace Tovana.Contents.Logic.LM601;

/// <summary>What a drum looks and sounds like, and what is said of it.</summary>
/// <param name="Beat">Its note.</param>
/// <param name="Reply">It wasn't its turn.</param>
/// <param name="Later">Its turn comes later.</param>
/// <param name="Never">Nobody has beaten it.</param>
/// <param name="Name">Its colour, where that is said aloud.</param>
public sealed record DrumKind(Color Color, string Beat, string Reply, string Later, string Never, string Name = "");
