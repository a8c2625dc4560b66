namespace Tovana.Contents.Exp.E1063;

/// <summary>The friends admire the photo, give the child five, and ask how it was. Bimo says goodbye, and what a child can do at home.</summary>
public sealed class E1063_Ending : PhotoEndStage
{
    public FennikLastTalk ending = null!;

    protected override Func<Storyboard> FirstFilm => SortingStory.ShowsThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, SortingStory.Photo, E1063_SoundKey.BGM001);
        await GiveFive(SortingStory.WaitsForAHighFive, E1063_SoundKey.HighFive);
        await AskHowItWas(E1063_SoundKey.HowWasIt);
        await PlayVideo_1(SortingStory.Waves, isLoop: true, isPlayBgm: true);
        await SayGoodbye(ending, E1063_SoundKey.Goodbye);
        CompleteStage();
    }
}
