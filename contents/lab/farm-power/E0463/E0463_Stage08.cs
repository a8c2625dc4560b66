namespace Tovana.Contents.Exp.E0463;

/// <summary>The farmer shows the photo, and Dozo wants a high five and asks how it was. Then all go to sleep.</summary>
public sealed class E0463_Stage08 : PhotoEndStage
{
    protected override Func<Storyboard> FirstFilm => RobotShepherd.ShowsThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, RobotShepherd.Photo, E0463_SoundKey.BGM001);
        await GiveFive(RobotShepherd.WaitsForAHighFive, E0463_SoundKey.HighFive);
        await AskHowItWas(E0463_SoundKey.HowWasIt);
        await SayGoodbye(RobotShepherd.SaysGoodNight);
        CompleteStage();
    }
}
