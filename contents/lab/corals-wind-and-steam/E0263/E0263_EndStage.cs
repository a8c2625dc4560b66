using Tovana.Contents.Exp.E0263.Scripts;
using Tovana.Modules.Common.BrovanBase;
using Tovana.Modules.Common.Fennik;
using Tovana.Modules.Common.Plavo.Lecture.Exp;

namespace Tovana.Contents.Exp.E0263;

/// <summary>The detective keeps the photo, gives his helper five, and asks how it was. The puppy plays outside again.</summary>
public sealed class E0263_EndStage : FennikExpStage
{
    public FilmPhoto photo = null!;
    public FilmButton highfive = null!;
    public ParticleSystem highfiveEffect = null!;
    public PlavoExpEmoticonSelection smileSelect = null!;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(WhoWasIt.HangsUpThePhoto, events: [new(WhoWasIt.Photo, photo.Show)]);
        photo.Hide();
        SoundLoader.PlayBgm(E0263_SoundKey.BGM002);
        await PlayVideo_1(WhoWasIt.IsSolved, isLoop: true, isPlayBgm: true);
        await Say(E0263_SoundKey.kr_E0263_Q_03);
        await highfive.Press(Visit);
        highfiveEffect.PlayOnce(seconds: 1);
        await Pause(1);
        await smileSelect.Ask(E0263_SoundKey.kr_E0263_Q_06, Visit);
        shareData!.Node.Get<FennikExpEntry>()!.HideCloseButton();
        await PlayVideo_1(WhoWasIt.PlaysOutside);
        CompleteStage();
    }
}
