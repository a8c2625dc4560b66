namespace Tovana.Contents.Exp.E1863.Scripts;

/// <summary>The photo is hung up, and all who have helped wave goodbye.</summary>
public sealed class E1863_Farewell : PhotoEndStage
{
    private const float BackSeconds = 0.6f;

    /// <summary>Where the photo hangs on the barn when one sees the whole yard.</summary>
    private static readonly Vector3 s_onBarn = new(-612, 100, 0);

    public FennikLastTalk lastTalk = null!;

    public E1863_Farewell() => hasStar = false;

    protected override Func<Storyboard> FirstFilm => HarvestDay.HangsUpThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, HarvestDay.Photo, E1863_SoundKey.BGM002);
        foreach (var photo in Node.FindAll<FilmPhoto>())
        {
            photo.Node.MoveLocalTo(s_onBarn, BackSeconds).Ease(Ease.InOutSine);
            photo.Node.ScaleTo(1 / HarvestDay.Nearness, BackSeconds).Ease(Ease.InOutSine);
        }
        await PlayVideo_1(HarvestDay.Waves, isLoop: true, isPlayBgm: true);
        await SayGoodbye(lastTalk, E1863_SoundKey.Goodbye);
        CompleteStage();
    }
}
