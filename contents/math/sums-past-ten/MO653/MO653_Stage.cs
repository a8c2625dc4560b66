namespace Tovana.Contents.Math.MO653.Scripts;

/// <summary>Blocks are tidied away, and the others close up.</summary>
public sealed class MO653_Stage : TakeAwayStage
{
    protected override string GoneKey => MO653_SoundKey.kr_mo653_na3_06;

    protected override async Task CloseUp()
    {
        await base.CloseUp();
        Burst(blocks.Node);
    }
}
