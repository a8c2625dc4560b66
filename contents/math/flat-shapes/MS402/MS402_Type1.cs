namespace Tovana.Contents.Math.MS402;

/// <summary>The toy is right beside a picture.</summary>
public sealed class MS402_Type1 : TileStage
{
    public Search search = null!;

    protected override async Task<Tile> FindToy()
    {
        await Find(search);
        return search.Wanted;
    }
}
