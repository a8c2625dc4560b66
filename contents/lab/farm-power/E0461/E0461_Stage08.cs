namespace Tovana.Contents.Exp.E0461.Scripts;

/// <summary>The child gives the farmer the basket, and then a high five.</summary>
public sealed class E0461_Stage08 : FennikExpStage
{
    public FilmButton basket = null!, hand = null!;
    public ParticleSystem particle = null!;

    protected override Func<Storyboard> FirstFilm => FarmStory.WaitsForTheEggs;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm, isLoop: true, isPlayBgm: true);
        await basket.Press(E0461_SoundKey.GiveTheBasket, Visit);
        SoundLoader.StopBGM(0.5f);
        await PlayVideo_1(FarmStory.TakesTheEggs, isPlayBgm: true);
        await PlayVideo_1(FarmStory.WaitsForAHighFive, isLoop: true);
        await WaitForPress(E0461_SoundKey.HighFive, hand, particle);
        await PlayVideo_1(FarmStory.EveningComes);
        SoundLoader.PlayBgm(E0461_SoundKey.BGM003);
        CompleteStage();
    }
}
