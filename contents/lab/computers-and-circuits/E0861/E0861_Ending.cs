namespace Tovana.Contents.Exp.E0861.Scripts;

/// <summary>The concert begins. Each of the musicians wants a high five, and Vezez says goodbye.</summary>
public sealed class E0861_Ending : FennikExpStage
{
    private const float EffectSeconds = 0.4f;

    /// <summary>All are there at once, and the child takes them in any order.</summary>
    public IReadOnlyList<FilmButton> HighfiveObject = [];
    public ParticleSystem HightfiveTouchEffect = null!;
    public FennikLastTalk lastTalk = null!;

    protected override Func<Storyboard> FirstFilm => ConcertNight.Plays;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(FirstFilm);
        await PlayVideo_1(ConcertNight.WaitsForHighFives, isLoop: true);
        foreach (var hand in HighfiveObject)
            hand.Come();
        SoundLoader.PlayFromKey(E0861_SoundKey.HighFives);
        await Tell([.. HighfiveObject.Select(static hand => hand.Node)], GiveFive, E0861_SoundKey.HighFives);
        await SayGoodbye(lastTalk, E0861_SoundKey.Goodbye);
        CompleteStage();
    }

    private Task GiveFive(Node hand)
    {
        hand.Get<FilmButton>()!.Go();
        HightfiveTouchEffect.PlayOnce(hand.Position);
        return Pause(EffectSeconds);
    }
}
