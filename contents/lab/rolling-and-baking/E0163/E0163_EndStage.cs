namespace Tovana.Contents.Exp.E0163;

/// <summary>Papa bear hangs up the photo, gives the child five, and asks how it was. Then he is tired again.</summary>
public sealed class E0163_EndStage : PhotoEndStage
{
    protected override Func<Storyboard> FirstFilm => RockStory.HangsUpThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, RockStory.Photo, E0163_SoundKey.BGM001);
        await GiveFive(RockStory.WaitsForAHighFive, E0163_SoundKey.HighFive, goesOnAtOnce: true);
        await AskHowItWas(E0163_SoundKey.HowWasIt);
        await SayGoodbye(RockStory.FallsAsleepAgain);
        CompleteStage();
    }
}
