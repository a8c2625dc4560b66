using Tovana.Common.Script.Manager.CommonUI.StageStateContent;
using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.CommonUI;

/// <summary>The buttons and marks that lie over every lecture.</summary>
public sealed class CommonUIManager : MonoManager<CommonUIManager, DontDestroyable>, IDisposable
{
    /// <summary>On a very wide screen the buttons stay this near to each other.</summary>
    private const float WidestSpread = 1920;

    private readonly Dictionary<CommonUIButtonType, Subject<SceneDataInfo>> _clicks =
        Enum.GetValues<CommonUIButtonType>().ToDictionary(static type => type, static _ => new Subject<SceneDataInfo>());

    /// <summary>The buttons on show.</summary>
    public HashSet<CommonUIButtonType> ShownButtons { get; } = [];

    public StageState StageState => CommonUIContents.StageState;

    /// <summary>The hand that shows where to tap, as a pattern to copy.</summary>
    public Node UICursor => CommonUIContents.UICursor;

    /// <summary>The same for the world.</summary>
    public Node WorldCursor => CommonUIContents.WorldCursor;

    public CommonUIContents CommonUIContents { get; private set; } = null!;

    public CommonUIButtons CommonUIButtons { get; private set; } = null!;

    public override void Reset()
    {
        ActiveAllButton(false);
        CommonUIContents.HideClickCursor();
    }

    public override void Terminate() => Reset();

    public Subject<SceneDataInfo>? GetButtonSubject(CommonUIButtonType buttonType) => _clicks.GetValueOrDefault(buttonType);

    /// <summary>Does what a press of the button does; one that is hidden or asleep does nothing.</summary>
    public void Click(CommonUIButtonType buttonType)
    {
        if (!ShownButtons.Contains(buttonType) || !CommonUIButtons.IsAwake(buttonType))
            return;
        var data = GameDataManager.Instance;
        var isWayOut = buttonType is CommonUIButtonType.CloseButton or CommonUIButtonType.SkipButton;
        _clicks[buttonType].OnNext(isWayOut ? data.homeDataInfo : data.CurrentSceneDataInfo!);
    }

    public void ActiveAllButton(bool b)
    {
        foreach (var type in _clicks.Keys)
            ActiveButton(type, b);
    }

    /// <summary>Switches a button on or off at once, where it last stood.</summary>
    public void ActiveButton(CommonUIButtonType buttonType, bool active)
    {
        if (active)
            ShownButtons.Add(buttonType);
        else
            ShownButtons.Remove(buttonType);
        CommonUIButtons.SetActive(buttonType, active);
    }

    /// <summary>Shows a button at its own place, or at one seen from the middle of the screen; ends when it is there. One on show stays as it is.</summary>
    public Task ShowButton(CommonUIButtonType buttonType, Vector2? position = null, bool isAnimation = true) =>
        ShownButtons.Add(buttonType) ? CommonUIButtons.Show(buttonType, position, isAnimation) : Wait.EndOfNextFrame(Lifetime.Token);

    /// <summary>Ends when the button is gone.</summary>
    public Task HideButton(CommonUIButtonType buttonType, bool isAnimation = true) =>
        ShownButtons.Remove(buttonType) ? CommonUIButtons.Hide(buttonType, isAnimation) : Wait.EndOfNextFrame(Lifetime.Token);

    /// <summary>Hides whatever shows; each task ends when its button is gone.</summary>
    public IReadOnlyList<Task> HideAllButton(bool isAnimation) => [.. ShownButtons.ToArray().Select(type => HideButton(type, isAnimation))];

    public void ButtonDisabled(CommonUIButtonType buttonType, bool disabled) => CommonUIButtons.SetDisabled(buttonType, disabled);

    /// <summary>Puts a button at its own place, or at one seen from the middle of the screen, at once.</summary>
    public void SetButtonPosition(CommonUIButtonType buttonType, Vector2? position = null)
    {
        // One that is still on its way must not go on to where it was sent before.
        if (ShownButtons.Contains(buttonType))
            CommonUIButtons.SetActive(buttonType, true);
        CommonUIButtons.SetPosition(buttonType, position);
    }

    public void Dispose()
    {
        foreach (var subject in _clicks.Values)
            subject.Dispose();
    }

    protected override void OnCreate()
    {
        var canvas = Node.Overlay("CommonUI", UiOrder.Buttons);
        var (frame, contents) = (canvas.Box("Buttons"), canvas.Box("Contents"));
        void Fit()
        {
            var side = MathF.Max(0, (canvas.Rect.Size.X - WidestSpread) / 2);
            // On a screen narrower than lectures are, bars stay free above and below.
            var bar = MathF.Max(0, (canvas.Rect.Size.Y - Screen.Height) / 2);
            frame.Fill(side, bar, side, bar);
            contents.Fill(0, bar, 0, bar);
        }
        canvas.Rect.Resized += Fit;
        Fit();
        CommonUIButtons = frame.Node.Add<CommonUIButtons>();
        CommonUIButtons.Clicked += Click;
        CommonUIContents = contents.Node.Add<CommonUIContents>();
        Node.Add<StepBack>();
    }
}
