namespace Tovana.Modules.DragAndDrop.Core;

/// <summary>A loose piece of which the <see cref="TouchAndDragSystem"/> tells. It stays where it is dropped unless <see cref="LoosePiece.GoesHome"/> is set.</summary>
public sealed class DraggableObject : LoosePiece, IPointerDown
{
    public DraggableObject() => GoesHome = false;

    /// <summary>Told after all else that a drop brings.</summary>
    internal event Action? OnRelease;

    internal event Action? OnPress;

    /// <summary>Whether it can be tapped, but not be carried.</summary>
    public bool UseOnlyClick { get; set; }

    protected override bool IsTouchable => TouchAndDragSystem.Instance.EnableSystem;

    public override bool CanBeginDrag(PointerEvent pointer) => !UseOnlyClick && base.CanBeginDrag(pointer);

    public override void OnEndDrag(PointerEvent pointer)
    {
        var isDragged = IsSameBeginDragPointerEventData(pointer);
        base.OnEndDrag(pointer);
        if (isDragged)
            OnRelease?.Invoke();
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        if (!UseOnlyClick)
            OnPress?.Invoke();
    }

    protected override void OnCreate() => TouchAndDragSystem.Instance.Join(this);
}
