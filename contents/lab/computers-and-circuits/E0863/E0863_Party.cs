namespace Tovana.Contents.Exp.E0863.Scripts;

/// <summary>After the show Dozo wants a high five, and asks how it was.</summary>
public sealed class E0863_Party : FennikExpStage
{
    public FilmButton HighfiveObject = null!;
    public ParticleSystem HightfiveTouchEffect = null!;
    public PlavoExpEmoticonSelection SmileSelect = null!;

    protected override Func<Storyboard> FirstFilm => ShowNight.SaysThankYou;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(FirstFilm);
        await PlayVideo_1(ShowNight.WaitsForAHighFive, isLoop: true);
        await WaitForPress(E0863_SoundKey.HighFive, HighfiveObject, HightfiveTouchEffect, goesOnAtOnce: true);
        await PlayVideo_1(ShowNight.Wonders, isLoop: true);
        await SmileSelect.Ask(E0863_SoundKey.HowWasIt, Visit);
        // Nothing else comes here: the chosen face may be glad to the end.
        await Wait.While(() => SmileSelect.Node.IsActive, Visit);
        CompleteStage();
    }
}
