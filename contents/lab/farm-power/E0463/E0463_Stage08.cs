namespace Tovana.Contents.Exp.E0463;

/// <summary>The farmer shows the photo, and Dozo asks how it was, and wants a high five. Then all go to sleep.</summary>
public sealed class E0463_Stage08 : PhotoEndStage
{
    protected override Func<Storyboard> FirstFilm => RobotShepherd.ShowsThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, RobotShepherd.Photo, E0463_SoundKey.BGM001);
        await PlayVideo_1(RobotShepherd.WaitsForAHighFive, isLoop: true, isPlayBgm: true);
        await AskHowItWas(E0463_SoundKey.HowWasIt);
        await GiveFive(RobotShepherd.WaitsForAHighFive, E0463_SoundKey.HighFive);
        await PlayVideo_1(RobotShepherd.SaysGoodNight);
        CompleteStage();
    }
}
