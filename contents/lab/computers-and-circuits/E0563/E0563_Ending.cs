namespace Tovana.Contents.Exp.E0563;

/// <summary>Zerodavi asks how the child liked it, and says goodbye.</summary>
public sealed class E0563_Ending : FennikExpStage
{
    public PlavoExpEmoticonSelection SmileSelect = null!;
    public FennikLastTalk lastTalk = null!;

    protected override async Task Run()
    {
        await PlayVideo_1(AppStory.Celebrates, isLoop: true);
        await SmileSelect.Ask(E0563_SoundKey.HowWasIt, Visit);
        await SayGoodbye(lastTalk, E0563_SoundKey.Goodbye);
        CompleteStage();
    }
}
