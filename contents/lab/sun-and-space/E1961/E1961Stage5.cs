namespace Tovana.Contents.Exp.E1961;

/// <summary>A place is found, and the crew calls: up there is nothing of what they need. The child promises to help with a high five.</summary>
public sealed class E1961Stage5 : FennikExpStage
{
    public IncomingCall call = null!;
    public FilmButton hand = null!;
    public ParticleSystem joy = null!;

    protected override Func<Storyboard> FirstFilm => MoonStory.HasFoundAPlace;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        await ChangeScene(() => expShare.EndVideo(0));
        await call.Take(E1961_SoundKey.Bimo12, Visit);
        expShare.SetNextStageProgress();
        await PlayCall(MoonStory.CrewCalls);
        await PlayVideo_1(MoonStory.WaitsForAHighFive, isLoop: true);
        await WaitForPress(E1961_SoundKey.HighFive, hand, joy);
        await PlayVideo_1(MoonStory.BoxIsEmpty);
        CompleteStage();
    }
}
