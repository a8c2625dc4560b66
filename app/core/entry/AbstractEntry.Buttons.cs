namespace Tovana.Common.Script.Common;

/// <content>The buttons over the scene, and the questions that they ask.</content>
public abstract partial class AbstractEntry
{
    private static readonly Vector2 s_tallAlert = new(802, 660);

    Observable<Unit> IStageSkipController.OnSkip => _skipButtonClickSubject;

    private static PopupManager Popups => PopupManager.Instance;

    void IStageSkipController.ShowSkipButton() => ShowButton(CommonUIButtonType.SkipButton);

    void IStageSkipController.HideSkipButton() => HideButton(CommonUIButtonType.SkipButton, true);

    bool IStageSkipController.UseSkipButton() => sceneDataInfo?.IsCompleted ?? false;

    protected void ShowButton(CommonUIButtonType buttonType, Vector2? position = null, bool isAnimation = true) =>
        Buttons.ShowButton(buttonType, position, isAnimation);

    protected virtual void HideButton(CommonUIButtonType buttonType, bool isAnimation) => Buttons.HideButton(buttonType, isAnimation).Forget();

    protected virtual void ButtonDisabled(CommonUIButtonType buttonType, bool disabled) => Buttons.ButtonDisabled(buttonType, disabled);

    protected virtual void SetButtonPosition(CommonUIButtonType buttonType, Vector2? position = null) => Buttons.SetButtonPosition(buttonType, position);

    protected virtual void ShowCloseButton() => ShowButton(CommonUIButtonType.CloseButton);

    protected virtual void OnRetryButtonClick(SceneDataInfo currentSceneDataInfo) { }

    protected virtual void OnConfirmButtonClick(SceneDataInfo currentSceneDataInfo) { }

    protected virtual void OnHelpButtonClick(SceneDataInfo currentSceneDataInfo) { }

    protected virtual void OnSkipButtonClick(SceneDataInfo currentSceneDataInfo) => _skipButtonClickSubject.OnNext(Unit.Default);

    protected virtual void OnCancelButtonClick(SceneDataInfo currentSceneDataInfo) { }

    /// <summary>Stops the game and offers to go on or to leave.</summary>
    protected virtual void OnPauseButtonClick(SceneDataInfo currentSceneDataInfo)
    {
        Main.Pause(true);
        Popups.ShowPopup(new PopupOption
        {
            popupType = PopupType.Pause,
            useConfirmButton = false,
            useCancelButton = false,
            bgAlphaOnActive = 0,
            confirmCallBack = _ =>
            {
                Main.Pause(false);
                Popups.HidePopup();
            },
            cancelCallBack = _ =>
            {
                Popups.HidePopup();
                AskToLeave(Data.homeDataInfo);
            },
        });
    }

    /// <summary>Stops the game and asks whether the child wants to leave.</summary>
    protected virtual void OnCommonCloseButtonClick(SceneDataInfo homeSceneDataInfo)
    {
        Main.Pause(true);
        AskToLeave(homeSceneDataInfo);
    }

    protected virtual void OnLectureCancelAlertCancel()
    {
        Main.Pause(false);
        Popups.HideAlert();
    }

    protected virtual void OnCloseButtonClick(SceneDataInfo homeSceneDataInfo) => OnCloseButtonClick(homeSceneDataInfo.resourceCode!);

    /// <summary>The child leaves. Whoever has done all keeps that, and isn't asked what comes next.</summary>
    protected virtual void OnCloseButtonClick(string homeSceneDataInfo)
    {
        _isLeft = true;
        CompleteEntry(IsFinished);
    }

    /// <summary>Says that something in the lecture can't be loaded.</summary>
    protected virtual void MemoryFailAlert() => Popups.ShowAlert(new AlertOption
    {
        alertType = EAlertType.LectureMemoryFail,
        size = s_tallAlert,
        useCancelButton = false,
        useCloseButton = false,
        confirmCallBack = OnMemoryFailAlertConfirm,
    });

    protected virtual void OnMemoryFailAlertConfirm() => Popups.HideAlert();

    private void AskToLeave(SceneDataInfo home) => Popups.ShowAlert(new AlertOption
    {
        alertType = EAlertType.Pause,
        confirmCallBack = () =>
        {
            Main.SetIsCloseButtonClick();
            // Until it is covered the scene goes on, but nobody calls whoever leaves.
            SoundManager.Instance.LocalVolumeNar = 0;
            OnLectureCancelAlertCancel();
            OnCloseButtonClick(home);
        },
        cancelCallBack = OnLectureCancelAlertCancel,
        closeCallBack = OnLectureCancelAlertCancel,
    });

    /// <summary>The scene goes while it is paused: its questions go with it, and the next one is not paused.</summary>
    private static void EndPause()
    {
        Main.Pause(false);
        Popups.HidePopup();
        Popups.HideAlert();
    }

    private void BindButtons()
    {
        Bind(CommonUIButtonType.CloseButton, OnCommonCloseButtonClick);
        Bind(CommonUIButtonType.RetryButton, OnRetryButtonClick);
        Bind(CommonUIButtonType.ConfirmButton, OnConfirmButtonClick);
        Bind(CommonUIButtonType.HelpButton, OnHelpButtonClick);
        Bind(CommonUIButtonType.SkipButton, OnSkipButtonClick);
        Bind(CommonUIButtonType.PauseButton, OnPauseButtonClick);
        Bind(CommonUIButtonType.CancelButton, OnCancelButtonClick);
    }

    private void Bind(CommonUIButtonType buttonType, Action<SceneDataInfo> handler) =>
        Buttons.GetButtonSubject(buttonType)?.Subscribe(handler).AddTo(this);
}
