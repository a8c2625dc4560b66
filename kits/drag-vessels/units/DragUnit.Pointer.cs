namespace Tovana.Modules.Common.Holvan;

/// <content>What a finger does to it. Only the first one counts.</content>
public sealed partial class DragUnit : IPointerDown, IPointerEnter, IPointerExit, IDragBegin, IDrag, IDragEnd
{
    private Vector3 _grip;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (IsIgnored(pointer))
            return;
        if (!(Canvas.enableMultipleSelection && Game.Input.IsDown(Canvas.multipleSelectionKey)))
            Selected.Clear();
        if (!canSelect)
            invoke(RSMsg.VClick, orderIndex);
        else if (!Selected.Remove(this))
            Select();
    }

    public void OnDragBegin(PointerEvent pointer)
    {
        if (IsIgnored(pointer) || !canSelect)
            return;
        if (!Selected.Contains(this))
            Select();
        foreach (var unit in Selected.Where(static unit => unit.canDrag && unit.CanBeDraggedOut))
        {
            unit.PickUp(pointer.PressWorldPosition);
            invoke(RSMsg.DStart, orderIndex);
        }
        DragCanvas.SortUnitImages(Canvas.Node);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (IsIgnored(pointer))
            return;
        foreach (var unit in Canvas.Dragged)
            unit.Node.Position = pointer.WorldPosition + unit.FromPointer;
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        if (IsIgnored(pointer))
            return;
        foreach (var unit in Canvas.Dragged)
            unit.LetGo();
        foreach (var unit in Selected)
            unit.RememberPlace();
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (IsIgnored(pointer))
            return;
        if (!pointer.IsDragging)
        {
            Look(IsArranged ? default : onPointerOverSize, onPointerOverRotation);
            return;
        }
        foreach (var unit in Canvas.Dragged)
        {
            (unit.UnitUnderPointer, unit.IndexOfUnitUnderPointer) = (this, Node.SiblingIndex);
            if (ParentDDVessel is { dropOverUnit: DragVessel.DropOverUnitItems.dropInOnGhostPosition })
                unit.ShowGhostAtPosition(Node.Parent!, Node.SiblingIndex);
        }
    }

    public void OnPointerExit(PointerEvent pointer)
    {
        if (IsIgnored(pointer))
            return;
        if (!pointer.IsDragging)
            Look(IsArranged || onPointerOverSize == default ? default : _unitSize, default);
        if (!pointer.IsDragging && onPointerOverRotation != default)
            Node.LocalAngles = _unitRotation;
        // The ghost may have pushed it away from under the finger.
        if (ParentDDVessel is not { dropOverUnit: DragVessel.DropOverUnitItems.dropInOnGhostPosition })
            foreach (var unit in Selected)
                unit.UnitUnderPointer = null;
    }

    private bool IsArranged => Node.Parent?.Get<LayoutGroup>() is not null;

    /// <summary>From the finger to where it lies while it is dragged.</summary>
    private Vector3 FromPointer => Selected.Count == 1
        ? dragAnchor == DragAnchorItems.pivotPosition ? default : _grip
        : Canvas.multipleDragGrouping == DragCanvas.MultipleDragGroupingItems.stair
            ? new(-Canvas.groupingOffset.X * Node.SiblingIndex, Canvas.groupingOffset.Y * Node.SiblingIndex, 0)
            : default;

    private static bool IsIgnored(PointerEvent pointer) => pointer.Button != PointerButton.Left || pointer.Pointer > 0;

    private void Select()
    {
        Selected.Add(this);
        RememberPlace();
    }

    private void PickUp(Vector3 finger)
    {
        (WasDroppedOnVoid, IsBeingDragged, _grip) = (true, true, StartUnitPosition - finger);
        if (ParentDDVessel is { dropOverUnit: DragVessel.DropOverUnitItems.dropInOnGhostPosition } vessel)
            ShowGhostAtPosition(vessel.Node, Node.SiblingIndex);
        PutInto(Canvas.canvasOnDrag, 0);
        Look(onDragSize, onDragRotation);
    }

    private void LetGo()
    {
        if (WasDroppedOnVoid && dropOnVoid == DropOnVoidItems.kill)
            Node.Destroy();
        else if (WasDroppedOnVoid && dropOnVoid == DropOnVoidItems.backToLastPosition)
            ReturnUnitToLastPosition();
        else if (WasDroppedOnVoid)
            PutInto(Canvas.Node, Canvas.canvasImages.SiblingIndex);
        HideGhost();
        (IsBeingDragged, UnitUnderPointer, Node.LocalRotation) = (false, null, Quaternion.Identity);
        Look(onDroppedSize, onDropRotation);
    }
}
