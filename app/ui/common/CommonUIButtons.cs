/*
 * Builds one button for each entry of s_infos and moves it in and out of view. Show and Hide end
 * any earlier movement through Settle, then start tweens and return a task that lasts as long as
 * the longest of them. IsTarget is off while a button slides or leaves, whereas Interactable holds
 * whether a press is allowed, so each is set without the other. Presses go out through Clicked.
 * OnCreate must have filled _buttons before the other methods are called.
 */
using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.CommonUI;

/// <summary>The common buttons as the child sees them. They stand on the rectangle of their node.</summary>
public sealed class CommonUIButtons : Component
{
    private const float Size = 168, MoveSeconds = 0.75f, GrowSeconds = 1, FadeSeconds = 0.5f, FadeDelay = 0.2f, SmallestScale = 0.1f;

    private static readonly Vector2 s_fromAbove = new(0, 230), s_fromBelow = new(0, -230);
    private static readonly Vector2 s_leftTop = new(0, 1), s_rightTop = new(1, 1), s_rightBottom = new(1, 0), s_center = new(0.5f);

    /// <summary>
    /// Positions count from the anchor, so new(-132) lies 132 left of and 132 below the right top
    /// corner. Close, Confirm and Cancel share that place; Pause stands 180 further left, which
    /// leaves 12 between buttons 168 wide. A type without an entry here gets no button, and looking
    /// it up throws.
    /// </summary>
    private static readonly Dictionary<CommonUIButtonType, CommonUIButtonInfo> s_infos = new()
    {
        [CommonUIButtonType.CloseButton] = new(Icons.Close, Palette.Red, s_rightTop, new(-132), s_fromAbove),
        [CommonUIButtonType.ConfirmButton] = new(Icons.Confirm, Palette.Green, s_rightTop, new(-132), s_fromAbove),
        [CommonUIButtonType.RetryButton] = new(Icons.Retry, Palette.Orange, s_leftTop, new(132, -132), s_fromAbove) { DefaultButtonDisabled = true },
        [CommonUIButtonType.HelpButton] = new(Icons.Help, Palette.Blue, s_center, new(350, 230), default) { Grows = true },
        [CommonUIButtonType.SkipButton] = new(Icons.Skip, Palette.Violet, s_rightBottom, new(-132, 132), s_fromBelow),
        [CommonUIButtonType.PauseButton] = new(Icons.Pause, Palette.Blue, s_rightTop, new(-312, -132), s_fromAbove),
        [CommonUIButtonType.CancelButton] = new(Icons.Close, Palette.Red, s_rightTop, new(-132), s_fromAbove),
    };

    private readonly Dictionary<CommonUIButtonType, Image> _buttons = [];

    public event Action<CommonUIButtonType>? Clicked;

    /// <summary>Whether the button would answer if it were on show.</summary>
    public bool IsAwake(CommonUIButtonType type) => _buttons[type].Node.Get<Button>()!.Interactable;

    /// <summary>
    /// Show sets this back to the type's default, so a lecture that allows Retry has to do so after
    /// calling Show.
    /// </summary>
    public void SetDisabled(CommonUIButtonType type, bool disabled) => _buttons[type].Node.Get<Button>()!.Interactable = !disabled;

    /// <summary>The button's node, for a hand that points there.</summary>
    public Node PlaceOf(CommonUIButtonType type) => _buttons[type].Node;

    /// <summary>Puts a button at a place seen from the middle of the screen, or at its own.</summary>
    public void SetPosition(CommonUIButtonType type, Vector2? position)
    {
        var info = s_infos[type];
        // Moves the origin from the middle to the anchor. On a node of 1920 by 1080 with a right
        // top anchor, (0, 0) becomes (-960, -540). The size is read at the call.
        _buttons[type].Rect.AnchoredPosition = position is { } place ? place - (Node.Rect!.Size * (info.Anchor - s_center)) : info.Position;
    }

    /// <summary>Switches a button on or off without ado.</summary>
    public void SetActive(CommonUIButtonType type, bool active)
    {
        Settle(type);
        _buttons[type].Node.IsSwitchedOn = active;
    }

