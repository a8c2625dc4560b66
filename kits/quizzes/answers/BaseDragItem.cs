namespace Tovana.Modules.Common.Krunet;

/// <summary>An answer to carry to its place. It stays where it is dropped unless <see cref="LoosePiece.GoesHome"/> is set.</summary>
public class BaseDragItem : LoosePiece, IAnswer, IPointerDown
{
    /// <summary>Its outline, if it has one.</summary>
    public IColored? stroke;

    /// <summary>Whether it has found its end: the next drop closes it to touches.</summary>
    public bool gameEndOn;

    private readonly AnswerLook _look;
    private bool _isTouchable = true;

    public BaseDragItem()
    {
        _look = new(this);
        GoesHome = false;
        OnEndDragEvent += (_, _) => _isTouchable &= !gameEndOn;
    }

    public event Action<PointerEvent, DragEventObject>? OnPointerDownEvent;

    public int index { get; set; }

    public void ObjActiveOn(bool activeOn, float duration = 0.5f, bool OnCompleteActive = false) => _look.Show(activeOn, duration, OnCompleteActive);

    public void StrokeActiveOn(bool activeOn, float duration = 0.5f) => _look.Outline(stroke, activeOn, duration);

    /// <summary>Opens or closes it to touches.</summary>
    public void RacastOn(bool activeOn) => _isTouchable = activeOn;

    public bool Racast() => _isTouchable;

    public void NoReactionGuideOn(bool showGuideOn, Node? scalePanelObj = null, int loopCnt = 4) => _look.Pulse(showGuideOn, scalePanelObj, loopCnt);

    /// <summary>Its home is where it is now.</summary>
    public void SetOriginPos() => KeepHome();

    /// <summary>Glides home.</summary>
    public void MoveOriginPos() => GoHome().Forget();

    protected override bool IsTouchable => _isTouchable;

    void IPointerDown.OnPointerDown(PointerEvent pointer) => OnPointerDownEvent?.Invoke(pointer, this);

    protected override void OnCreate() => SetOriginPos();
}
