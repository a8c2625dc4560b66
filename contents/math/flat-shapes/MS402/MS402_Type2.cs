namespace Tovana.Contents.Math.MS402;

/// <summary>Beside the picture is only a small animal, and the toy is beside that.</summary>
public sealed class MS402_Type2 : TileStage
{
    public Search first = null!, second = null!;

    /// <summary>The key of what leads to the first question, while one sees where to look.</summary>
    public string recalls = "";

    protected override async Task<Tile> FindToy()
    {
        await Explain(recalls, first.Clue.Node);
        await Find(first);
        await Find(second);
        // Now only the toy is seen.
        first.Wanted.Close();
        return second.Wanted;
    }
}
