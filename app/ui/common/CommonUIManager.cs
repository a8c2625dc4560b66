using Tovana.Common.Script.Manager.CommonUI.StageStateContent;

namespace Tovana.Common.Script.Manager.CommonUI;

/// <summary>The buttons and marks that lie over every lecture.</summary>
public sealed class CommonUIManager : MonoManager<CommonUIManager, DontDestroyable>, IDisposable
{
    private readonly Dictionary<CommonUIButtonType, Subject<SceneDataInfo>> _clicks =
        Enum.GetValues<CommonUIButtonType>().ToDictionary(static type => type, static _ => new Subject<SceneDataInfo>());

    /// <summary>The buttons on show.</summary>
    public HashSet<CommonUIButtonType> ShownButtons { get; } = [];

    public StageState StageState { get; private set; } = null!;

    public CommonUIButtons CommonUIButtons { get; private set; } = null!;

    public override void Reset()
    {
        StageState = Node.GetOrAdd<StageState>();
        if (CommonUIButtons is not null)
            return;
        CommonUIButtons = Node.Add<CommonUIButtons>();
        CommonUIButtons.Clicked += Click;
    }

    public override void Terminate() => ActiveAllButton(false);

    public Subject<SceneDataInfo>? GetButtonSubject(CommonUIButtonType buttonType) => _clicks.GetValueOrDefault(buttonType);

    /// <summary>Does what a press of the button does; a hidden one does nothing.</summary>
    public void Click(CommonUIButtonType buttonType)
    {
        if (!ShownButtons.Contains(buttonType))
            return;
        var data = GameDataManager.Instance;
        var isWayOut = buttonType is CommonUIButtonType.CloseButton or CommonUIButtonType.SkipButton;
        _clicks[buttonType].OnNext(isWayOut ? data.homeDataInfo : data.CurrentSceneDataInfo!);
    }

    public void ActiveAllButton(bool b)
    {
        ShownButtons.Clear();
        if (b)
            ShownButtons.UnionWith(_clicks.Keys);
        foreach (var type in _clicks.Keys)
            CommonUIButtons.ActiveButton(type, b);
    }

    /// <summary>Shows a button at its own place or another one.</summary>
    public void ShowButton(CommonUIButtonType buttonType, Vector2? position = null, bool isAnimation = true)
    {
        ShownButtons.Add(buttonType);
        CommonUIButtons.Show(buttonType, position, isAnimation);
    }

    public Task HideButton(CommonUIButtonType buttonType, bool isAnimation = true)
    {
        ShownButtons.Remove(buttonType);
        return CommonUIButtons.Hide(buttonType, isAnimation);
    }

    /// <summary>Hides whatever shows; each task ends when its button is gone.</summary>
    public IReadOnlyList<Task> HideAllButton(bool isAnimation) => [.. ShownButtons.ToArray().Select(type => HideButton(type, isAnimation))];

    public void ButtonDisabled(CommonUIButtonType buttonType, bool disabled) => CommonUIButtons.SetDisabled(buttonType, disabled);

    public void SetButtonPosition(CommonUIButtonType buttonType, Vector2? position = null) => CommonUIButtons.SetPosition(buttonType, position);

    public void Dispose()
    {
        foreach (var subject in _clicks.Values)
            subject.Dispose();
    }
}
