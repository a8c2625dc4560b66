namespace Tovana.Contents.Exp.E0763;

/// <summary>Milo is safe. He looks at the photo, and asks how the child feels. Bimo wants a high five.</summary>
public sealed class E0763_Stage_4 : PhotoEndStage
{
    protected override Func<Storyboard> FirstFilm => ParcelStory.LooksAtThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, ParcelStory.Photo, E0763_SoundKey.BGM002);
        await AskHowItWas(E0763_SoundKey.HowWasIt);
        await PlayVideo_1(ParcelStory.IsGlad, isPlayBgm: true);
        await GiveFive(ParcelStory.HoldsUpAHand, E0763_SoundKey.HighFive);
        await PlayVideo_1(ParcelStory.SaysGoodbye, events: [WhenNearlyOver()]);
        CompleteStage();
    }
}