    /// <summary>Ends when the button is in its place.</summary>
    public Task Show(CommonUIButtonType type, Vector2? position, bool isAnimation)
    {
        var (button, info) = (_buttons[type], s_infos[type]);
        // Comes before the placing, because a slide still under way would carry the button off
        // again.
        SetActive(type, true);
        SetDisabled(type, info.DefaultButtonDisabled);
        SetPosition(type, position);
        if (!isAnimation)
            return Wait.EndOfNextFrame(Lifetime.Token);
        if (info.Grows)
        {
            button.Node.LocalScale = new(SmallestScale);
            button.Color = Color.White.WithAlpha(0);
            button.FadeTo(1, FadeSeconds).Ease(Ease.OutExpo).Unscaled();
            return button.Node.ScaleTo(1, GrowSeconds).Ease(Ease.OutElastic).Unscaled().Finished(Lifetime.Token);
        }
        var place = button.Rect.AnchoredPosition;
        // Only the height differs from the goal. From above, -132 + 230 starts it 98 over the top
        // edge; the skip button starts at 132 - 230, 98 under the bottom one.
        button.Rect.AnchoredPosition = new(place.X, info.Position.Y + info.StartMargin.Y);
        // What still moves can't be hit by mistake.
        button.IsTarget = false;
        return button.Rect.MoveTo(place, MoveSeconds).Ease(Ease.OutExpo).Unscaled().OnComplete(() => button.IsTarget = true).Finished(Lifetime.Token);
    }

    /// <summary>Ends when the button is out of sight.</summary>
    public Task Hide(CommonUIButtonType type, bool isAnimation)
    {
        var (button, info) = (_buttons[type], s_infos[type]);
        if (!isAnimation || !button.Node.IsActive)
        {
            SetActive(type, false);
            return Wait.EndOfNextFrame(Lifetime.Token);
        }
        // Settle turns IsTarget on, so it must come before the next line. It leaves the position
        // alone, and a button caught halfway in slides out from there.
        Settle(type);
        button.IsTarget = false;
        // The fade is over after 0.2 + 0.5 seconds, within the one second of shrinking that the
        // task waits for.
        if (info.Grows)
            button.FadeTo(0, FadeSeconds).Ease(Ease.OutExpo).After(FadeDelay).Unscaled();
        Tween leaving = info.Grows
            ? button.Node.ScaleTo(SmallestScale, GrowSeconds).Ease(Ease.InQuad)
            : button.Rect.MoveTo(new Vector2(button.Rect.AnchoredPosition.X, info.Position.Y + info.StartMargin.Y), MoveSeconds).Ease(Ease.InExpo);
        // Switching off waits for the end of the movement; SetActive then restores colour, scale
        // and IsTarget for the next showing.
        return leaving.Unscaled().OnComplete(() => SetActive(type, false)).Finished(Lifetime.Token);
    }

    protected override void OnCreate()
    {
        foreach (var (type, info) in s_infos)
        {
            // Each button's handler keeps its own type, which is how Clicked can tell them apart.
            var button = Node.Rect!.RoundButton(info.Icon, info.Color, Size, () => Clicked?.Invoke(type)).Place(info.Anchor, info.Position, new(Size));
            button.Node.Name = type.ToString();
            button.Node.IsSwitchedOn = false;
            _buttons[type] = button;
        }
    }

    /// <summary>Ends whatever moves the button, so that an earlier hide can't take away what is shown again.</summary>
    private void Settle(CommonUIButtonType type)
    {
        var button = _buttons[type];
        // Fades run on the image, slides on its rectangle and scaling on its node, so all three
        // have to be stopped.
        foreach (var moved in new object[] { button, button.Rect, button.Node })
            Game.Tweens.Kill(moved);
        // A stopped tween may leave the button half faded, small or deaf to touch, so these are
        // put back by hand.
        button.IsTarget = true;
        button.Color = Color.White;
        button.Node.LocalScale = Vector3.One;
    }
}
