namespace Tovana.Contents.Math.MO653.Scripts;

/// <summary>Blocks are tidied away, and the others close up.</summary>
public sealed class MO653_Stage : TakeAwayStage
{
    protected override string GoneKey => MO653_SoundKey.kr_mo653_na3_06;

    protected override (float Wait, float Rise) BoxSeconds => (2, 2);

    protected override float TrembleSeconds => 0.5f;

    protected override (float Broken, float Full) LookSeconds => (3.5f, 0);
}
