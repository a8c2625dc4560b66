using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;
using EPhase = Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint.PlavoCodingPaint_CodingStage.EPhase;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>The way on opens when something is painted, and then when the script has run; from then on it stays open.</summary>
public class PlavoCodingPaint_Entry : PlavoCodingPrograming_Entry
{
    /// <summary>In which phases the child may go on.</summary>
    protected readonly HashSet<EPhase> canConfirmPhases = [];

    protected PlavoCodingPaint_ShareData codingPaintShareData => (PlavoCodingPaint_ShareData)customShareData;

    protected override void InitializeSync()
    {
        base.InitializeSync();
        HideDrawButton();
    }

    protected override void SetupButtonEventOnStageStart(ISharedStageData stageData)
    {
        if (stageData is not PlavoCodingPaint_CodingStage stage)
        {
            base.SetupButtonEventOnStageStart(stageData);
            return;
        }
        codingPaintShareData.paintController.PaintManager.IsPainting.Where(static isPainting => isPainting).Take(1).Subscribe(_ => Allow(EPhase.Paint)).AddTo(stage);
        stage.PlayButtonClicks.Take(1).Subscribe(_ => Allow(EPhase.Coding)).AddTo(stage);
        stage.Phase.Subscribe(ShowButtonsFor).AddTo(stage);
    }

    /// <summary>In the same corner stands either the way on or the way out.</summary>
    protected void OfferConfirm(bool isOffered)
    {
        HideButton(isOffered ? CommonUIButtonType.CloseButton : CommonUIButtonType.ConfirmButton, true);
        ShowButton(isOffered ? CommonUIButtonType.ConfirmButton : CommonUIButtonType.CloseButton);
    }

    protected void ShowDrawButton() => codingPaintShareData.drawButton.Node.IsSwitchedOn = true;

    protected void HideDrawButton() => codingPaintShareData.drawButton.Node.IsSwitchedOn = false;

    private void Allow(EPhase phase)
    {
        canConfirmPhases.Add(phase);
        OfferConfirm(true);
    }

    private void ShowButtonsFor(EPhase phase)
    {
        OfferConfirm(canConfirmPhases.Contains(phase));
        if (phase == EPhase.Coding)
        {
            ShowButton(CommonUIButtonType.RetryButton);
            ButtonDisabled(CommonUIButtonType.RetryButton, false);
            ShowDrawButton();
        }
        else
        {
            HideButton(CommonUIButtonType.RetryButton, false);
            HideDrawButton();
        }
    }
}
