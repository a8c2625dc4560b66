namespace Tovana.Contents.Exp.E0261;

/// <summary>The detective calls, sneezes, and asks how the puppy feels.</summary>
public sealed class E0261Stage1 : FennikExpStage
{
    private const float RiseSeconds = 0.5f, Below = 400;

    public IncomingCall call = null!;
    public FilmButton hankie = null!;

    /// <summary>Sad or angry?</summary>
    public FilmChoice emotion = null!;

    protected override Func<Storyboard> FirstFilm => DetectiveCalls.WantsNoDinner;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        await ChangeScene(() => expShare.EndVideo(0));
        await call.Take(E0261_SoundKey.CallNarration, Visit);
        await PlayCall(DetectiveCalls.LooksForAHelper);
        SoundLoader.PlayBgm(E0261_SoundKey.BGM001);
        await PlayVideo_1(DetectiveCalls.Sneezes, isLoop: true, isPlayBgm: true);
        SoundLoader.PlaySfxFromKey(E0261_SoundKey.Popup);
        hankie.Come();
        var place = hankie.Node.Position.Y;
        hankie.Node.MoveYTo(place, RiseSeconds).From(place - Below).Ease(Ease.OutBack);
        SoundLoader.PlayFromKey(E0261_SoundKey.Bimo1);
        await hankie.Press(Visit, E0261_SoundKey.Bimo1);
        await PlayCall(DetectiveCalls.TellsOfThePuppy, isPlayBgm: true);
        expShare.SetNextStageProgress();
        await Choose(HowDoduFeels.DoesNotEat, emotion, E0261_SoundKey.Bimo2, E0261_SoundKey.NotAngry);
        await PlayVideo_1(HowDoduFeels.IsSad);
        SoundLoader.PlayBgm(E0261_SoundKey.BGM004);
        CompleteStage();
    }
}
