namespace Tovana.Engine;

/// <summary>Something that answers to a finger: it gives way under it and comes back, and looks asleep while it is off.</summary>
public abstract class Control : Component, IPointerDown, IPointerUp, IPointerExit, IOpenFor
{
    private const float PressedScale = 0.94f, PressSeconds = 0.08f, ReleaseSeconds = 0.25f;
    private static readonly Color s_disabled = new(1, 1, 1, 0.45f);

    private bool _isInteractable = true;
    private Color? _awakeColor;
    private Vector3? _restScale;

    /// <summary>Whether it answers.</summary>
    public bool Interactable
    {
        get => _isInteractable;
        set
        {
            if (_isInteractable == value)
                return;
            _isInteractable = value;
            ShowState();
        }
    }

    /// <summary>What shows whether it is off; the graphic on its own node unless it is set.</summary>
    public Graphic? Target { get; set; }

    /// <summary>Whether it gives way under a finger.</summary>
    public bool GivesWay { get; set; } = true;

    /// <summary>Whether it answers now: on, and allowed by all groups above it.</summary>
    public bool IsOpen => IsRunning && Interactable && CanvasGroup.Allows(Node);

    private Graphic? Shown => Target ?? Node.Get<Graphic>();

    public bool IsOpenFor(PointerTargetKind kind) => IsOpen && (kind == PointerTargetKind.Tap || (kind == PointerTargetKind.Drag && this is IDrag));

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!GivesWay || !IsOpen)
            return;
        _restScale ??= Node.LocalScale;
        Scale(_restScale.Value * PressedScale, PressSeconds, Ease.OutQuad);
    }

    public void OnPointerUp(PointerEvent pointer) => ComeBack();

    public void OnPointerExit(PointerEvent pointer) => ComeBack();

    protected override void OnDisable()
    {
        if (_restScale is { } scale)
            Node.LocalScale = scale;
        _restScale = null;
    }

    private void ComeBack()
    {
        if (_restScale is { } scale)
            Scale(scale, ReleaseSeconds, Ease.OutBack).OnComplete(() => _restScale = null);
    }

    private Tween Scale(Vector3 scale, float seconds, Ease ease)
    {
        Game.Tweens.Kill(this);
        return Node.ScaleTo(scale, seconds).Ease(ease).On(this).Unscaled();
    }

    private void ShowState()
    {
        if (Shown is not { } graphic)
            return;
        if (!_isInteractable)
            (_awakeColor, graphic.Color) = (graphic.Color, graphic.Color * s_disabled);
        else if (_awakeColor is { } color)
            (_awakeColor, graphic.Color) = (null, color);
    }
}
