namespace Tovana.Contents.Exp.E0461.Scripts;

/// <summary>The farmer calls for help.</summary>
public sealed class E0461_Stage01 : FennikExpStage
{
    public IncomingCall call = null!;

    protected override async Task Run()
    {
        await Pause(0.5f);
        await call.Take(E0461_SoundKey.kr_E0461_bi_01, Visit);
        await PlayVideo_1(FarmStory.NeedsHelp);
        SoundLoader.PlayBgm(E0461_SoundKey.BGM003);
        CompleteStage();
    }
}
