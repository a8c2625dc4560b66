namespace Tovana.Common.Script.Manager.Popup;

/// <summary>The popups and alerts over everything else.</summary>
public sealed class PopupManager : MonoManager<PopupManager, DontDestroyable>
{
    private const int PopupOrder = 2000, AlertOrder = 3000;
    private const float AlertDarkness = 0.6f, PopupDarkness = 0.8f;

    private PopupCanvas _popups = null!, _alerts = null!;

    public Subject<string> OnAppSetting { get; } = new();

    /// <summary>The popup on show, or null.</summary>
    public PopupOption? Popup { get; private set; }

    /// <summary>The alert on show, or null.</summary>
    public AlertOption? Alert { get; private set; }

    public HashSet<LoadingType> Loading { get; } = [];

    public override void Reset()
    {
        _popups ??= new PopupCanvas(Node, "Popups", PopupOrder);
        _alerts ??= new PopupCanvas(Node, "Alerts", AlertOrder);
        Terminate();
    }

    public override void Terminate()
    {
        HidePopup();
        HideAlert();
    }

    public void ShowPopup(PopupOption popupOption)
    {
        Popup = popupOption;
        if (popupOption is NextSceneSelectionPopupOption choice)
            _popups.Show(PopupDarkness, canvas => NextSceneSelectionPopupContent.Build(canvas, choice));
    }

    public void HidePopup()
    {
        Popup = null;
        _popups.Hide();
    }

    public void ShowAlert(AlertOption alertOption)
    {
        Alert = alertOption;
        _alerts.Show(AlertDarkness, canvas => AlertContent.Build(canvas, alertOption));
    }

    public void HideAlert()
    {
        Alert = null;
        _alerts.Hide();
    }

    public void ShowLoading(LoadingType loadingType) => Loading.Add(loadingType);
    public void HideLoading(LoadingType loadingType) => Loading.Remove(loadingType);
    public void ShowEventSystem() { }
}
