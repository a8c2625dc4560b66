namespace Tovana.Contents.Math.MS402;

/// <summary>Beside the picture is only a small animal, and the toy is beside that.</summary>
public sealed class MS402_Type2 : TileStage
{
    public Search first = null!, second = null!;

    protected override async Task<Tile> FindToy()
    {
        await Find(first);
        await Find(second);
        return second.Wanted;
    }
}
