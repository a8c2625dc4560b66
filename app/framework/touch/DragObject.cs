namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Something that follows the finger.</summary>
public class DragObject : DragEventObject
{
    private Vector3 _dragOffset;

    // The finger may be far away already when the drag begins.
    protected override void OnBeginDragContents(PointerEvent pointer) => _dragOffset = Node.Position - pointer.PressWorldPosition;

    protected override void OnDragContents(PointerEvent pointer) => Node.Position = pointer.WorldPosition + _dragOffset;
}
