using Tovana.Contents.Exp.E0162.Scripts;
using Tovana.Modules.Common.Fennik;

namespace Tovana.Contents.Exp.E0162;

/// <summary>Papa bear has come to the rock on which he lives, and Bimo says goodbye.</summary>
public sealed class E0162_5_Ending : FennikExpStage
{
    public FennikLastTalk bimAnim = null!;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(HomeStory.HouseOnARock);
        await SayGoodbye(bimAnim, E0162_SoundKey.bi_03);
        CompleteStage();
    }
}
