using Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;
using Tovana.Modules.Common.Plavo.Phase;
using EPhase = Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition.PlavoFaceRecognition_Stage.EPhase;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>A part of the stage with the mirror. The gate is closed until it opens the child's turn.</summary>
public abstract class PlavoFaceRecognition_Phase : PlavoPhase
{
    private CancellationTokenSource? _visit;

    protected PlavoFaceRecognition_Stage Stage => (PlavoFaceRecognition_Stage)phaseChanger;

    protected PlavoCodingPaint_ShareData Share => Stage.Share;

    /// <summary>Ends when the phase is left.</summary>
    protected CancellationToken Visit => (_visit ??= CancellationTokenSource.CreateLinkedTokenSource(Lifetime.Token)).Token;

    /// <summary>What would be right now.</summary>
    public abstract IEnumerable<Move> NextMoves();

    /// <summary>The child presses the tick.</summary>
    public virtual void OnConfirmButtonClick() { }

    protected override void OnExit()
    {
        Stage.Interact!.CanInteract = false;
        _visit?.Cancel();
        _visit = null;
        SoundLoader.StopNarration();
        base.OnExit();
    }

    protected void GoTo(EPhase phase) => phaseChanger.ChangePhase((int)phase);

    protected Task Say(string line) => Wait.Seconds(SoundLoader.PlayFromKey(line), Visit);
}
