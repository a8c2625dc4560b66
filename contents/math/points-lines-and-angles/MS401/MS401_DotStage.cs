using Tovana.Contents.Math.MS401.Scripts;

namespace Tovana.Contents.Math.MS401;

/// <summary>Raindrops fall wherever the child wants, and leave dots.</summary>
public sealed class MS401_DotStage : PlacingStage
{
    private const float Apart = 0.5f;

    /// <summary>The first drops, which fall by themselves.</summary>
    public List<MS401_WaterDrop> firstDrops = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        firstDrops.ForEach(static drop => drop.Node.IsSwitchedOn = false);
    }

    protected override async Task Begin()
    {
        foreach (var drop in firstDrops)
        {
            await Pause(Apart);
            drop.Node.IsSwitchedOn = true;
            SoundLoader.PlaySfxFromKey(MS401_SoundKey.Drip);
            drop.Fall().Forget();
        }
    }

    protected override async Task Become(LoosePiece piece)
    {
        SoundLoader.PlaySfxFromKey(MS401_SoundKey.Drip);
        await piece.Node.Get<MS401_WaterDrop>()!.Fall();
    }
}
