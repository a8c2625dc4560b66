namespace Tovana.Contents.Exp.E0863.Scripts;

/// <summary>The curtain falls, and everybody sees who has made the lights.</summary>
public sealed class E0863_Farewell : PhotoEndStage
{
    public FennikLastTalk lastTalk = null!;

    protected override Func<Storyboard> FirstFilm => ShowNight.TheCurtainFalls;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, ShowNight.Photo, E0863_SoundKey.BGM009);
        await SayGoodbye(lastTalk, E0863_SoundKey.kr_E0863_bippi_02);
        CompleteStage();
    }
}
