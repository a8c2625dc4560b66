namespace Tovana.Contents.Coding.C0264;

/// <summary>The tray goes into the oven.</summary>
public sealed class C0264_IntroStage02 : BakerStage
{
    private const float LookSeconds = 0.5f, ComeSeconds = 2, Below = 700;

    public SkeletonRenderer oven = null!;

    /// <summary>The tray.</summary>
    public Node pan = null!;

    private Vector3 _place;

    protected override void OnCreate()
    {
        _place = pan.Position;
        pan.Position -= new Vector3(0, Below, 0);
    }

    protected override async Task Run()
    {
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(C0264_SoundKey.SlideUp);
        await pan.MoveTo(_place, ComeSeconds).Ease(Ease.OutQuad).Finished(Visit);
        SoundLoader.PlaySfxFromKey(C0264_SoundKey.mn401_03_number);
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(C0264_SoundKey.OvenDoor);
        await pan.PutInto(oven, Visit);
        await Tell(C0264_SoundKey.kr_c0264_mini_05);
        CompleteStage();
    }
}
