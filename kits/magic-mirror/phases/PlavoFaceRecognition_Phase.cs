using Tovana.Modules.Common.Plavo.Phase;
using EPhase = Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition.PlavoFaceRecognition_Stage.EPhase;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>A part of the stage with the mirror. The gate is closed until it opens the child's turn.</summary>
public abstract class PlavoFaceRecognition_Phase : PlavoPhase
{
    protected PlavoFaceRecognition_Stage Stage => (PlavoFaceRecognition_Stage)phaseChanger;

    protected PlavoCodingPaint_ShareData Share => Stage.Share;

    /// <summary>The child presses the tick.</summary>
    public virtual void OnConfirmButtonClick() { }

    protected override void OnExit()
    {
        Stage.Interact!.CanInteract = false;
        SoundLoader.StopNarration();
        base.OnExit();
    }

    protected void GoTo(EPhase phase) => phaseChanger.ChangePhase((int)phase);
}
