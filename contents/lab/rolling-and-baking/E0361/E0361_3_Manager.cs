namespace Tovana.Contents.Exp.E0361;

/// <summary>The recipe is whole. That is worth two high fives.</summary>
public sealed class E0361_3_Manager : FennikExpStage
{
    private const float DanceSeconds = 2.5f;

    public FilmButton highFiveButton1 = null!, highFiveButton2 = null!;
    public ParticleSystem highFiveEffect = null!;
    public FennikLastTalk lastTalk = null!;

    protected override Func<Storyboard> FirstFilm => BakerStory.TastesTheFirst;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm, isPlayBgm: true);
        await ChangeScene(BakerStory.IsGrateful);
        expShare.SetNextStageProgress();
        await PlayVideo_1(BakerStory.IsGrateful);
        await PlayVideo_1(BakerStory.WaitsForAHighFive, isLoop: true);
        await WaitForPress(E0361_SoundKey.HighFiveBread, highFiveButton1, highFiveEffect, goesOnAtOnce: true);
        await PlayVideo_1(BakerStory.IsHappy);
        await WaitForPress(E0361_SoundKey.bi_23, highFiveButton2, highFiveEffect, goesOnAtOnce: true);
        await PlayVideo_1(BakerStory.Dance, isLoop: true);
        await Pause(DanceSeconds);
        await SayGoodbye(lastTalk, E0361_SoundKey.bi_24);
        CompleteStage();
    }
}
