namespace Tovana.Modules.Common.Selk;

/// <summary>A thing that follows the finger, above all others, within an area if it has one.</summary>
public class CodingDraggableObject : DragStreams
{
    private Node? _dragTarget;
    private Renderer? _renderer;
    private Vector3 _beginDragPosition;
    private int _sortingOrderNormal, _sortingOrderOnDrag;
    private bool _positionUpdate = true;
    private Rect? _dragBoundary;

    /// <summary>What moves: its own node unless another was set.</summary>
    public Node DragTargetObject => _dragTarget.Alive() ? _dragTarget : Node;

    public void Setup(Node? dragTarget, int sortingOrderOnDrag, bool enableDrag = true)
    {
        if (dragTarget is not null)
            (_dragTarget, Grip) = (dragTarget, dragTarget.Find<BoxCollider>());
        SetEnableDrag(enableDrag);
        _renderer = DragTargetObject.Get<Renderer>();
        (_sortingOrderNormal, _sortingOrderOnDrag) = (_renderer?.SortingOrder ?? 0, sortingOrderOnDrag);
    }

    /// <summary>The area that the middle of its grip can't leave.</summary>
    public void SetDragBoundary(Rect boundary) => _dragBoundary = boundary;

    /// <summary>Whether it follows the finger, or stays and only tells.</summary>
    public void SetPositionUpdate(bool update) => _positionUpdate = update;

    protected override void OnCreate()
    {
        base.OnCreate();
        Grip ??= Node.Get<BoxCollider>();
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        if (_renderer.Alive())
            _renderer.SortingOrder = _sortingOrderOnDrag;
        _beginDragPosition = pointer.PressWorldPosition - DragTargetObject.Position;
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        if (_positionUpdate)
            DragTargetObject.Position = WithinBoundary(pointer.WorldPosition - _beginDragPosition);
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        if (_renderer.Alive())
            _renderer.SortingOrder = _sortingOrderNormal;
    }

    private Vector3 WithinBoundary(Vector3 position)
    {
        if (_dragBoundary is not { } area || !Grip.Alive())
            return position;
        var lift = DragTargetObject.Position.Y - Grip.Bounds.Center.Y;
        return position with { X = Math.Clamp(position.X, area.Left, area.Right), Y = Math.Clamp(position.Y, area.Bottom + lift, area.Top + lift) };
    }
}
