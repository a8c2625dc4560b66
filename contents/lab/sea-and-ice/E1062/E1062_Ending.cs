namespace Tovana.Contents.Exp.E1062;

/// <summary>Those who live in the sea are happy, and Dodu says what comes next.</summary>
public sealed class E1062_Ending : FennikExpStage
{
    public FennikLastTalk ending = null!;

    private const float FadeSeconds = 2;

    protected override Func<Storyboard> FirstFilm => WhaleStory.SeaIsClean;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm, isPlayBgm: true);
        SoundLoader.StopBGM(FadeSeconds);
        await SayGoodbye(ending, E1062_SoundKey.NextTime);
        CompleteStage();
    }
}
