/*
 * Plays the end of the visit in a fixed order. The waiting film loops until the high five button
 * is pressed, then come the storm and the goodbye, and only after them is the stage completed.
 */
namespace Tovana.Contents.Exp.E0661;

/// <summary>Bimo gives the child a high five, and the sea gets rough.</summary>
public sealed class E0661Stage15 : FennikExpStage
{
    public FilmButton highFive = null!;
    public ParticleSystem highFiveEffect = null!;
    public FennikLastTalk lastTalk = null!;

    protected override Func<Storyboard> FirstFilm => StormComes.WaitsForAHighFive;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(FirstFilm, isLoop: true);
        await WaitForPress(E0661_SoundKey.HighFive, highFive, highFiveEffect);
        await PlayVideo_1(StormComes.GetsDark);
        await SayGoodbye(lastTalk, E0661_SoundKey.Narration9);
        CompleteStage();
    }
}
