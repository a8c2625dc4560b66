using Tovana.Contents.Exp.E1663.Scripts;
using Tovana.Modules.Common.BrovanBase;
using Tovana.Modules.Common.Fennik;
using Tovana.Modules.Common.Plavo.Lecture.Exp;

namespace Tovana.Contents.Exp.E1663;

/// <summary>The friends look at the photo, the astronaut wants a high five, and Bimo asks how it was.</summary>
public sealed class E1663Stage9 : FennikExpStage
{
    private const float EffectSeconds = 0.8f;

    public FilmPhoto photoFrame = null!;
    public FilmButton highFive = null!;
    public ParticleSystem highFiveEffect = null!;
    public PlavoExpEmoticonSelection smileSelect = null!;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(CollectStory.LooksAtThePhoto, events: [new(CollectStory.Photo, photoFrame.Show)]);
        photoFrame.Hide();
        await PlayVideo_1(CollectStory.WaitsForAHighFive, isLoop: true);
        await Say(E1663_SoundKey.HighFive);
        await highFive.Press(Visit);
        highFiveEffect.PlayOnce();
        await Pause(EffectSeconds);
        await smileSelect.Ask(E1663_SoundKey.HowWasIt, Visit);
        await SayGoodbye(CollectStory.SaysGoodbye);
        CompleteStage();
    }
}
