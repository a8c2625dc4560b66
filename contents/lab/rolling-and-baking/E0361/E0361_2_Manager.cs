namespace Tovana.Contents.Exp.E0361;

/// <summary>Nobody knows how cupcakes are made. One can guess, or look for grandmother's recipe.</summary>
public sealed class E0361_2_Manager : FennikExpStage
{
    /// <summary>The guess, which comes back here, and then the recipe: the hand shows them in this order.</summary>
    public FilmChoice selectButton = null!;
    public FilmButton recipeButton = null!;
    public ParticleSystem recipeEffect = null!;

    public E0361_2_Manager() => noReactionGuideInterval = Hesitation.Short;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await Choose(BakerStory.Wonders, selectButton, E0361_SoundKey.bi_06, E0361_SoundKey.LookItUp, music: E0361_SoundKey.BGM004);
        await PlayVideo_1(BakerStory.FindsTheBook);
        SoundLoader.PlayBgm(E0361_SoundKey.BGM001);
        await PlayVideo_1(BakerStory.HoldsTheBook, isLoop: true, isPlayBgm: true);
        await WaitForPress(E0361_SoundKey.bi_07, recipeButton, recipeEffect);
        SoundLoader.PlayBgm(E0361_SoundKey.BGM004);
        CompleteStage();
    }
}
