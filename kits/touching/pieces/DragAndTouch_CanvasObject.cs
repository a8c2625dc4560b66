namespace Tovana.Modules.Common.BrovanBase.DragAndTouch;

/// <summary>A loose piece with a step for each thing that happens to it.</summary>
public class DragAndTouch_CanvasObject : DragObject_Canvas, IPointerDown, IPointerUp
{
    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        if (CanBeginDrag(pointer))
            PointerDown(pointer);
    }

    void IPointerUp.OnPointerUp(PointerEvent pointer)
    {
        if (!GetEventBlockState)
            PointerUp(pointer);
    }

    protected virtual void PointerDown(PointerEvent eventData) { }

    protected virtual void PointerUp(PointerEvent eventData) { }

    protected virtual void BeginDrag(PointerEvent eventData) { }

    protected virtual void Drag(PointerEvent eventData) { }

    /// <summary>Comes after the place where it was dropped was told.</summary>
    protected virtual void EndDrag(PointerEvent eventData) { }

    public override void OnEndDrag(PointerEvent pointer)
    {
        var isMine = IsSameBeginDragPointerEventData(pointer);
        base.OnEndDrag(pointer);
        if (isMine && IsAlive)
            EndDrag(pointer);
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        BeginDrag(pointer);
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        Drag(pointer);
    }
}
