namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

/// <summary>A command that the child carries into its script. It is held by its middle.</summary>
public class PlavoCommandBlock : DragObject, IPointerClick
{
    /// <summary>How long blocks take to make room for another one.</summary>
    internal const float GlideSeconds = 0.1f;

    private const int OrderInHand = 100;

    /// <summary>The tile, the frame or the tray.</summary>
    public SpriteRenderer body = null!;

    /// <summary>What it shows.</summary>
    public SpriteRenderer? iconImage;

    private SortingGroup _group = null!;

    /// <summary>What it tells to do, in the lecture's own words.</summary>
    public Enum Command { get; internal set; } = null!;

    /// <summary>What the child has chosen for it, such as a colour; null where there is nothing to choose.</summary>
    public virtual Enum? Chosen => null;

    /// <summary>The frame or the script in which it lies; null in the palette and in the hand.</summary>
    public PlavoCommandBlockContainer? ParentBlock { get; internal set; }

    public PlavoCommandBlock? PrevBlock => Neighbour(-1);

    public PlavoCommandBlock? NextBlock => Neighbour(1);

    /// <summary>How wide it lies in the script.</summary>
    public virtual float Width => body.Size.X;

    /// <summary>Whether the lecture has laid it: it can't be taken, and stays when a script fails.</summary>
    public bool IsGiven { get; internal set; }

    /// <summary>What it covers in the world.</summary>
    public Rect Rect => Rect.Around(Node.Position.AsVector2(), new Vector2(Width, body.Size.Y) * Node.Scale.AsVector2());

    /// <summary>Whether it may be taken; not while it glides into a place of its own.</summary>
    internal bool IsHeldBack { get; set; }

    /// <summary>Whether none may be taken.</summary>
    internal Func<bool> IsLocked { get; set; } = static () => false;

    /// <summary>Whether the child has taken it out of the script: then it goes away wherever else it is let go.</summary>
    internal bool IsTakenOut { get; set; }

    /// <summary>Whether it may lie in a frame only, like a tool that is for some things and not for others.</summary>
    internal bool IsForFrames { get; set; }

    /// <summary>Told of a tap, wherever it lies.</summary>
    internal event Action<PointerEvent>? Tapped;

    private Interact? Gate => Interact.Above(Node);

    public override bool CanBeginDrag(PointerEvent pointer) => !IsHeldBack && !IsGiven && !IsLocked() && Gate is null or { CanInteractAndNotInteracting: true } && base.CanBeginDrag(pointer);

    /// <summary>Whoever taps a block of the palette sees that it wants to be carried. What lies in a script has been carried already.</summary>
    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (!pointer.IsTap || Gate is { CanInteractAndNotInteracting: false })
            return;
        if (ParentBlock is null && CanBeginDrag(pointer))
            Gate?.Stir(this);
        Tapped?.Invoke(pointer);
    }

    /// <summary>The last block of the chain in which it lies.</summary>
    public PlavoCommandBlock FindLast() => ParentBlock?.Blocks[^1] ?? this;

    /// <summary>The outermost thing that holds it: the script, or itself.</summary>
    public PlavoCommandBlock FindRoot() => ParentBlock?.FindRoot() ?? this;

    /// <summary>Shows another icon.</summary>
    public void SetIconSprite(Picture icon, float height) => iconImage!.Sprite = BlockPictures.Icon(icon, height);

    /// <summary>Its width with what the child is about to lay into it.</summary>
    internal virtual float WidthWith(Gap? gap) => Width;

    internal void GlideTo(float x, float seconds)
    {
        Game.Tweens.Kill(Node);
        Node.LocalScale = Vector3.One;
        if (seconds > 0)
            Node.MoveLocalTo(new Vector2(x, 0), seconds);
        else
            Node.LocalPosition = new(x, 0, 0);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _group = Node.GetOrAdd<SortingGroup>();
        _group.SortingLayer = SortingLayers.Object;
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        _group.SortingOrder = OrderInHand;
        Gate?.AddInteractionCount();
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        _group.SortingOrder = 0;
        Gate?.RemoveInteractionCount();
    }

    private PlavoCommandBlock? Neighbour(int step)
    {
        if (ParentBlock is not { } parent)
            return null;
        var index = parent.IndexOf(this) + step;
        return index >= 0 && index < parent.Blocks.Count ? parent.Blocks[index] : null;
    }
}
