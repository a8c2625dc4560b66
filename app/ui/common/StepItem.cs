namespace Tovana.Common.Script.Manager.CommonUI.StageStateContent;

/// <summary>The mark of one stage: a pale dot that turns into a star, or another sign.</summary>
public sealed class StepItem : Component
{
    private const float StarSize = 54, DotSize = 24, SmallestScale = 0.2f;

    private static readonly Color s_dot = Color.Rgb(0xD5CBE8);

    private Image _on = null!, _off = null!;

    public bool IsActiveItem { get; private set; }

    public static StepItem Create(Node row, string name, Picture sign)
    {
        var item = new Node(name, row).Add<StepItem>();
        item.Draw(sign);
        return item;
    }

    /// <summary>Lights the mark or puts it out.</summary>
    public void ActiveItem(bool isActive, float duration)
    {
        if (isActive && !IsActiveItem)
        {
            _on.Node.LocalScale = new(SmallestScale);
            _on.Node.ScaleTo(1, duration).Ease(Ease.OutBack);
        }
        IsActiveItem = isActive;
        Fade(_on, isActive, duration);
        Fade(_off, !isActive, duration);
    }

    // At once, not when it first shows: marks are lit before that.
    private void Draw(Picture sign)
    {
        Node.GetOrAdd<UiRect>().Size = new(StarSize);
        _off = Node.Rect!.Panel(s_dot, DotSize / 2, "Off").Place(new(0.5f), size: new(DotSize));
        _on = Node.Rect!.Image(new Sprite(sign), "On").Place(new(0.5f), size: new(StarSize));
        _on.Color = Color.White.WithAlpha(0);
        _on.IsTarget = _off.IsTarget = false;
    }

    private void Fade(Image image, bool isShown, float duration)
    {
        Game.Tweens.Kill(image);
        image.FadeTo(isShown ? 1 : 0, duration);
    }
}
