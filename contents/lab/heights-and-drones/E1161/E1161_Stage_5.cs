namespace Tovana.Contents.Exp.E1161;

/// <summary>The friends sit beside the sloth. It has one more wish, for the next time.</summary>
public sealed class E1161_Stage_5 : FennikExpStage
{
    public FilmButton hifivebutton = null!;
    public ParticleSystem hifiveEffect = null!;
    public FennikLastTalk lastTalk = null!;

    protected override Func<Storyboard> FirstFilm => SlothHasVisitors.IsHappy;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(FirstFilm);
        await PlayVideo_1(SlothHasVisitors.WaitsForAHighFive, isLoop: true);
        await WaitForPress(E1161_SoundKey.HighFive, hifivebutton, hifiveEffect, 1.5f, goesOnAtOnce: true);
        await PlayVideo_1(SlothHasVisitors.WouldLikeToBeFast);
        await SayGoodbye(lastTalk, E1161_SoundKey.kr_E1161_bi_16);
        CompleteStage();
    }
}
