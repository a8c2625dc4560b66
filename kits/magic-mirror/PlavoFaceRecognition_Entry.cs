/*
 * Decides when a face recognition stage offers confirmation and shows the draw button. Painting
 * and item changes record their phase as confirmable, and every phase change consults that record.
 */
using EPhase = Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition.PlavoFaceRecognition_Stage.EPhase;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>The tick is there as soon as something is painted, and then as soon as the face wears something; from then on it stays.</summary>
public class PlavoFaceRecognition_Entry : PlavoCodingPaint_Entry
{
    /// <summary>
    /// Nothing is removed from here, so a phase entered again offers confirmation without a new
    /// action.
    /// </summary>
    private readonly HashSet<EPhase> _canConfirm = [];

    protected override void SetupButtonEventOnStageStart(ISharedStageData stageData)
    {
        if (stageData is not PlavoFaceRecognition_Stage stage)
        {
            HideDrawButton();
            base.SetupButtonEventOnStageStart(stageData);
            return;
        }
        // One stroke is enough, so Take(1) ends the subscription after the first true.
        codingPaintShareData.paintController.PaintManager.IsPainting.Where(static isPainting => isPainting).Take(1).Subscribe(_ => Allow(EPhase.Paint)).AddTo(stage);
        // Later changes add the same phase again, which the set ignores; First throws if the stage
        // lacks this phase.
        stage.phases.OfType<PlavoFaceRecognition_RecognitionPhase>().First().arItemController.PartItemChanged += () => Allow(EPhase.Recognition);
        stage.Phase.Subscribe(phase =>
        {
            OfferConfirm(_canConfirm.Contains((EPhase)phase));
            if (phase == (int)EPhase.Recognition)
                ShowDrawButton();
            else
                HideDrawButton();
        }).AddTo(stage);
    }

    private void Allow(EPhase phase)
    {
        _canConfirm.Add(phase);
        OfferConfirm(true);
    }
}
