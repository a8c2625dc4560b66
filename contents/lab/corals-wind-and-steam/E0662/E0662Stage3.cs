namespace Tovana.Contents.Exp.E0662;

/// <summary>The broken corals grow again. The music of the game goes on until one listens to them.</summary>
public sealed class E0662Stage3 : FennikExpStage
{
    public E0662Stage3() => hasStar = false;

    protected override Func<Storyboard> FirstFilm => BrokenReef.CoralsGrow;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm, isPlayBgm: true, events: [new(BrokenReef.Listen, static () => SoundLoader.StopBGM())]);
        SoundLoader.PlayBgm(E0662_SoundKey.BGM007);
        CompleteStage();
    }
}
