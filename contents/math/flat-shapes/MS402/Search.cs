namespace Tovana.Contents.Math.MS402;

/// <summary>What Vezez remembers: the tile that he asks for lies beside one that can be told by what is on it.</summary>
/// <param name="Question">The key of what he asks.</param>
/// <param name="Reply">The key of what he says when it was another tile.</param>
public sealed record Search(Tile Clue, Tile Wanted, string Question, string Reply);
