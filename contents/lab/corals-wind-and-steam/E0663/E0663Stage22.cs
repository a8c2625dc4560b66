namespace Tovana.Contents.Exp.E0663;

/// <summary>The fish has moved in. Bimo shows the photo, wants a high five, and asks how it was.</summary>
public sealed class E0663Stage22 : PhotoEndStage
{
    protected override Func<Storyboard> FirstFilm => FishMovesIn.ShowsThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, FishMovesIn.Photo, E0663_SoundKey.BGM002);
        await GiveFive(FishMovesIn.WaitsForAHighFive, E0663_SoundKey.HighFive);
        await PlayVideo_1(FishMovesIn.IsHappy, isPlayBgm: true);
        await AskHowItWas(E0663_SoundKey.Feeling);
        await PlayVideo_1(FishMovesIn.SaysGoodNight);
        CompleteStage();
    }
}
