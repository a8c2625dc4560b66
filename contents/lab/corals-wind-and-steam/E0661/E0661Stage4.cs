namespace Tovana.Contents.Exp.E0661;

/// <summary>The little fish calls, and the child finds out what helps Bimo to see under water.</summary>
public sealed class E0661Stage4 : FennikExpStage
{
    public IncomingCall call = null!;

    /// <summary>Goggles or a glass?</summary>
    public FilmChoice choice = null!;

    protected override Func<Storyboard> FirstFilm => FishCalls.HearsThePhone;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        await ChangeScene(() => expShare.EndVideo(0));
        await call.Take(E0661_SoundKey.Narration1, Visit);
        await PlayCall(FishCalls.CallsFromTheSea);
        SoundLoader.PlayBgm(E0661_SoundKey.BGM001);
        expShare.SetNextStageProgress();
        await Choose(FishCalls.WantsToSeeUnderWater, choice, E0661_SoundKey.Goggles, E0661_SoundKey.NoGlass, isPlayBgm: true);
        await PlayVideo_1(FishCalls.DivesDown, isPlayBgm: true, events: [new(FishCalls.UnderWater, static () => SoundLoader.StopBGM(1))]);
        CompleteStage();
    }
}
