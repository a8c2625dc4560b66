using Tovana.Contents.Exp.E0561.Scripts;
using Tovana.Modules.Common.BrovanBase;
using Tovana.Modules.Common.Fennik;

namespace Tovana.Contents.Exp.E0561;

/// <summary>Nobody has guessed right: now they really look into the computer, and see that something is missing.</summary>
public sealed class E0561_Ending : FennikExpStage
{
    public FilmButton highFive = null!;
    public ParticleSystem highFiveEffect = null!;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(ParcelStory.IsQuiteDifferent);
        await PlayVideo_1(ParcelStory.WaitsForAHighFive, isLoop: true);
        await Say(E0561_SoundKey.HighFive);
        await highFive.Press(Visit);
        highFiveEffect.PlayOnce();
        shareData!.Node.Get<FennikExpEntry>()!.HideCloseButton();
        await PlayVideo_1(ParcelStory.SaysGoodbye);
        CompleteStage();
    }
}
