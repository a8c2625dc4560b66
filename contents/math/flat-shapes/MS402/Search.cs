namespace Tovana.Contents.Math.MS402;

/// <summary>What Vezez remembers: the tile that he asks for lies beside one that can be told by what is on it.</summary>
/// <param name="Question">The key of what he asks.</param>
/// <param name="Reply">The key of what he says when it was another tile beside that one, or one further on in the same direction.</param>
/// <param name="Find">The key of what he says when it was one far away from it.</param>
public sealed record Search(Tile Clue, Tile Wanted, string Question, string Reply, string Find)
{
    /// <summary>What he says about a wrong tile.</summary>
    public string ReplyTo(Tile tile)
    {
        var (chosen, wanted) = (tile.Node.Position - Clue.Node.Position, Wanted.Node.Position - Clue.Node.Position);
        return chosen.Length() < 1.5f * TileWall.Step || Vector3.Distance(Vector3.Normalize(chosen), Vector3.Normalize(wanted)) < 0.1f ? Reply : Find;
    }
}
