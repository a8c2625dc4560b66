namespace Tovana.Contents.Exp.E0861.Scripts;

/// <summary>The concert begins. Each of the musicians wants a high five, and Vezez says goodbye.</summary>
public sealed class E0861_Ending : FennikExpStage
{
    /// <summary>They come one after the other.</summary>
    public IReadOnlyList<FilmButton> HighfiveObject = [];
    public ParticleSystem HightfiveTouchEffect = null!;
    public FennikLastTalk lastTalk = null!;

    protected override Func<Storyboard> FirstFilm => ConcertNight.Plays;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(FirstFilm);
        await PlayVideo_1(ConcertNight.WaitsForHighFives, isLoop: true);
        SoundLoader.PlayFromKey(E0861_SoundKey.HighFives);
        foreach (var hand in HighfiveObject)
        {
            await hand.Press(Visit);
            HightfiveTouchEffect.Node.Position = hand.Node.Position;
            HightfiveTouchEffect.PlayOnce();
            await Pause(0.4f);
        }
        await SayGoodbye(lastTalk, E0861_SoundKey.Goodbye);
        CompleteStage();
    }
}
