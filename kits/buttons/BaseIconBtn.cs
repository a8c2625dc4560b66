namespace Tovana.Modules.Common;

/// <summary>A button with an icon within an outline, which can fill up like a gauge. It swells when it wants to be touched.</summary>
public class BaseIconBtn : Component
{
    private const float GuideScale = 1.1f, GuideSeconds = 0.5f;
    private const int GuideLoops = 4;

    public int currentIndex;
    public CanvasGroup? canvasGroup;
    public Image? iconImage, outLineBGImage, outLineFillImage;

    private Node? _guided;

    /// <summary>The swelling that goes on, or the last one.</summary>
    public Tween? guideTween { get; private set; }

    /// <summary>Shows an icon and an outline; what isn't given is hidden.</summary>
    public void Init(int index, Sprite? iconSprite = null, Sprite? outlineSprite = null)
    {
        currentIndex = index;
        SpriteSet(iconImage, iconSprite);
        SetOutlineSprite(outlineSprite);
    }

    public void SetOutlineSprite(Sprite? outlineSprite = null)
    {
        SpriteSet(outLineBGImage, outlineSprite);
        SpriteSet(outLineFillImage, outlineSprite);
    }

    public virtual void PosSet(Vector2 pos)
    {
        foreach (var image in Images())
            image.Rect.AnchoredPosition = pos;
    }

    public virtual void YPosSet(float yPos)
    {
        foreach (var image in Images())
            image.Rect.AnchoredPosition = image.Rect.AnchoredPosition with { Y = yPos };
    }

    public void FadeOn(float endValue, float duration) => canvasGroup?.FadeTo(endValue, duration);

    /// <summary>Fills the gauge, or empties it.</summary>
    public void FillOn(bool fillMaxOn, float duration = 0, Ease ease = Ease.Linear) => outLineFillImage?.FillTo(fillMaxOn ? 1 : 0, duration).Ease(ease);

    /// <summary>Lets the button swell twice, or another part in its place; or ends that.</summary>
    public virtual void ShowGuideSet(bool showGuideOn, Node? scalePanelObj = null)
    {
        if (!Node.IsActive)
            return;
        // Whatever swells already comes back to its size first.
        if (guideTween is { IsActive: true })
        {
            guideTween.Kill();
            _guided!.LocalScale = Vector3.One;
        }
        if (!showGuideOn)
            return;
        var guided = _guided = scalePanelObj ?? Node;
        guideTween = guided.ScaleTo(GuideScale, GuideSeconds).BackAndForth(GuideLoops).OnComplete(() => guided.LocalScale = Vector3.One);
    }

    private static void SpriteSet(Image? image, Sprite? sprite)
    {
        if (image is null)
            return;
        image.Node.IsSwitchedOn = sprite is not null;
        if (sprite is null)
            return;
        image.Sprite = sprite;
        image.SetNaturalSize();
    }

    private IEnumerable<Image> Images() => new[] { iconImage, outLineBGImage, outLineFillImage }.OfType<Image>();
}
