namespace Tovana.Contents.Exp.E0762;

/// <summary>The friends have an idea, and need the child for it: that is worth a high five.</summary>
public sealed class E0762_Stage_1 : FennikExpStage, IShowsOnCard
{
    public FilmButton touchEvent = null!;
    public ParticleSystem touchEffect = null!;

    Node? IShowsOnCard.OnCard => null;

    /// <summary>The card shows the drone.</summary>
    bool IShowsOnCard.IsWorthShowing => false;

    protected override Func<Storyboard> FirstFilm => DroneStory.NeedsWings;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        await WaitForPress(E0762_SoundKey.HighFive, touchEvent, touchEffect, goesOnAtOnce: true);
        await PlayVideo_1(DroneStory.FetchesTheParts);
        CompleteStage();
    }
}
