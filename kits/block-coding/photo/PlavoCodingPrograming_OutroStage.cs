using Tovana.Modules.Common.Plavo.Lecture.Guide;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

/// <summary>Shows the photo of what the child has made, for as long as it likes to look at it.</summary>
public class PlavoCodingPrograming_OutroStage : StageBase, IKnowsNextMoves
{
    private const float PhotoHeight = 650, BeforeReminder = 5, BetweenReminders = 15;

    public FramedPhoto photo = null!;

    private readonly ObservableValue<bool> _canComplete = new(false);
    private PlavoCheckGuide? _reminder;

    /// <summary>Nobody is hurried here: now and then it is said how to go on, and a hand shows the tick.</summary>
    public PlavoCodingPrograming_OutroStage() => hasStar = useNoReactionGuide = false;

    public ReadOnlyReactiveProperty<bool> CanComplete => _canComplete;

    protected PlavoCodingPrograming_ShareData customShareData => (PlavoCodingPrograming_ShareData)shareData!;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        SetupPhoto();
        customShareData.ConfirmClicked += WhenConfirmed;
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _canComplete.CurrentValue ? [new Move.Confirm()] : [];

    protected virtual void SetupPhoto()
    {
        if (customShareData.captureTexture is { } picture)
            photo.Show(picture, PhotoHeight);
    }

    /// <summary>All is said: from now on the child may end.</summary>
    protected void OfferEnd()
    {
        _canComplete.Value = true;
        OpenTurn();
        _reminder = PlavoCheckGuide.Create(Node, static () => SoundLoader.PlayFromKeyIfNonePlaying(Coding_SoundKey.SeenEnough), firstWaitTime: BeforeReminder, repeatTime: BetweenReminders);
    }

    protected virtual void OnConfirmButtonClick() => CompleteStage();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _canComplete.Dispose();
        if (shareData is not null)
            customShareData.ConfirmClicked -= WhenConfirmed;
    }

    private void WhenConfirmed()
    {
        if (Interact is not { CanInteract: true })
            return;
        customShareData.ConfirmClicked -= WhenConfirmed;
        _reminder?.StopGuide();
        OnConfirmButtonClick();
    }
}
