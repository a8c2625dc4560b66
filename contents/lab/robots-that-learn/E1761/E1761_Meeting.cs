namespace Tovana.Contents.Exp.E1761;

/// <summary>The whale shark would like to say hello to the child.</summary>
public sealed class E1761_Meeting : FennikExpStage
{
    public FennikLastTalk lastTalk = null!;

    protected override Func<Storyboard> FirstFilm => WhaleSharkStory.SaysHello;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayCall(WhaleSharkStory.SaysHello);
        await SayGoodbye(lastTalk, E1761_SoundKey.kr_E1761_bi_07);
        CompleteStage();
    }
}
