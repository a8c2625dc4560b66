using Tovana.Common.Script.Manager.Pages;

namespace Tovana.Common.Script.Manager.CommonUI;

/// <summary>The key that leads one step back: out of a question, and out of a lecture through the same question as its red button.</summary>
public sealed class StepBack : Component
{
    private static bool HasQuestion => PopupManager.Instance is { Alert: not null } or { Popup.popupType: PopupType.Pause };

    private static bool HasWayOut => CommonUIManager.Instance.ShownButtons.Contains(CommonUIButtonType.CloseButton);

    /// <summary>Whether there is anything to go back from, but for the window itself.</summary>
    public static bool IsPossible => CommonUIManager.Current is not null
        && (Page.IsOpen || AppSettingManager.Instance.IsShown || HasQuestion || HasWayOut || GameDataManager.Instance.homeDataInfo.homeViewType != HomeViewType.HomeMain);

    protected override void OnUpdate()
    {
        if (!Game.Input.WentDown(Key.Escape) || Page.IsOpen || AppSettingManager.Instance.IsShown || SceneLoadManager.Instance.IsChanging)
            return;
        var popups = PopupManager.Instance;
        if (popups.Alert is { } alert)
            (alert.closeCallBack ?? alert.cancelCallBack ?? popups.HideAlert)();
        else if (popups.Popup is { popupType: PopupType.Pause } pause)
            pause.confirmCallBack?.Invoke(PopupClickButtonType.Button);
        else if (popups.Popup is null)
            CommonUIManager.Instance.Click(CommonUIButtonType.CloseButton);
    }
}
