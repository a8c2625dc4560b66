namespace Tovana.Contents.Math.MS401;

/// <summary>Raindrops fall wherever the child wants, and leave dots.</summary>
public sealed class MS401_DotStage : PlacingStage
{
    protected override async Task Run()
    {
        SoundLoader.PlayBgm();
        await base.Run();
        ShowHow();
    }

    protected override async Task Become(LoosePiece piece)
    {
        SoundLoader.PlaySfxFromKey(MS401_SoundKey.Drip);
        await piece.Node.Get<MS401_WaterDrop>()!.Fall();
        Burst(piece.Node);
    }
}
