namespace Tovana.Contents.Exp.E1263;

/// <summary>The tiger likes the photo, asks how the party was, wants a high five, and the day ends with fireworks.</summary>
public sealed class E1263Stage13 : PhotoEndStage
{
    protected override Func<Storyboard> FirstFilm => TigersBirthday.HasAPhoto;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, TigersBirthday.Photo, E1263_SoundKey.BGM002);
        await PlayVideo_1(TigersBirthday.Waits, isLoop: true, isPlayBgm: true);
        await AskHowItWas(E1263_SoundKey.Feeling);
        await PlayVideo_1(TigersBirthday.IsHappy, isPlayBgm: true);
        await GiveFive(TigersBirthday.Waits, E1263_SoundKey.HighFive);
        await PlayVideo_1(TigersBirthday.EndsWithFireworks);
        CompleteStage();
    }
}
