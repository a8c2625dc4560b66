namespace Tovana.Contents.Exp.E0963;

/// <summary>The farm shines in the night. The farmer admires the child's photo, and Dodu asks how it was.</summary>
public sealed class E0963_Stage20 : PhotoEndStage
{
    protected override Func<Storyboard> FirstFilm => LightStory.ShowsThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, LightStory.Photo, E0963_SoundKey.BGM002);
        await PlayVideo_1(LightStory.Wonders, isLoop: true, isPlayBgm: true);
        await AskHowItWas(E0963_SoundKey.HowWasIt, seconds: 32);
        CompleteStage();
    }
}
