using Tovana.Contents.Exp.E0562.Scripts;
using Tovana.Modules.Common.BrovanBase;
using Tovana.Modules.Common.Fennik;

namespace Tovana.Contents.Exp.E0562;

/// <summary>The computer works again, and Zerodavi is happy.</summary>
public sealed class E0562_Ending : FennikExpStage
{
    public FilmButton highFive = null!;
    public ParticleSystem highFiveEffect = null!;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(RepairStory.WaitsForAHighFive, isLoop: true);
        await Say(E0562_SoundKey.HighFive);
        await highFive.Press(Visit);
        highFiveEffect.PlayOnce();
        shareData!.Node.Get<FennikExpEntry>()!.HideCloseButton();
        await PlayVideo_1(RepairStory.SaysGoodbye);
        CompleteStage();
    }
}
