using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.CommonUI;

/// <summary>The common buttons as the child sees them.</summary>
public sealed class CommonUIButtons : Component
{
    private const int Order = 1000;
    private const float Size = 150, MoveSeconds = 0.75f, GrowSeconds = 1, SmallestScale = 0.1f;

    private static readonly Vector2 s_fromAbove = new(0, 204), s_fromBelow = new(0, -210);
    private static readonly Vector2 s_leftTop = new(0, 1), s_rightTop = new(1, 1), s_rightBottom = new(1, 0), s_center = new(0.5f);

    private static readonly Dictionary<CommonUIButtonType, CommonUIButtonInfo> s_infos = new()
    {
        [CommonUIButtonType.CloseButton] = new(Icons.Close, Color.Rgb(0xF4727C), s_rightTop, new(-132), s_fromAbove),
        [CommonUIButtonType.ConfirmButton] = new(Icons.Confirm, Color.Rgb(0x4DBF8B), s_rightTop, new(-132), s_fromAbove),
        [CommonUIButtonType.RetryButton] = new(Icons.Retry, Color.Rgb(0xFFA62B), s_leftTop, new(132, -132), s_fromAbove) { DefaultButtonDisabled = true },
        [CommonUIButtonType.HelpButton] = new(Icons.Help, Color.Rgb(0x5AA6F2), s_center, new(350, 230), default) { Grows = true },
        [CommonUIButtonType.SkipButton] = new(Icons.Skip, Color.Rgb(0x8D7BF7), s_rightBottom, new(-132, 132), s_fromBelow),
        [CommonUIButtonType.PauseButton] = new(Icons.Pause, Color.Rgb(0x5AA6F2), s_rightTop, new(-312, -132), s_fromAbove),
        [CommonUIButtonType.CancelButton] = new(Icons.Close, Color.Rgb(0xF4727C), s_rightTop, new(-132), s_fromAbove),
    };

    private readonly Dictionary<CommonUIButtonType, Image> _buttons = [];

    public event Action<CommonUIButtonType>? Clicked;

    public void ActiveButton(CommonUIButtonType type, bool active) => _buttons[type].Node.IsSwitchedOn = active;

    public void SetDisabled(CommonUIButtonType type, bool disabled) => _buttons[type].Node.Get<Button>()!.Interactable = !disabled;

    public void SetPosition(CommonUIButtonType type, Vector2? position) => _buttons[type].Rect.AnchoredPosition = PositionOf(type, position);

    public void Show(CommonUIButtonType type, Vector2? position, bool isAnimation)
    {
        var (button, info) = (_buttons[type], s_infos[type]);
        SetDisabled(type, info.DefaultButtonDisabled);
        SetPosition(type, position);
        Game.Tweens.Kill(button.Rect);
        Game.Tweens.Kill(button.Node);
        button.Node.IsSwitchedOn = true;
        button.Node.LocalScale = Vector3.One;
        if (!isAnimation)
            return;
        if (info.Grows)
        {
            button.Node.LocalScale = new(SmallestScale);
            button.Node.ScaleTo(1, GrowSeconds).Ease(Ease.OutElastic).Unscaled();
            return;
        }
        var place = button.Rect.AnchoredPosition;
        button.Rect.AnchoredPosition = place + info.StartMargin;
        button.Rect.MoveTo(place, MoveSeconds).Ease(Ease.OutExpo).Unscaled();
    }

    /// <summary>Ends when the button is out of sight.</summary>
    public async Task Hide(CommonUIButtonType type, bool isAnimation)
    {
        var (button, info) = (_buttons[type], s_infos[type]);
        Game.Tweens.Kill(button.Rect);
        Game.Tweens.Kill(button.Node);
        if (isAnimation && button.Node.IsActive)
        {
            Tween leaving = info.Grows
                ? button.Node.ScaleTo(SmallestScale, GrowSeconds / 2).Ease(Ease.InBack)
                : button.Rect.MoveTo(PositionOf(type, null) + info.StartMargin, MoveSeconds).Ease(Ease.InExpo);
            // Another show or hide has taken over when this one was killed.
            if (await leaving.Unscaled().Finished(Lifetime.Token) || leaving.Elapsed < leaving.FullLength)
                return;
        }
        button.Node.IsSwitchedOn = false;
    }

    protected override void OnCreate()
    {
        var canvas = UiNodes.Canvas("CommonUI", CanvasMode.Overlay, Order, Node);
        foreach (var (type, info) in s_infos)
        {
            var button = canvas.RoundButton(info.Icon, info.Color, Size, () => Clicked?.Invoke(type)).Place(info.Anchor, info.Position, new(Size));
            button.Node.Name = type.ToString();
            button.Node.IsSwitchedOn = false;
            _buttons[type] = button;
        }
    }

    private static Vector2 PositionOf(CommonUIButtonType type, Vector2? position) => position ?? s_infos[type].Position;
}
