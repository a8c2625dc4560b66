namespace Tovana.Contents.Exp.E0261;

/// <summary>The puppy lets the detective look at his things, and the helper gets a high five.</summary>
public sealed class E0261Stage15 : FennikExpStage
{
    public FilmButton highFive = null!;
    public ParticleSystem highFiveEffect = null!;
    public FennikLastTalk lastTalk = null!;

    protected override Func<Storyboard> FirstFilm => CluesTellMore.MayWeLook;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        await PlayVideo_1(CluesTellMore.WaitsForAHighFive, isLoop: true);
        await WaitForPress(E0261_SoundKey.HighFiveTask, highFive, highFiveEffect, 2);
        expShare.SetNextStageProgress();
        await PlayVideo_1(CluesTellMore.FeelsBetter, events: [WhenNearlyOver()]);
        await SayGoodbye(lastTalk, E0261_SoundKey.EndingNarraition);
        CompleteStage();
    }
}
