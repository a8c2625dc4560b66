namespace Tovana.Contents.Math.MN474;

/// <summary>The sea with its fifty islands, and who jumps there through all stages.</summary>
public sealed class MN474_ShareData : ShareData
{
    public const int RowLength = 10;

    public SkeletonRenderer hero = null!;

    /// <summary>The hero, as something that can be carried.</summary>
    public LoosePiece piece = null!;

    /// <summary>From the one with the number 1 on.</summary>
    public Island[] numberBlockList = [];

    public ParticleSystem stageClear = null!;

    /// <summary>The island with this number.</summary>
    public Island Block(int number) => numberBlockList[number - 1];

    /// <summary>Lets clouds lie over all rows but one.</summary>
    public void ShowRow(int row)
    {
        foreach (var (i, island) in numberBlockList.Index())
            island.Cover(i / RowLength != row).Forget();
    }

    public void ShowAll()
    {
        foreach (var island in numberBlockList)
            island.Cover(false).Forget();
    }
}
