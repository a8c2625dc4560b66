namespace Tovana.Modules.Common.Krunet;

/// <summary>An answer to tap.</summary>
public class BaseClickItem : ClickableObject, IAnswer
{
    /// <summary>Its outline, if it has one.</summary>
    public IColored? stroke;

    private readonly AnswerLook _look;
    private bool _isTouchable = true;

    public BaseClickItem()
    {
        _look = new(this);
        OnClick += (pointer, _) => Tapped?.Invoke(pointer);
    }

    public event Action<PointerEvent>? Tapped;

    /// <summary>Told whenever it is opened or closed to touches.</summary>
    public event Action<bool>? onRacastChangedEvent;

    public int index { get; set; }

    /// <summary>Whether it was answered.</summary>
    public bool clearOn { get; set; }

    public void ObjActiveOn(bool activeOn, float duration = 0.5f, bool OnCompleteActive = false) => _look.Show(activeOn, duration, OnCompleteActive);

    public void StrokeActiveOn(bool activeOn, float duration = 0.5f) => _look.Outline(stroke, activeOn, duration);

    /// <summary>Opens or closes it to touches.</summary>
    public void RacastOn(bool activeOn)
    {
        _isTouchable = activeOn;
        onRacastChangedEvent?.Invoke(activeOn);
    }

    public void NoReactionGuideOn(bool showGuideOn, Node? scalePanelObj = null, int loopCnt = 4) => _look.Pulse(showGuideOn, scalePanelObj, loopCnt);

    /// <summary>It was answered: it goes, and can't be touched any more, unless something of it shall stay.</summary>
    public void ClearOnSet(bool objActiveSet = false, bool strokeActiveSet = false, bool raycastSet = false, float duration = 0.5f)
    {
        clearOn = true;
        ObjActiveOn(objActiveSet, duration);
        StrokeActiveOn(strokeActiveSet, duration);
        RacastOn(raycastSet);
    }

    public override bool CanClick(PointerEvent pointer) => _isTouchable && base.CanClick(pointer);
}
