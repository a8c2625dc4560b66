namespace Tovana.Modules.Common.Holvan;

/// <summary>Part of an interface that can be chosen, and dragged into a <see cref="DragVessel"/>.</summary>
public sealed partial class DragUnit : IEventGameSubCtrl
{
    /// <summary>Comes with all that it tells.</summary>
    public int orderIndex = 1;

    /// <summary>By this vessels know what they take.</summary>
    public string tag = "";

    public bool canSelect = true, canDrag = true;
    public DragAnchorItems dragAnchor;
    public DropOnVoidItems dropOnVoid = DropOnVoidItems.backToLastPosition;

    /// <summary>Its size while it is dragged, when it lies again, and while a mouse is over it; zero leaves it as it is.</summary>
    public Vector2 onDragSize, onDroppedSize, onPointerOverSize;

    /// <summary>The same for how it is turned, in degrees.</summary>
    public Vector3 onDragRotation, onDropRotation, onPointerOverRotation;

    private Vector2 _unitSize;
    private Vector3 _unitRotation;
    private Node? _ghost;

    /// <summary>What is held under the finger.</summary>
    public enum DragAnchorItems
    {
        clickPosition,
        pivotPosition,
    }

    /// <summary>What becomes of one that is let go beside all vessels.</summary>
    public enum DropOnVoidItems
    {
        kill,
        backToLastPosition,
        stayInReleasePosition,
    }

    /// <summary>Where it was when it was chosen, and goes back to.</summary>
    public Node? StartParent { get; private set; }

    public Vector3 StartUnitPosition { get; private set; }
    public int StartIndexInParent { get; private set; }

    /// <summary>The unit over which it is dragged, and the place of that one in its vessel.</summary>
    public DragUnit? UnitUnderPointer { get; internal set; }

    public int IndexOfUnitUnderPointer { get; internal set; }
    public bool IsBeingDragged { get; private set; }

    /// <summary>Whether no vessel has dealt with it.</summary>
    public bool WasDroppedOnVoid { get; internal set; }

    public DragUnitImage? DragUnitImage { get; internal set; }

    /// <summary>The vessel in which it lies, or null.</summary>
    public DragVessel? ParentDDVessel => Node.Parent?.Get<DragVessel>();

    public bool CanBeDraggedOut => ParentDDVessel is not { IsRunning: true } vessel || !vessel.dragOutDisabledTags.Contains(tag);

    /// <summary>Its place among the others of its vessel where the ghost lies.</summary>
    internal int GhostIndex => _ghost?.SiblingIndex ?? -1;

    private DragCanvas Canvas => field ??= Node.FindAbove<DragCanvas>() ?? throw new InvalidOperationException($"\"{Node.Name}\" lies on no {nameof(DragCanvas)}.");

    private List<DragUnit> Selected => Canvas.SelectedUnits;

    /// <summary>Brings it back, and tells whether it was taken.</summary>
    public void ReturnUnitToLastPosition(bool failMessage = true)
    {
        PutInto(StartParent, StartIndexInParent);
        Node.Position = StartUnitPosition;
        invoke(failMessage ? RSMsg.DFail : RSMsg.DEnd, orderIndex);
    }

    /// <summary>Shows where it would come to lie.</summary>
    public void ShowGhostAtPosition(Node refPosition, int index)
    {
        if (!IsRunning || Canvas.ghostUnit is not { } template)
            return;
        _ghost ??= template.Copy(refPosition);
        _ghost.SetParent(refPosition, keepWorldPlace: false);
        (_ghost.IsSwitchedOn, _ghost.SiblingIndex, _ghost.LocalScale) = (true, index, Vector3.One);
    }

    internal void HideGhost()
    {
        if (_ghost is { } ghost)
            ghost.IsSwitchedOn = false;
    }

    internal void PutInto(Node? parent, int index)
    {
        Node.Parent = parent;
        Node.SiblingIndex = index;
    }

    /// <summary>From now on this is where it is at home.</summary>
    internal void RememberPlace() =>
        (StartParent, StartIndexInParent, StartUnitPosition, _unitSize, _unitRotation) = (Node.Parent, Node.SiblingIndex, Node.Position, Node.Rect!.Size, Node.LocalAngles);

    protected override void OnStart() => RememberPlace();

    protected override void OnDestroy()
    {
        _ghost?.Destroy();
        if (DragUnitImage.Alive())
            DragUnitImage.Node.Destroy();
        Selected.Remove(this);
    }

    /// <summary>What is zero stays as it is.</summary>
    private void Look(Vector2 size, Vector3 rotation)
    {
        if (size != default)
            Node.Rect!.Size = size;
        if (rotation != default)
            Node.LocalAngles = rotation;
    }
}
