namespace Tovana.Contents.Exp.E1362;

/// <summary>A film tells what keeps the earth warm. The child goes on when it likes.</summary>
public sealed class E1362_OzoneStage : FennikExpStage
{
    public FilmButton next = null!;

    protected override Func<Storyboard> FirstFilm => WarmAir.BlanketAroundTheEarth;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E1362_SoundKey.BGM004);
        await PlayVideo_1(FirstFilm, isPlayBgm: true);
        await next.Press(E1362_SoundKey.GoOn, Visit);
        SoundLoader.StopBGM();
        CompleteStage();
    }
}
