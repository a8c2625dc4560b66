namespace Tovana.Contents.Math.MN603.Scripts;

/// <summary>The tree is full, its lights go on, and friends fly past in a sleigh.</summary>
public sealed class MN603_OutroStage : StageBase
{
    private const float Away = 2300, FlySeconds = 6, LightSeconds = 0.6f;

    public SpriteRenderer lights = null!;
    public Ride sleigh = null!;

    protected override void OnCreate() => lights.Color = Color.White.WithAlpha(0);

    protected override async Task Run()
    {
        await Pause(0.4f);
        SoundLoader.PlaySfxFromKey(MN603_SoundKey.C0562_outro_3);
        lights.FadeTo(1, LightSeconds);
        await Pause(LightSeconds);
        var bells = SoundLoader.PlaySfxLoopFromKey(MN603_SoundKey.lm407_03_santaflyloop);
        sleigh.Drive(Away, FlySeconds).Forget();
        await Say(MN603_SoundKey.kr_mn603_ch_fe_01);
        await Say(MN603_SoundKey.kr_mm608_ch_03_b);
        await Pause(0.5f);
        bells?.Destroy();
        CompleteStage();
    }
}
