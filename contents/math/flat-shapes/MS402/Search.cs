namespace Tovana.Contents.Math.MS402;

/// <summary>What Vezez remembers: the tile that he asks for lies beside one that can be told by what is on it.</summary>
/// <param name="Question">The key of what he asks.</param>
/// <param name="Reply">The key of what he says when it was another tile beside that one.</param>
/// <param name="Find">The key of what he says when it was one far away from it.</param>
public sealed record Search(Tile Clue, Tile Wanted, string Question, string Reply, string Find)
{
    /// <summary>What he says about a wrong tile.</summary>
    public string ReplyTo(Tile tile) => Vector3.Distance(tile.Node.Position, Clue.Node.Position) < 1.5f * TileWall.Step ? Reply : Find;
}
