namespace Tovana.Contents.Exp.E0763;

/// <summary>Milo is safe. He looks at the photo, and asks how the child feels. Bimo wants a high five.</summary>
public sealed class E0763_Stage_4 : FennikExpStage
{
    public FilmPhoto resultPhoto = null!;
    public PlavoExpEmoticonSelection smileButton = null!;
    public FilmButton hifiveButton = null!;
    public ParticleSystem hifiveEffect = null!;

    protected override async Task Run()
    {
        await PlayVideo_1(ParcelStory.LooksAtThePhoto, events: [new(ParcelStory.Photo, resultPhoto.Show)]);
        await smileButton.Ask(E0763_SoundKey.HowWasIt, Visit);
        resultPhoto.Hide();
        await PlayVideo_1(ParcelStory.IsGlad);
        SoundLoader.PlayBgm(E0763_SoundKey.BGM002);
        await PlayVideo_1(ParcelStory.HoldsUpAHand, isLoop: true, isPlayBgm: true);
        await WaitForPress(E0763_SoundKey.HighFive, hifiveButton, hifiveEffect, 0.8f);
        await SayGoodbye(ParcelStory.SaysGoodbye);
        CompleteStage();
    }
}
