namespace Tovana.Contents.Exp.E0662;

/// <summary>The broken corals grow again. The music of the game goes on until one listens to them.</summary>
public sealed class E0662Stage3 : FennikExpStage
{
    private const float BeforeLight = 2, LightSeconds = 5;

    /// <summary>What the corals get here.</summary>
    public ParticleSystem light = null!;

    protected override Func<Storyboard> FirstFilm => BrokenReef.CoralsGrow;

    protected override async Task Run()
    {
        Shine().Forget();
        await PlayVideo_1(FirstFilm, isPlayBgm: true, events: [new(BrokenReef.Listen, static () => SoundLoader.StopBGM())]);
        SoundLoader.PlayBgm(E0662_SoundKey.BGM007);
        CompleteStage();
    }

    private async Task Shine()
    {
        await Pause(BeforeLight);
        light.PlayOnce(seconds: LightSeconds);
    }
}
