namespace Tovana.Contents.Exp.E1361;

/// <summary>A penguin calls: its ice is melting.</summary>
public sealed class E1361_Calling : FennikExpStage
{
    public IncomingCall CallButtonRoot = null!;

    protected override async Task Run()
    {
        await CallButtonRoot.Take(E1361_SoundKey.kr_E1361_bi_07, Visit);
        await PlayCall(PenguinStory.Calls);
        CompleteStage();
    }
}
