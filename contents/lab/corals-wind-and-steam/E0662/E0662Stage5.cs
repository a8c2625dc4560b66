namespace Tovana.Contents.Exp.E0662;

/// <summary>The little fish is glad, and needs a place to sleep.</summary>
public sealed class E0662Stage5 : FennikExpStage
{
    public FennikLastTalk lastTalk = null!;

    protected override Func<Storyboard> FirstFilm => BrokenReef.ColoursAreBack;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(FirstFilm);
        await SayGoodbye(lastTalk, E0662_SoundKey.Narration12);
        CompleteStage();
    }
}
