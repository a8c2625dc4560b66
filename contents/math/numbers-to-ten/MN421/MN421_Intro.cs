namespace Tovana.Contents.Math.MN421;

/// <summary>Shows where numbers are.</summary>
public sealed class MN421_Intro : StageBase
{
    public CameraStop[] stops = [];

    protected override async Task Run()
    {
        // First one looks around.
        await Pause(1);
        await Say(MN421_SoundKey.kr_mn421_na_01);
        foreach (var stop in stops)
        {
            SoundLoader.PlaySfxFromKey(Game.Random.Pick([MN421_SoundKey.mn421_focus_a, MN421_SoundKey.mn421_focus_b, MN421_SoundKey.mn421_focus_c]));
            await Game.Screen.MainCamera!.Tour([stop], Visit);
        }
        CompleteStage();
    }
}
