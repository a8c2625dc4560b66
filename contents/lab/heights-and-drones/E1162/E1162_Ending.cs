using Tovana.Contents.Exp.E1162.Scripts;
using Tovana.Modules.Common.Fennik;

namespace Tovana.Contents.Exp.E1162;

/// <summary>All have had a ride, and somebody thinks of a motor.</summary>
public sealed class E1162_Ending : FennikExpStage
{
    public FennikLastTalk lastTalk = null!;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(RidesForAll.OneAfterTheOther);
        await SayGoodbye(lastTalk, E1162_SoundKey.kr_E1162_bi_01);
        CompleteStage();
    }
}
