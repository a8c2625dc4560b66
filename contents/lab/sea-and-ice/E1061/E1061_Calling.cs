namespace Tovana.Contents.Exp.E1061;

/// <summary>The turtle calls, and tells whom it is looking for.</summary>
public sealed class E1061_Calling : FennikExpStage
{
    public IncomingCall CallButtonRoot = null!;

    protected override async Task Run()
    {
        await CallButtonRoot.Take(E1061_SoundKey.kr_E1061_bi_01, Visit);
        await PlayCall(SeaStory.Calls);
        CompleteStage();
    }
}
