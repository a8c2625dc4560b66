namespace Tovana.Contents.Exp.E1662;

/// <summary>Something has flown past the station. The child guesses what it was, and sees it.</summary>
public sealed class E1662Stage2 : FennikExpStage
{
    private static readonly Func<Storyboard>[] s_answers = [JunkStory.IsNoBird, JunkStory.IsNoStar, JunkStory.IsOldRocket];

    public FilmChoice select = null!;

    protected override Func<Storyboard> FirstFilm => JunkStory.SomethingFliesBy;

    protected override async Task Run()
    {
        await PlayVideo_1(JunkStory.SomethingFliesBy);
        var guess = await Choose(JunkStory.Wonders, select, E1662_SoundKey.WhatWasIt);
        await PlayVideo_1(s_answers[guess]);
        expShare.SetNextStageProgress();
        await PlayVideo_1(JunkStory.ThereIsMore);
        CompleteStage();
    }
}
