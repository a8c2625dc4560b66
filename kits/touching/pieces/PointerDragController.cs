namespace Tovana.Modules.Common.Plavo.TouchDetector;

/// <summary>Decides in one place for all pieces of one kind below its node. <see cref="PointerEvent.Dragged"/> tells which one it is.</summary>
public abstract class PointerDragController<T> : DragController<T> where T : DragEventObject
{
    protected IReadOnlyList<T> draggableObjects => dragObjects;

    protected abstract bool CanBeginDrag(PointerEvent data);

    protected abstract bool CanDrag(PointerEvent data);

    protected abstract void BeginDrag(PointerEvent data);

    protected abstract void Drag(PointerEvent data);

    protected abstract void EndDrag(PointerEvent data);

    protected sealed override bool CanBeginDrag(PointerEvent pointer, T dragged) => CanBeginDrag(pointer);

    protected sealed override bool CanDrag(PointerEvent pointer, T dragged) => CanDrag(pointer);

    protected sealed override void BeginDragContents(PointerEvent pointer, T dragged) => BeginDrag(pointer);

    protected sealed override void DragContents(PointerEvent pointer, T dragged) => Drag(pointer);

    protected sealed override void EndDragContents(PointerEvent pointer, T dragged) => EndDrag(pointer);
}
