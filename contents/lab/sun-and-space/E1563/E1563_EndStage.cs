namespace Tovana.Contents.Exp.E1563;

/// <summary>It rains at last. The frogs look at the photo, want a high five, and ask how it was.</summary>
public sealed class E1563_EndStage : PhotoEndStage
{
    protected override Func<Storyboard> FirstFilm => CleverShadeStory.LookAtThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(CleverShadeStory.LookAtThePhoto, CleverShadeStory.Photo, E1563_SoundKey.BGM003);
        await GiveFive(CleverShadeStory.WaitForAHighFive, E1563_SoundKey.HighFive);
        await AskHowItWas(E1563_SoundKey.HowWasIt);
        await PlayVideo_1(CleverShadeStory.SayGoodbye);
        CompleteStage();
    }
}
