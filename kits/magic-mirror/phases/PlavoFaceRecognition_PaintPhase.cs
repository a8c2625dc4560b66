namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>The child paints the pattern. At first a friend says what it is for.</summary>
public sealed class PlavoFaceRecognition_PaintPhase : PlavoFaceRecognition_Phase, IShowsOnCard
{
    public SkeletonRenderer friend = null!;
    public string introNarration = "";

    /// <summary>The card shows the mirror.</summary>
    bool IShowsOnCard.IsWorthShowing => false;

    public override IEnumerable<Move> NextMoves() => Share.paintController.PaintManager.IsPainted ? [new Move.Confirm()] : [];

    public override void OnConfirmButtonClick()
    {
        if (Share.paintController.PaintManager.IsPainted)
            GoTo(PlavoFaceRecognition_Stage.EPhase.Recognition);
    }

    protected override void OnFirstEnter(object? data) => Introduce().Forget();

    protected override void OnNotFirstEnter(object? data) => Open();

    protected override void OnExit()
    {
        Share.paintController.Interact.CanInteract = false;
        base.OnExit();
    }

    private async Task Introduce()
    {
        Share.paintController.Interact.CanInteract = false;
        friend.State.Set(0, "talk", loop: true);
        await Say(introNarration);
        await friend.Node.ExFadeActive(false, 0.4f).Finished(Visit);
        Open();
    }

    private void Open()
    {
        friend.Node.IsSwitchedOn = false;
        Share.paintController.Interact.CanInteract = true;
        Stage.OpenTurn(introNarration);
    }
}
