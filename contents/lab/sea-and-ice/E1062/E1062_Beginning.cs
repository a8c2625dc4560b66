namespace Tovana.Contents.Exp.E1062;

/// <summary>Dodu has a plan, and needs the child for it: that is worth a high five.</summary>
public sealed class E1062_Beginning : FennikExpStage, IShowsOnCard
{
    private const float EffectSeconds = 1.5f, PopSeconds = 0.6f;

    public FilmButton hightFive = null!;
    public ParticleSystem hightFiveEffect = null!;

    /// <summary>Dodu's drawing of the ship.</summary>
    public Node plan = null!;

    Node IShowsOnCard.OnCard => plan;

    bool IShowsOnCard.IsWorthShowing => plan.IsSwitchedOn;

    protected override Func<Storyboard> FirstFilm => WhaleStory.HasAPlan;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        SoundLoader.PlaySfxFromKey(E1062_SoundKey.c0162_02_maptile_02);
        plan.IsSwitchedOn = true;
        plan.PopUp(PopSeconds);
        await WaitForPress(E1062_SoundKey.HighFive, hightFive, hightFiveEffect, EffectSeconds, goesOnAtOnce: true);
        CompleteStage();
    }
}
