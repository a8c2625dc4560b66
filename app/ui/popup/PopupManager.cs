using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.Popup;

/// <summary>The popups, alerts and signs of waiting over everything else.</summary>
public sealed class PopupManager : MonoManager<PopupManager, DontDestroyable>, IDisposable
{
    private const float Darkness = 0.8f, AlertDarkness = 0.6f, SecondsWithoutAnswer = 2;

    private readonly Dictionary<LoadingType, LoadingView> _loading = [];
    private PopupCanvas _popups = null!, _alerts = null!;
    private Node _touches = null!;

    /// <summary>Tells of each popup that is shown.</summary>
    public Subject<PopupType> ShowPopupType { get; } = new();

    /// <summary>Asks the host for its settings page.</summary>
    public Subject<string> OnAppSetting { get; } = new();

    /// <summary>The popup on show, or null.</summary>
    public PopupOption? Popup { get; private set; }

    /// <summary>The alert on show, or null.</summary>
    public AlertOption? Alert { get; private set; }

    public override void Reset() => Terminate();

    public override void Terminate()
    {
        HidePopup();
        HideAlert();
    }

    /// <summary>Shows a popup in the place of the one before.</summary>
    public void ShowPopup(PopupOption popupOption)
    {
        Popup = popupOption;
        switch (popupOption)
        {
            case NextSceneSelectionPopupOption choice:
                _popups.Show(Darkness, canvas => OfferNext(canvas, choice));
                break;
            case { popupType: PopupType.Pause }:
                _popups.Show(AlertDarkness, canvas => PausePopupContent.Build(canvas, popupOption));
                break;
            case { popupType: PopupType.NetWork or PopupType.NotFindPage }:
                _popups.Show(Darkness * popupOption.bgAlphaOnActive, canvas => MessagePopupContent.Build(canvas, popupOption, HidePopup));
                break;
        }
        ShowPopupType.OnNext(popupOption.popupType);
    }

    public void HidePopup()
    {
        Popup = null;
        _touches.IsSwitchedOn = false;
        _popups.Hide();
    }

    /// <summary>Shows an alert. One without any button goes by itself.</summary>
    public void ShowAlert(AlertOption alertOption)
    {
        Alert = alertOption;
        _alerts.Show(AlertDarkness, canvas => AlertContent.Build(canvas, alertOption, HideAlert));
        if (!alertOption.useConfirmButton && !alertOption.useCancelButton && !alertOption.useCloseButton)
            CloseLater(alertOption).Forget();
    }

    public void HideAlert()
    {
        Alert = null;
        _alerts.Hide();
    }

    public void ShowLoading(LoadingType loadingType) => _loading[loadingType].Show();

    public void HideLoading(LoadingType loadingType) => _loading[loadingType].Hide();

    /// <summary>Lets popups hear touches when no scene is there that does.</summary>
    public void ShowEventSystem() => _touches.IsSwitchedOn = true;

    public void Dispose()
    {
        ShowPopupType.Dispose();
        OnAppSetting.Dispose();
    }

    protected override void OnCreate()
    {
        _popups = new PopupCanvas(Node, "Popups", UiOrder.Popups);
        _alerts = new PopupCanvas(Node, "Alerts", UiOrder.Alerts);
        _touches = new Node("EventSystem", Node, active: false);
        _touches.Add<EventSystem>();
        foreach (var type in Enum.GetValues<LoadingType>())
            _loading[type] = LoadingView.Create(Node, type);
    }

    private async Task CloseLater(AlertOption alert)
    {
        await Wait.RealSeconds(SecondsWithoutAnswer, Lifetime.Token);
        if (Alert == alert)
            (alert.closeCallBack ?? HideAlert)();
    }

    private void OfferNext(Canvas canvas, NextSceneSelectionPopupOption option)
    {
        NextSceneSelectionPopupContent? content = null;
        content = new NextSceneSelectionPopupContent(canvas, option, choice => Choose(option, content!, choice).Forget());
        content.Build();
    }

    /// <summary>Tells the choice once. Playing again may be too much for today: then the lock shows instead.</summary>
    private async Task Choose(NextSceneSelectionPopupOption option, NextSceneSelectionPopupContent content, PopupClickButtonType choice)
    {
        _popups.IsOpen = false;
        if (content.Like is { } like)
            await like.Keep();
        var settings = AppSettingManager.Instance;
        if (choice == PopupClickButtonType.NextSceneSelection_Retry && settings.GetRemainingPlayableLectureCountOnLockMode() <= 0)
        {
            settings.LockCountCheck(ELockCountCheckType.ShowPopup);
            _popups.IsOpen = true;
            return;
        }
        if (option.confirmCallBack is { } callback)
            callback(choice);
        else
            FWDebug.LogError("NextSceneSelectionPopupContent No callback assigned");
        if (Popup == option)
            HidePopup();
    }
}
