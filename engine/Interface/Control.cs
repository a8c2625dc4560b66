namespace Tovana.Engine;

/// <summary>Something that answers to a finger: it gives way under it and springs back, and looks asleep while it is off.</summary>
public abstract class Control : Component, IUiPart, IPointerDown, IPointerUp, IPointerEnter, IPointerExit, IOpenFor
{
    private const float PressedScale = 0.92f, ReleaseSeconds = 0.3f, AsleepOpacity = 0.45f;

    /// <summary>How far its shadow and whatever hangs over its edges may reach.</summary>
    private const float Surroundings = 80;

    private float _scale = 1;
    private Tween? _release;

    /// <summary>Whether it answers.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Whether it gives way under a finger.</summary>
    public bool GivesWay { get; set; } = true;

    public UiRect Rect => Node.Rect!;

    /// <summary>Whether it answers now: on, and allowed by all groups above it.</summary>
    public bool IsOpen => IsRunning && Interactable && CanvasGroup.Allows(Node);

    public bool IsOpenFor(PointerTargetKind kind) => IsOpen && (kind == PointerTargetKind.Tap || (kind == PointerTargetKind.Drag && this is IDrag));

    public virtual void OnPointerDown(PointerEvent pointer) => Press();

    public void OnPointerUp(PointerEvent pointer) => Release();

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (pointer.Pressed == Node)
            Press();
    }

    public void OnPointerExit(PointerEvent pointer) => Release();

    internal override void OnSwitched(bool isRunning)
    {
        _release?.Kill();
        _scale = 1;
    }

    /// <summary>Draws what follows as it looks now. The node keeps its own scale, which others may be changing.</summary>
    internal void Show(Painter painter)
    {
        var area = Node.Rect?.Rect ?? default;
        if (_scale != 1)
        {
            painter.Canvas.Translate(area.Center.X, area.Center.Y);
            painter.Canvas.Scale(_scale);
            painter.Canvas.Translate(-area.Center.X, -area.Center.Y);
        }
        if (!Interactable)
            painter.Fade(AsleepOpacity, area.Grow(Surroundings));
    }

    private void Press()
    {
        if (!GivesWay || !IsOpen)
            return;
        _release?.Kill();
        _scale = PressedScale;
    }

    private void Release()
    {
        if (_scale != PressedScale)
            return;
        _release?.Kill();
        _release = Tween.Between(_scale, 1, ReleaseSeconds, scale => _scale = scale).Ease(Ease.OutBack).Unscaled();
    }
}
