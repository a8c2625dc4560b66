namespace Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

/// <summary>
/// The entry of a lecture in which the child programs something of its own. Once it has seen its script run, it may end whenever it likes;
/// a photo of the result goes into the record of its works.
/// </summary>
public class PlavoCodingPrograming_Entry : TickEntry
{
    protected PlavoCodingPrograming_ShareData customShareData => (PlavoCodingPrograming_ShareData)shareData;

    protected override void SettingStageStateView() { }

    protected override void OnConfirmButtonClick(SceneDataInfo currentSceneDataInfo)
    {
        base.OnConfirmButtonClick(currentSceneDataInfo);
        customShareData.Confirm();
    }

    protected override void OnRetryButtonClick(SceneDataInfo currentSceneDataInfo) => customShareData.Retry();

    protected override void OnStageStart(ISharedStageData stageData)
    {
        base.OnStageStart(stageData);
        SetupButtonEventOnStageStart(stageData);
        if (stageData is PlavoCodingPrograming_Stage coding)
            coding.Ends.Subscribe(_ =>
            {
                HideButton(CommonUIButtonType.RetryButton, true);
                HideButton(CommonUIButtonType.ConfirmButton, true);
            }).AddTo(coding);
    }

    protected virtual void SetupButtonEventOnStageStart(ISharedStageData stageData)
    {
        if (stageData is PlavoCodingPrograming_Stage coding)
        {
            OfferRetry();
            coding.PlayButtonClicks.Take(1).Subscribe(_ =>
            {
                HideButton(CommonUIButtonType.CloseButton, true);
                ShowButton(CommonUIButtonType.ConfirmButton);
            }).AddTo(coding);
            return;
        }
        HideButton(CommonUIButtonType.RetryButton, false);
        if (stageData is not PlavoCodingPrograming_OutroStage outro)
            return;
        HideButton(CommonUIButtonType.ConfirmButton, false);
        outro.CanComplete.Where(static can => can).Take(1).Subscribe(_ =>
        {
            // Both have the same corner.
            HideButton(CommonUIButtonType.CloseButton, true);
            ShowButton(CommonUIButtonType.ConfirmButton);
        }).AddTo(outro);
    }

    /// <summary>The button that begins anew comes when it counts, after whatever is said first.</summary>
    private void OfferRetry()
    {
        var clicks = customShareData.buttonClickInteract;
        clicks.OnCanInteractChange += Offer;

        void Offer(bool canClick)
        {
            if (!canClick)
                return;
            clicks.OnCanInteractChange -= Offer;
            ShowButton(CommonUIButtonType.RetryButton);
            ButtonDisabled(CommonUIButtonType.RetryButton, false);
        }
    }

    protected override Task HandOver() => customShareData.PhotoSaveWorker.PostCourseWork();
}
