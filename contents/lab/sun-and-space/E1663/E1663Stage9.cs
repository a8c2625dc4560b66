namespace Tovana.Contents.Exp.E1663;

/// <summary>The astronaut looks at the photo, Bimo wants a high five, and the child says how it was.</summary>
public sealed class E1663Stage9 : PhotoEndStage
{
    protected override Func<Storyboard> FirstFilm => CollectStory.LooksAtThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(CollectStory.LooksAtThePhoto, CollectStory.Photo, E1663_SoundKey.BGM009);
        await GiveFive(CollectStory.WaitsForAHighFive, E1663_SoundKey.HighFive);
        await AskHowItWas(E1663_SoundKey.HowWasIt);
        await PlayVideo_1(CollectStory.SaysGoodbye);
        CompleteStage();
    }
}
