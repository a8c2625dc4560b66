namespace Tovana.Contents.Exp.E1561;

/// <summary>A dry frog calls for help, and asks what would help him.</summary>
public sealed class E1561Stage2 : FennikExpStage
{
    public IncomingCall calling = null!;

    /// <summary>What dry frogs need.</summary>
    public FilmChoice choice = null!;

    protected override Func<Storyboard> FirstFilm => DryFrogs.WaterIsGone;

    protected override async Task Run()
    {
        await PlayVideo_1(DryFrogs.WaterIsGone);
        await ChangeScene(() => expShare.EndVideo(0));
        await calling.Take(E1561_SoundKey.Bimo13, Visit);
        await PlayCall(DryFrogs.CallForHelp);
        expShare.SetNextStageProgress();
        await Choose(DryFrogs.Wait, choice, E1561_SoundKey.Question, E1561_SoundKey.NotATowel, music: E1561_SoundKey.BGM001);
        await PlayVideo_1(DryFrogs.WantWater);
        CompleteStage();
    }
}
