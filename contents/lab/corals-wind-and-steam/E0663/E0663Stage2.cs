namespace Tovana.Contents.Exp.E0663;

/// <summary>The child decides how the little fish gets a home: whoever waits for the corals learns how slowly they grow.</summary>
public sealed class E0663Stage2 : FennikExpStage
{
    public FilmChoice choice = null!;

    protected override Func<Storyboard> FirstFilm => FishNeedsAHome.IsTired;

    /// <summary>Either may be tried, so whoever waits sees each time what to do.</summary>
    protected override bool IsAllRight => true;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        await Choose(FishNeedsAHome.Wonders, choice, E0663_SoundKey.Narration14, E0663_SoundKey.Narration15);
        await PlayVideo_1(FishNeedsAHome.HasAPrinter);
        SoundLoader.PlayBgm(E0663_SoundKey.BGM001);
        CompleteStage();
    }
}
