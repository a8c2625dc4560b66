using Tovana.Contents.Exp.E1263.Scripts;
using Tovana.Modules.Common.BrovanBase;
using Tovana.Modules.Common.Fennik;
using Tovana.Modules.Common.Plavo.Lecture.Exp;

namespace Tovana.Contents.Exp.E1263;

/// <summary>The tiger likes the photo, asks how the party was, wants a high five, and the day ends with fireworks.</summary>
public sealed class E1263Stage13 : FennikExpStage
{
    public FilmPhoto photo = null!;
    public PlavoExpEmoticonSelection smileSelect = null!;
    public FilmButton highFive = null!;
    public ParticleSystem highFiveEffect = null!;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(TigersBirthday.HasAPhoto, events: [new(TigersBirthday.Photo, photo.Show)]);
        photo.Hide();
        SoundLoader.PlayBgm(E1263_SoundKey.BGM002);
        await PlayVideo_1(TigersBirthday.Waits, isLoop: true, isPlayBgm: true);
        await smileSelect.Ask(E1263_SoundKey.Feeling, Visit);
        await PlayVideo_1(TigersBirthday.IsHappy, isPlayBgm: true);
        await PlayVideo_1(TigersBirthday.Waits, isLoop: true, isPlayBgm: true);
        await Say(E1263_SoundKey.HighFive);
        await highFive.Press(Visit);
        highFiveEffect.PlayOnce(seconds: 1);
        await Pause(1);
        shareData!.Node.Get<FennikExpEntry>()!.HideCloseButton();
        await PlayVideo_1(TigersBirthday.EndsWithFireworks);
        CompleteStage();
    }
}
