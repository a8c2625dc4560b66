namespace Tovana.Contents.Exp.E1863.Scripts;

/// <summary>All apples are picked, and the child decides what is made of them.</summary>
public sealed class E1863_Feast : FennikExpStage
{
    public FilmChoice SelectButtonGrop = null!;
    public FilmButton HighfiveObject = null!;
    public ParticleSystem HightfiveTouchEffect = null!;

    protected override Func<Storyboard> FirstFilm => HarvestDay.IsDone;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(FirstFilm);
        var chosen = await Choose(HarvestDay.WhatShallWeMake, SelectButtonGrop, E1863_SoundKey.JuiceOrCake);
        await PlayVideo_1(chosen == 0 ? HarvestDay.Drinks : HarvestDay.Eats);
        await PlayVideo_1(HarvestDay.WaitsForAHighFive, isLoop: true);
        await WaitForPress(E1863_SoundKey.HighFive, HighfiveObject, HightfiveTouchEffect);
        SoundLoader.PlayBgm(E1863_SoundKey.BGM002);
        CompleteStage();
    }
}
