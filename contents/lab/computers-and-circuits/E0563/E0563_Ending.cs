namespace Tovana.Contents.Exp.E0563;

/// <summary>The photo is on Zerodavi's computer. She asks how the child liked it, and says goodbye.</summary>
public sealed class E0563_Ending : PhotoEndStage
{
    public FennikLastTalk lastTalk = null!;

    protected override Func<Storyboard> FirstFilm => AppStory.OpensThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, AppStory.Photo, E0563_SoundKey.BGM001);
        await PlayVideo_1(AppStory.Celebrates, isLoop: true, isPlayBgm: true);
        await AskHowItWas(E0563_SoundKey.HowWasIt);
        await SayGoodbye(lastTalk, E0563_SoundKey.Goodbye);
        CompleteStage();
    }
}
