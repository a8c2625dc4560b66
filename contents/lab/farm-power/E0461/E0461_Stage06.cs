namespace Tovana.Contents.Exp.E0461.Scripts;

/// <summary>The farmer calls once more, and the child sees itself on the telephone.</summary>
public sealed class E0461_Stage06 : FennikExpStage
{
    public IncomingCall call = null!;

    protected override async Task Run()
    {
        SoundLoader.StopBGM(0);
        await call.Take(E0461_SoundKey.kr_E0461_bi_02, Visit);
        await PlayCall(FarmStory.CallsAgain);
        SoundLoader.PlayBgm(E0461_SoundKey.BGM003);
        CompleteStage();
    }
}
