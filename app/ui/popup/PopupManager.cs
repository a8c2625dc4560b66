namespace Tovana.Common.Script.Manager.Popup;

/// <summary>The popups and alerts over everything else.</summary>
public sealed class PopupManager : MonoManager<PopupManager, DontDestroyable>
{
    public Subject<string> OnAppSetting { get; } = new();

    /// <summary>The popup on show, or null.</summary>
    public PopupOption? Popup { get; private set; }

    /// <summary>The alert on show, or null.</summary>
    public AlertOption? Alert { get; private set; }

    public HashSet<LoadingType> Loading { get; } = [];

    public override void Reset() => Terminate();

    public override void Terminate()
    {
        HidePopup();
        HideAlert();
    }

    public void ShowPopup(PopupOption popupOption) => Popup = popupOption;
    public void HidePopup() => Popup = null;
    public void ShowAlert(AlertOption alertOption) => Alert = alertOption;
    public void HideAlert() => Alert = null;
    public void ShowLoading(LoadingType loadingType) => Loading.Add(loadingType);
    public void HideLoading(LoadingType loadingType) => Loading.Remove(loadingType);
    public void ShowEventSystem() { }
}
