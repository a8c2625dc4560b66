namespace Tovana.Contents.Math.MN451;

/// <summary>A walk over the fruit market.</summary>
public sealed class MN451_Intro : StageBase
{
    public CameraStop[] stops = [];

    protected override async Task Run()
    {
        await Say(MN451_SoundKey.kr_m_na_200_01);
        await Game.Screen.MainCamera!.Tour(stops, Visit);
        SoundLoader.PlaySfxFromKey(MN451_SoundKey.mn451_stagestart_06);
        CompleteStage();
    }
}
