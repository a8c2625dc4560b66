using EPhase = Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint.PlavoCodingPaint_CodingStage.EPhase;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>Offers the way on as soon as a phase says that the child may go on; from then on it stays open.</summary>
public class PlavoCodingPaint_Entry : PlavoCodingPrograming_Entry
{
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
        foreach (var phase in stage.phaseObjectDict.Values)
            phase.CanConfirm.Where(static can => can).Subscribe(_ => OfferConfirm(true)).AddTo(stage);
        stage.Phase.Subscribe(phase => ShowButtonsFor(phase, stage.phaseObjectDict.GetValueOrDefault(phase))).AddTo(stage);
    }

    /// <summary>In the same corner stands either the way on or the way out.</summary>
    protected void OfferConfirm(bool isOffered)
    {
        HideButton(isOffered ? CommonUIButtonType.CloseButton : CommonUIButtonType.ConfirmButton, true);
        ShowButton(isOffered ? CommonUIButtonType.ConfirmButton : CommonUIButtonType.CloseButton);
    }

    protected void ShowDrawButton() => codingPaintShareData.drawButton.Node.IsSwitchedOn = true;

    protected void HideDrawButton() => codingPaintShareData.drawButton.Node.IsSwitchedOn = false;

    private void ShowButtonsFor(EPhase phase, PlavoCodingPaint_Phase? part)
    {
        OfferConfirm(part?.CanConfirm.CurrentValue == true);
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
