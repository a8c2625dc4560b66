namespace Tovana.Contents.Exp.E1463;

/// <summary>The rovers look at the photo of their pilot. At home Dozo wants a high five, and asks how it was.</summary>
public sealed class E1463_Stage5 : PhotoEndStage
{
    protected override Func<Storyboard> FirstFilm => MarsStory.LooksAtThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, MarsStory.Photo, E1463_SoundKey.BGM002);
        await GiveFive(MarsStory.WaitsForAHighFive, E1463_SoundKey.HighFive, goesOnAtOnce: true);
        await PlayVideo_1(MarsStory.LooksUp, isPlayBgm: true);
        await PlayVideo_1(MarsStory.Listens, isLoop: true, isPlayBgm: true);
        await AskHowItWas(E1463_SoundKey.HowWasIt);
        await SayGoodbye(MarsStory.SaysGoodNight);
        CompleteStage();
    }
}
