using Tovana.Common.Extensions;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>
/// A loose piece whose rules and listeners get the pointer alone. It stays where it is dropped unless <see cref="LoosePiece.GoesHome"/> is set.
/// </summary>
public class PlavoDraggableObject : LoosePiece
{
    public PlavoDraggableObject()
    {
        GoesHome = false;
        base.BeginDragPredicate += (pointer, _) => BeginDragPredicate.ExAgree(pointer);
        base.DragPredicate += (pointer, _) => DragPredicate.ExAgree(pointer);
        OnBeginDragEvent += (pointer, _) => OnBeginDrag?.Invoke(pointer);
        OnDragEvent += (pointer, _) => OnDrag?.Invoke(pointer);
        OnEndDragEvent += (pointer, _) => OnEndDrag?.Invoke(pointer);
    }

    public new event Func<PointerEvent, bool>? BeginDragPredicate;

    public new event Func<PointerEvent, bool>? DragPredicate;

    public new event Action<PointerEvent>? OnBeginDrag;

    public new event Action<PointerEvent>? OnDrag;

    public new event Action<PointerEvent>? OnEndDrag;

    /// <summary>From the finger to the thing, since it was taken.</summary>
    public Vector3 Offset => dragOffset;

    /// <summary>Follows a finger that rests while the camera travels.</summary>
    public void CallDragIfCanDrag() => DragAgain();

    protected virtual void BeginDrag(PointerEvent data) => base.OnBeginDragContents(data);

    protected virtual void Drag(PointerEvent data) => base.OnDragContents(data);

    protected virtual void EndDrag(PointerEvent data) => base.OnEndDragContents(data);

    protected sealed override void OnBeginDragContents(PointerEvent pointer) => BeginDrag(pointer);

    protected sealed override void OnDragContents(PointerEvent pointer) => Drag(pointer);

    protected sealed override void OnEndDragContents(PointerEvent pointer) => EndDrag(pointer);
}
