namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>The child paints the pattern. At first a friend says what it is for.</summary>
public sealed class PlavoFaceRecognition_PaintPhase : PlavoFaceRecognition_Phase, IShowsOnCard
{
    private const float PaletteSeconds = 1, PaletteAside = 250, LookSeconds = 0.5f;

    public SkeletonRenderer friend = null!;

    /// <summary>The keys of what the friend says first, and of the task that it still calls while it goes, if that isn't said yet.</summary>
    public string introNarration = "", taskNarration = "";

    private AtEdge Palette => Share.paintController.paintPalette.Node.Get<AtEdge>()!;

    /// <summary>The card shows the mirror.</summary>
    bool IShowsOnCard.IsWorthShowing => false;

    public override IEnumerable<Move> NextMoves() => Share.paintController.PaintManager.IsBlank ? [] : [new Move.Confirm()];

    public override void OnConfirmButtonClick() => GoTo(PlavoFaceRecognition_Stage.EPhase.Recognition);

    protected override void OnFirstEnter(object? data)
    {
        Share.paintController.ExplainEraser();
        Introduce().Forget();
    }

    protected override void OnNotFirstEnter(object? data) => Open();

    protected override void OnExit()
    {
        Share.paintController.Interact.CanInteract = false;
        base.OnExit();
    }

    /// <summary>The crayons make room for the friend.</summary>
    protected override void OnCreate() => Palette.Distance = new(PaletteAside, 0);

    private async Task Introduce()
    {
        Share.paintController.Interact.CanInteract = false;
        var palette = Palette;
        await Pause(LookSeconds);
        friend.State.Set(0, "talk", loop: true);
        await Say(introNarration);
        if (taskNarration.Length > 0)
            SoundLoader.PlayFromKey(taskNarration);
        friend.Node.ExFadeActive(false, 0.4f);
        Tween.Between(PaletteAside, 0, PaletteSeconds, x => palette.Distance = new(x, 0)).On(palette.Node);
        await Pause(PaletteSeconds);
        Open();
    }

    private void Open()
    {
        friend.Node.IsSwitchedOn = false;
        Share.paintController.Interact.CanInteract = true;
        Stage.OpenTurn(taskNarration.Length > 0 ? taskNarration : introNarration);
    }
}
