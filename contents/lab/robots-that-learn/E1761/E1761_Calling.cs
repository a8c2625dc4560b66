namespace Tovana.Contents.Exp.E1761;

/// <summary>Bimo calls from the sea: the whale shark would like to say hello.</summary>
public sealed class E1761_Calling : FennikExpStage
{
    public IncomingCall call = null!;
    public FennikLastTalk lastTalk = null!;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await call.Take(E1761_SoundKey.answer, Visit);
        await PlayCall(WhaleSharkStory.SaysHello);
        await SayGoodbye(lastTalk, E1761_SoundKey.kr_E1761_bi_07);
        CompleteStage();
    }
}
