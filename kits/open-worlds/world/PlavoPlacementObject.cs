namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>
/// Something in the landscape that the child can carry about. It stays on the ground, and what is nearer is drawn in front of it. Back over
/// the tray it is put away.
/// </summary>
public abstract class PlavoPlacementObject : LoosePiece
{
    /// <summary>Whether the child may put it away.</summary>
    public bool destroyable = true;

    private SortingGroup _group = null!;
    private Vector3 _start;

    protected PlavoPlacementObject() => GoesHome = false;

    /// <summary>Told when the child pulls at it, and it can't be carried now. A finger that trembles as it taps pulls, too.</summary>
    public event Action? Refused;

    /// <summary>Whether it rides by or slides, and can't be touched meanwhile.</summary>
    public bool IsBusy
    {
        get;
        set
        {
            field = value;
            _start = Node.Position;
        }
    }

    /// <summary>Where it belongs; whoever rides about belongs to where the ride began.</summary>
    internal Vector3 KeptAt => IsBusy ? _start : Node.Position;

    /// <summary>Whether the child has pulled it out of the tray, and has not put it down yet.</summary>
    public bool IsNew { get; internal set; }

    /// <summary>Whether the child holds it over the tray.</summary>
    public bool IsOverTray { get; private set; }

    /// <summary>Whether it can only be moved over the ground, and not through the air.</summary>
    protected virtual bool StaysOnGround => true;

    /// <summary>Whether one sees it fly back into the tray when it can't stay where it was let go. Else it just vanishes.</summary>
    public virtual bool FliesBack => true;

    /// <summary>What is higher is drawn before the others.</summary>
    protected virtual int Depth => (int)-Node.Position.Y;

    protected override bool IsTouchable => !IsBusy;

    protected PlavoOpenWorldShareData World => Node.FindAbove<PlavoOpenWorldShareData>()!;

    /// <summary>The number by which the lecture keeps it.</summary>
    public abstract int GetObjectType();

    /// <summary>Tells whether it may stay where it is, and then does what it means to be there.</summary>
    public virtual bool CheckPlacement() => World.openWorldMap.IsOnGround(Node.Position);

    /// <summary>Whether it comes down to the ground and stays there, though it doesn't belong there. Else it goes back.</summary>
    internal virtual bool FallsDown() => false;

    public override bool CanBeginDrag(PointerEvent pointer) => pointer.Button == PointerButton.Left && base.CanBeginDrag(pointer);

    public override void OnBeginDrag(PointerEvent pointer)
    {
        base.OnBeginDrag(pointer);
        if (!IsDragging && IsTouchable && Interact.Above(Node) is { CanInteractAndNotInteracting: true })
            Refused?.Invoke();
    }

    /// <summary>Comes to a place in the landscape. Only what stays on the ground is brought down to it.</summary>
    internal virtual void MoveTo(Vector3 place) => Node.Position = StaysOnGround ? World.openWorldMap.GetClosestPoint(place) : place;

    /// <summary>Comes to the ground beside somebody. What hangs, flies or is worn has its own places, and stays where it is.</summary>
    internal void StandBeside(Vector3 place)
    {
        if (StaysOnGround)
            MoveTo(place);
    }

    /// <summary>Comes into the hand of a child who has pulled it out of the tray: the finger holds its middle.</summary>
    internal void TakeInHand(PointerEvent pointer)
    {
        Node.Position = pointer.PressWorldPosition - (Node.ExGetSeenMiddle() - Node.Position);
        OnBeginDrag(pointer);
        OnDrag(pointer);
    }

    /// <summary>Whoever pulls somebody's speech bubble has the friend in hand, and not the bubble.</summary>
    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        if (IsNew)
            SoundLoader.PlaySfxFromKey(PlavoOpenWorldSoundKey.mm401_01_pickup);
        base.OnBeginDragContents(pointer);
        if (Node.Get<PlavoOpenWorldGuideObject>() is { } guide && pointer.PressWorldPosition.Y > guide.Head)
            dragOffset = Node.Position - guide.Middle;
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        IsOverTray = World.ObjectCreator.Covers(pointer.Position);
        if (!IsOverTray)
            MoveTo(Node.Position);
    }

    /// <summary>What is pulled out of the tray and pushed back at once was not tapped.</summary>
    protected override bool IsTap(PointerEvent pointer) => !IsOverTray && base.IsTap(pointer);

    protected override void OnCreate() => _group = Node.GetOrAdd<SortingGroup>();

    protected override void OnLateUpdate()
    {
        _group.SortingLayer = SortingLayers.Object;
        if (!IsDragging && !IsGoingHome)
            _group.SortingOrder = Depth;
    }
}
