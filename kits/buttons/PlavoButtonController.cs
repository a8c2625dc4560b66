namespace Tovana.Modules.Common.Plavo.Lecture;

/// <summary>The lecture's own buttons by their names. Those that all lectures share are <see cref="CommonUIManager"/>'s; here one hears of them.</summary>
public sealed class PlavoButtonController : Component
{
    /// <summary>The buttons that the scene has.</summary>
    public Dictionary<ECustomButtonType, Button> customButtonDictionary = [];

    public Observable<Unit> GetCustomButtonClickObservable(ECustomButtonType type) => customButtonDictionary[type].Clicks;

    /// <summary>The clicks on a button that all lectures share, for as long as this one plays.</summary>
    public Observable<SceneDataInfo> GetCommonButtonClickObservable(CommonUIButtonType type) =>
        CommonUIManager.Instance.GetButtonSubject(type)!.TakeUntil(Lifetime.Token);

    /// <summary>Shows a button, at another place in the world if one is given.</summary>
    public void ShowCustomButton(ECustomButtonType type, Vector3? position = null)
    {
        var button = customButtonDictionary[type].Node;
        if (position is { } place)
            button.Position = place;
        button.IsSwitchedOn = true;
    }

    public void HideCustomButton(ECustomButtonType type) => customButtonDictionary[type].Node.IsSwitchedOn = false;

    public void SetCustomButtonInteractable(ECustomButtonType type, bool interactable) => customButtonDictionary[type].Interactable = interactable;

    /// <summary>The middle of a button in the world, for a hand that points there.</summary>
    public Vector3 GetCustomButtonPosition(ECustomButtonType type) => new(UIUtils.GetWorldRect(customButtonDictionary[type].Node.Rect!).Center, 0);
}
