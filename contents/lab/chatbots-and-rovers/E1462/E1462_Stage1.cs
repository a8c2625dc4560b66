namespace Tovana.Contents.Exp.E1462;

/// <summary>Vezo drops eggs, and the child may make noise as it likes: an alarm, clapping, a hen.</summary>
public sealed class E1462_Stage1 : FennikExpStage, IShowsOnCard
{
    private const float Hidden = -900, UpSeconds = 1, DownSeconds = 0.5f;

    /// <summary>Holds the three toys.</summary>
    public Node buttonRoot = null!;

    Node? IShowsOnCard.OnCard => null;

    /// <summary>The card shows the rover.</summary>
    bool IShowsOnCard.IsWorthShowing => false;

    protected override void OnCreate() => buttonRoot.LocalPosition = new(0, Hidden, 0);

    protected override Func<Storyboard> FirstFilm => SoftLanding.DropsEggs;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm, events:
        [
            new(SoftLanding.MakeNoise, () => buttonRoot.MoveLocalYTo(0, UpSeconds).Ease(Ease.OutBack)),
            new(SoftLanding.BeQuiet, () => buttonRoot.MoveLocalYTo(Hidden, DownSeconds).Ease(Ease.InSine)),
        ]);
        CompleteStage();
    }
}
