using Tovana.Modules.Common.Plavo.Phase;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>
/// The child paints a pattern, dresses up its face in a mirror with things that wear the pattern, and takes a photo. From the mirror it can
/// go back and paint anew, and from the photo back to the mirror.
/// </summary>
public sealed class PlavoFaceRecognition_Stage : PlavoPhaseChanger
{
    public PlavoFaceRecognition_Stage() => noReactionGuideInterval = Hesitation.Long;

    /// <summary>In the order of <see cref="PlavoPhaseChanger.phases"/>.</summary>
    public enum EPhase
    {
        Paint,
        Recognition,
        Capture,
    }

    public PlavoCodingPaint_ShareData Share => (PlavoCodingPaint_ShareData)shareData!;

    /// <summary>Whatever one paints or wears is right.</summary>
    protected override bool IsAllRight => true;

    private PlavoFaceRecognition_Phase? Current => CurrentPhaseObject as PlavoFaceRecognition_Phase;

    /// <summary>One sees where one paints as soon as the cover opens.</summary>
    public override void ActivateStage()
    {
        base.ActivateStage();
        phases[(int)EPhase.Paint].Node.IsSwitchedOn = true;
    }

    protected override Task Run()
    {
        Share.ConfirmClicked += OnConfirm;
        Share.drawButton.ClickPredicate += (_, _) => Interact is { CanInteractAndNotInteracting: true };
        Share.drawButton.OnClick += (_, _) =>
        {
            Interact!.ClickInteraction();
            SoundLoader.PlayFromKey(MagicMirror_SoundKey.mn607_13_touch);
            ChangePhase((int)EPhase.Paint);
        };
        ChangePhase((int)EPhase.Paint);
        return Task.CompletedTask;
    }

    /// <summary>Whoever could go on is reminded of the tick.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (Current is PlavoFaceRecognition_RecognitionPhase { help.IsOpen: false } mirror && mirror.NextMoves().First() is Move.Tap)
        {
            await RepeatTask(token);
            await mirror.ShowHow(token);
            return;
        }
        // Whoever is seen well needn't hear again where to look.
        if (Current is PlavoFaceRecognition_RecognitionPhase { help.IsOpen: true, mirror.Face: not null })
        {
            await ShowNextMove(token);
            return;
        }
        if (Current?.NextMoves().FirstOrDefault() is not Move.Confirm)
        {
            await base.OnNoReactionGuideStart(token);
            return;
        }
        await Remind(MagicMirror_SoundKey.Finished, token);
        await PlavoCheckGuide.Remind(Node, token);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (shareData is not null)
            Share.ConfirmClicked -= OnConfirm;
    }

    private void OnConfirm()
    {
        if (Interact is { CanInteract: true } && !IsCompleted)
            Current?.OnConfirmButtonClick();
    }
}
