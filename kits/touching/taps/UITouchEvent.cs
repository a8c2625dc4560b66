namespace Tovana.Modules.Common.Fennik;

/// <summary>Tells of all that a pointer does to its node.</summary>
public sealed class UITouchEvent : Component, IPointerDown, IPointerUp, IPointerClick, IDragBegin, IDrag, IDragEnd, IDrop, IOpenFor
{
    public PointerEvent? onStartPressEvent, onEndPressEvent, onClickEvent, onDragStart, onDragEvent, onDragEnd, onDropEvent;

    public delegate void PointerEvent(Engine.PointerEvent pointer);

    public bool IsOpenFor(PointerTargetKind kind) => kind switch
    {
        PointerTargetKind.Tap => (onClickEvent ?? onStartPressEvent ?? onEndPressEvent) is not null,
        PointerTargetKind.Drag => (onDragStart ?? onDragEvent ?? onDragEnd) is not null,
        _ => onDropEvent is not null,
    };

    void IPointerDown.OnPointerDown(Engine.PointerEvent pointer) => onStartPressEvent?.Invoke(pointer);

    void IPointerUp.OnPointerUp(Engine.PointerEvent pointer) => onEndPressEvent?.Invoke(pointer);

    void IPointerClick.OnPointerClick(Engine.PointerEvent pointer) => onClickEvent?.Invoke(pointer);

    void IDragBegin.OnDragBegin(Engine.PointerEvent pointer) => onDragStart?.Invoke(pointer);

    void IDrag.OnDrag(Engine.PointerEvent pointer) => onDragEvent?.Invoke(pointer);

    void IDragEnd.OnDragEnd(Engine.PointerEvent pointer) => onDragEnd?.Invoke(pointer);

    void IDrop.OnDrop(Engine.PointerEvent pointer) => onDropEvent?.Invoke(pointer);

    protected override void OnCreate()
    {
        if (Node.Rect is null)
            ObservableTriggerUtils.SetUpBoxCollider2D(this);
    }
}
