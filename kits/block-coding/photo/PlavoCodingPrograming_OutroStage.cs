namespace Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

/// <summary>Shows the photo of what the child has made, for as long as it likes to look at it.</summary>
public class PlavoCodingPrograming_OutroStage : StageBase, IKnowsNextMoves
{
    private const float PhotoHeight = 650;

    public FramedPhoto photo = null!;

    /// <summary>Set by the lecture when the child may end.</summary>
    protected readonly ObservableValue<bool> canComplete = new(false);

    public PlavoCodingPrograming_OutroStage() => hasStar = false;

    public ReadOnlyReactiveProperty<bool> CanComplete => canComplete;

    protected PlavoCodingPrograming_ShareData customShareData => (PlavoCodingPrograming_ShareData)shareData!;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        SetupPhoto();
        customShareData.ConfirmClicked += WhenConfirmed;
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => canComplete.CurrentValue ? [new Move.Confirm()] : [];

    protected virtual void SetupPhoto()
    {
        if (customShareData.captureTexture is { } picture)
            photo.Show(picture, PhotoHeight);
    }

    protected virtual void OnConfirmButtonClick() => CompleteStage();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        canComplete.Dispose();
        if (shareData is not null)
            customShareData.ConfirmClicked -= WhenConfirmed;
    }

    private void WhenConfirmed()
    {
        if (Interact is not { CanInteract: true })
            return;
        customShareData.ConfirmClicked -= WhenConfirmed;
        OnConfirmButtonClick();
    }
}
