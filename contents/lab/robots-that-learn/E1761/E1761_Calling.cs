namespace Tovana.Contents.Exp.E1761;

/// <summary>Bimo calls from the beach.</summary>
public sealed class E1761_Calling : FennikExpStage
{
    public IncomingCall call = null!;

    protected override async Task Run()
    {
        await Pause(0.5f);
        await call.Take(E1761_SoundKey.answer, Visit);
        await PlayCall(WhaleSharkStory.Calls);
        CompleteStage();
    }
}
