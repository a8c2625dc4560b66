namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Something to drag, by one finger at a time. It does not move by itself.</summary>
public class DragEventObject : Component, IDragBegin, IDrag, IDragEnd, IOpenFor
{
    private PointerEvent? _beginDragPointerEventData;

    /// <summary>The rules: what may refuse the beginning of a drag.</summary>
    public event Func<PointerEvent, DragEventObject, bool>? BeginDragPredicate;

    /// <summary>What may refuse a movement, while the drag goes on.</summary>
    public event Func<PointerEvent, DragEventObject, bool>? DragPredicate;

    public event Action<PointerEvent, DragEventObject>? OnBeginDragEvent;
    public event Action<PointerEvent, DragEventObject>? OnDragEvent;
    public event Action<PointerEvent, DragEventObject>? OnEndDragEvent;

    public bool IsDragging => _beginDragPointerEventData is not null;

    public bool IsSameBeginDragPointerEventData(PointerEvent pointer) => _beginDragPointerEventData == pointer;

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        if (!CanBeginDrag(pointer))
            return;
        _beginDragPointerEventData = pointer;
        OnBeginDragContents(pointer);
        OnBeginDragEvent?.Invoke(pointer, this);
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!IsSameBeginDragPointerEventData(pointer) || !CanDrag(pointer))
            return;
        OnDragContents(pointer);
        OnDragEvent?.Invoke(pointer, this);
    }

    public virtual void OnEndDrag(PointerEvent pointer)
    {
        if (!IsSameBeginDragPointerEventData(pointer))
            return;
        OnEndDragContents(pointer);
        _beginDragPointerEventData = null;
        OnEndDragEvent?.Invoke(pointer, this);
    }

    /// <summary>Does the last step again, for a finger that rests while the camera travels.</summary>
    public void DragAgain()
    {
        if (_beginDragPointerEventData is { } pointer)
            OnDrag(pointer);
    }

    public virtual bool CanBeginDrag(PointerEvent pointer) => !IsDragging && TouchRules.Allow(BeginDragPredicate, pointer, this);

    public virtual bool CanDrag(PointerEvent pointer) => TouchRules.Allow(DragPredicate, pointer, this);

    /// <summary>Where the pointer is in the world, as deep as what is dragged.</summary>
    public Vector3 ScreenToWorldPosition(PointerEvent pointer) => InputUtils.ScreenToWorldPoint(pointer);

    void IDragBegin.OnDragBegin(PointerEvent pointer) => OnBeginDrag(pointer);

    void IDragEnd.OnDragEnd(PointerEvent pointer) => OnEndDrag(pointer);

    public virtual bool IsOpenFor(PointerTargetKind kind) => kind == PointerTargetKind.Drag && CanBeginDrag(new PointerEvent());

    protected override void OnStart() => SetUpCollider();

    protected virtual void SetUpCollider() => TouchRules.SetUpCollider(Node);

    protected override void OnDisable()
    {
        if (_beginDragPointerEventData is { } pointer)
            OnEndDrag(pointer);
    }

    protected virtual void OnBeginDragContents(PointerEvent pointer) { }

    protected virtual void OnDragContents(PointerEvent pointer) { }

    protected virtual void OnEndDragContents(PointerEvent pointer) { }
}
