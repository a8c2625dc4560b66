namespace Tovana.Contents.Exp.E1462;

/// <summary>Bimo has an idea: a crane has to come along. That is worth a high five.</summary>
public sealed class E1462_Stage3 : FennikExpStage
{
    private const float JoySeconds = 0.8f;

    public FilmButton hifiveButton = null!;
    public ParticleSystem hifiveEffect = null!;

    protected override Func<Storyboard> FirstFilm => SoftLanding.LooksAtTheCrane;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(FirstFilm);
        await PlayVideo_1(SoftLanding.WaitsForAHighFive, isLoop: true);
        await WaitForPress(E1462_SoundKey.HighFive, hifiveButton, hifiveEffect, JoySeconds, goesOnAtOnce: true);
        await PlayVideo_1(SoftLanding.DrawsAFlyingCrane);
        CompleteStage();
    }
}
