using Tovana.Contents.Exp.E0663.Scripts;
using Tovana.Modules.Common.BrovanBase;
using Tovana.Modules.Common.Fennik;
using Tovana.Modules.Common.Plavo.Lecture.Exp;

namespace Tovana.Contents.Exp.E0663;

/// <summary>The fish has moved in. Bimo shows the photo, wants a high five, and asks how it was.</summary>
public sealed class E0663Stage22 : FennikExpStage
{
    public FilmPhoto photo = null!;
    public FilmButton highFiveButton = null!;
    public ParticleSystem highFiveEffect = null!;
    public PlavoExpEmoticonSelection smileSelect = null!;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(FishMovesIn.ShowsThePhoto, events: [new(FishMovesIn.Photo, photo.Show)]);
        photo.Hide();
        SoundLoader.PlayBgm(E0663_SoundKey.BGM002);
        await PlayVideo_1(FishMovesIn.WaitsForAHighFive, isLoop: true, isPlayBgm: true);
        await Say(E0663_SoundKey.Narration15);
        await highFiveButton.Press(Visit);
        highFiveEffect.PlayOnce(seconds: 1);
        await PlayVideo_1(FishMovesIn.IsHappy, isPlayBgm: true);
        await smileSelect.Ask(E0663_SoundKey.Narration17, Visit);
        shareData!.Node.Get<FennikExpEntry>()!.HideCloseButton();
        await PlayVideo_1(FishMovesIn.SaysGoodNight);
        CompleteStage();
    }
}
