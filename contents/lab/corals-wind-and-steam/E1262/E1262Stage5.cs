namespace Tovana.Contents.Exp.E1262;

/// <summary>The band arrives, and Bimo says goodbye.</summary>
public sealed class E1262Stage5 : FennikExpStage
{
    public FennikLastTalk lastTalk = null!;

    protected override Func<Storyboard> FirstFilm => AcrossTheWater.Arrives;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(FirstFilm, events: [WhenNearlyOver()]);
        await SayGoodbye(lastTalk, E1262_SoundKey.Bimo1);
        CompleteStage();
    }
}
