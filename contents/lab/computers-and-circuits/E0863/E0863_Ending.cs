using Tovana.Modules.Common.Fennik;

namespace Tovana.Contents.Exp.E0863.Scripts;

/// <summary>Vezez thanks everybody, and Bimo says goodbye.</summary>
public sealed class E0863_Ending : FennikExpStage
{
    public FennikLastTalk lastTalk = null!;

    public E0863_Ending() => hasStar = false;

    protected override async Task Run()
    {
        await PlayVideo_1(ShowNight.TheCurtainFalls);
        await SayGoodbye(lastTalk, E0863_SoundKey.kr_E0863_bippi_02);
        CompleteStage();
    }
}
