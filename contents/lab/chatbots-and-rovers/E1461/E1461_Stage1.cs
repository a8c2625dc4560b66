namespace Tovana.Contents.Exp.E1461;

/// <summary>Vezo calls, because she has lost a rover on Mars.</summary>
public sealed class E1461_Stage1 : FennikExpStage, IShowsOnCard
{
    public IncomingCall call = null!;
    public FilmButton hifiveButton = null!;
    public ParticleSystem hifiveEffect = null!;

    Node? IShowsOnCard.OnCard => null;

    /// <summary>The card shows the planets.</summary>
    bool IShowsOnCard.IsWorthShowing => false;

    protected override Func<Storyboard> FirstFilm => RoverStory.StarsAreOut;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        await ChangeScene(() => expShare.EndVideo(0));
        await call.Take(E1461_SoundKey.kr_E1461_bi_07, Visit);
        await ChangeScene(RoverStory.VezoCalls);
        await PlayCall(RoverStory.VezoCalls);
        await PlayVideo_1(RoverStory.WaitsForAHighFive, isLoop: true);
        await WaitForPress(E1461_SoundKey.HighFive, hifiveButton, hifiveEffect, goesOnAtOnce: true);
        await PlayVideo_1(RoverStory.OffToSpace);
        CompleteStage();
    }
}
