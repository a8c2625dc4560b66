namespace Tovana.Contents.Exp.E0861.Scripts;

/// <summary>Vezez calls from the concert hall. It is so dark there that the child has to switch on a torch.</summary>
public sealed class E0861_Calling : FennikExpStage
{
    public IncomingCall call = null!;
    public FilmButton FlashlightButton = null!;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await call.Take(E0861_SoundKey.kr_E0861_bi_04, Visit);
        await PlayCall(ConcertNight.IsInTheDark);
        await PlayVideo_1(ConcertNight.WaitsForLight, isLoop: true);
        await FlashlightButton.Press(E0861_SoundKey.Torch, Visit);
        await PlayVideo_1(ConcertNight.IsSeen);
        SoundLoader.PlayBgm(E0861_SoundKey.BGM004);
        CompleteStage();
    }
}
