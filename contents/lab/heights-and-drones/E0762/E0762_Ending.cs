using Tovana.Contents.Exp.E0762.Scripts;
using Tovana.Modules.Common.Fennik;

namespace Tovana.Contents.Exp.E0762;

/// <summary>The drone has found Milo, and Bimo says what comes next.</summary>
public sealed class E0762_Ending : FennikExpStage
{
    public FennikLastTalk lastTalk = null!;

    public E0762_Ending() => hasStar = false;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(DroneStory.FindsMilo);
        await SayGoodbye(lastTalk, E0762_SoundKey.bi_01);
        CompleteStage();
    }
}
