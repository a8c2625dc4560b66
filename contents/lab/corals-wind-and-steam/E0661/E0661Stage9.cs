namespace Tovana.Contents.Exp.E0661;

/// <summary>Is coral a plant or an animal? Whatever the child guesses, it sees it from very near.</summary>
public sealed class E0661Stage9 : FennikExpStage
{
    /// <summary>A plant or an animal?</summary>
    public FilmChoice choice = null!;

    protected override Func<Storyboard> FirstFilm => WhatCoralIs.IsTurningPale;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(FirstFilm);
        var guess = await Choose(WhatCoralIs.Wonders, choice, E0661_SoundKey.PlantOrAnimal);
        await PlayVideo_1(guess == 0 ? WhatCoralIs.LooksLikeAPlant : WhatCoralIs.IsAnAnimal);
        await PlayVideo_1(WhatCoralIs.IsAHome);
        SoundLoader.PlayBgm(E0661_SoundKey.BGM007);
        CompleteStage();
    }
}
