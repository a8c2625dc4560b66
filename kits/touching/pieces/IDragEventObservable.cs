namespace Tovana.Modules.Common.Selk;

/// <summary>Tells of accepted drags, and asks others whether one may begin and go on.</summary>
public interface IDragEventObservable
{
    Observable<PointerEvent> OnBeginDragSubject { get; }
    Observable<PointerEvent> OnDragSubject { get; }
    Observable<PointerEvent> OnEndDragSubject { get; }

    void AddBeginDragPredicate(Func<PointerEvent, DragEventObject, bool> predicate);

    void RemoveBeginDragPredicate(Func<PointerEvent, DragEventObject, bool> predicate);

    void AddDragPredicate(Func<PointerEvent, DragEventObject, bool> predicate);

    void RemoveDragPredicate(Func<PointerEvent, DragEventObject, bool> predicate);
}
