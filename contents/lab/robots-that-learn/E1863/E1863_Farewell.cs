namespace Tovana.Contents.Exp.E1863.Scripts;

/// <summary>The photo is hung up, and all who have helped wave goodbye.</summary>
public sealed class E1863_Farewell : PhotoEndStage
{
    public FennikLastTalk lastTalk = null!;

    protected override Func<Storyboard> FirstFilm => HarvestDay.HangsUpThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, HarvestDay.Photo, E1863_SoundKey.BGM002);
        await PlayVideo_1(HarvestDay.Waves, isLoop: true, isPlayBgm: true);
        await SayGoodbye(lastTalk, E1863_SoundKey.Goodbye);
        CompleteStage();
    }
}
