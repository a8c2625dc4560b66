namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Decides in one place for all things to drag of one kind below its node.</summary>
public abstract class DragController<T> : Component where T : DragEventObject
{
    protected IReadOnlyList<T> dragObjects { get; private set; } = [];

    protected abstract bool CanBeginDrag(PointerEvent pointer, T dragged);

    protected abstract bool CanDrag(PointerEvent pointer, T dragged);

    protected abstract void BeginDragContents(PointerEvent pointer, T dragged);

    protected abstract void DragContents(PointerEvent pointer, T dragged);

    protected abstract void EndDragContents(PointerEvent pointer, T dragged);

    protected override void OnCreate()
    {
        dragObjects = [.. Node.FindAll<T>()];
        foreach (var dragged in dragObjects)
        {
            dragged.BeginDragPredicate += AllowsBegin;
            dragged.DragPredicate += AllowsMove;
            dragged.OnBeginDragEvent += TellBegin;
            dragged.OnDragEvent += TellMove;
            dragged.OnEndDragEvent += TellEnd;
        }
    }

    protected override void OnDestroy()
    {
        foreach (var dragged in dragObjects)
        {
            dragged.BeginDragPredicate -= AllowsBegin;
            dragged.DragPredicate -= AllowsMove;
            dragged.OnBeginDragEvent -= TellBegin;
            dragged.OnDragEvent -= TellMove;
            dragged.OnEndDragEvent -= TellEnd;
        }
    }

    private bool AllowsBegin(PointerEvent pointer, DragEventObject dragged) => CanBeginDrag(pointer, (T)dragged);

    private bool AllowsMove(PointerEvent pointer, DragEventObject dragged) => CanDrag(pointer, (T)dragged);

    private void TellBegin(PointerEvent pointer, DragEventObject dragged) => BeginDragContents(pointer, (T)dragged);

    private void TellMove(PointerEvent pointer, DragEventObject dragged) => DragContents(pointer, (T)dragged);

    private void TellEnd(PointerEvent pointer, DragEventObject dragged) => EndDragContents(pointer, (T)dragged);
}
