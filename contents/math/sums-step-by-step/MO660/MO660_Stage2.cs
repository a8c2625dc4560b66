namespace Tovana.Contents.Math.MO660.Scripts;

/// <summary>Blocks of sand are taken from a ten.</summary>
public sealed class MO660_Stage2 : TakeAwayStage
{
    protected override string GoneKey => MO660_SoundKey.kr_mo660_na7_23;
}
