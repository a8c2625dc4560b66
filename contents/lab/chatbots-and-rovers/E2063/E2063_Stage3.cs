namespace Tovana.Contents.Exp.E2063;

/// <summary>The photo hangs in the café. Bimo asks how it was, and wants a high five.</summary>
public sealed class E2063_Stage3 : PhotoEndStage
{
    protected override Func<Storyboard> FirstFilm => ReportStory.HangsUpThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, ReportStory.Photo, E2063_SoundKey.BGM002);
        await PlayVideo_1(ReportStory.Waits, isLoop: true, isPlayBgm: true);
        await AskHowItWas(E2063_SoundKey.HowWasIt);
        await PlayVideo_1(ReportStory.IsGlad, isPlayBgm: true);
        await GiveFive(ReportStory.Waits, E2063_SoundKey.HighFive, goesOnAtOnce: true);
        await SayGoodbye(ReportStory.HasCakeForAll);
        CompleteStage();
    }
}
