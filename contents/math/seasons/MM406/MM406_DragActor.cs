namespace Tovana.Contents.Math.MM406;

/// <summary>A friend who crosses the stage. The child can lift it, also while it listens; let go, it falls back to the floor and goes on.</summary>
public abstract class MM406_DragActor : DragObject
{
    /// <summary>The strip of the floor on which they walk.</summary>
    public const float Front = -310, Back = -270;

    private const float Size = 0.55f, Beyond = 150, FallSpeed = 400;
    private const int Behind = 3, InHand = 60;

    private SortingGroup _layer = null!;
    private Tween? _fall;

    protected SkeletonRenderer Figure { get; private set; } = null!;

    /// <summary>1 for who goes to the right, -1 for who goes to the left.</summary>
    protected abstract int Way { get; }

    private static float Edge => RuskelShareData.CanvasHalfWidth;

    private Interact? Gate => Interact.Above(Node);

    public static T Add<T>(Node stage, SkeletonData friend) where T : MM406_DragActor, new()
    {
        var figure = stage.Figure(friend, default, Size);
        figure.Node.IsSwitchedOn = false;
        return figure.Node.Add<T>(actor => (actor.Figure, actor._layer) = (figure, figure.Node.Add<SortingGroup>(static layer => (layer.SortingLayer, layer.SortingOrder) = (SortingLayers.Object, Behind))));
    }

    /// <summary>Comes in at one side; ends when it has left at the other one, or was sent away.</summary>
    public async Task Cross(float floor)
    {
        Node.LocalPosition = new(-Way * (Edge + Beyond), floor, 0);
        Node.IsSwitchedOn = true;
        Go();
        await Wait.Until(() => !Node.IsSwitchedOn, Lifetime.Token);
    }

    public override bool CanBeginDrag(PointerEvent pointer) =>
        base.CanBeginDrag(pointer) && Gate is { IsInteracting: false } && _fall is not { IsActive: true } && MathF.Abs(Node.Position.X) < Edge - Beyond;

    protected override void OnUpdate()
    {
        if (IsDragging || _fall is { IsActive: true })
            return;
        Move();
        if (Node.LocalPosition.X * Way > Edge + Beyond)
            Node.IsSwitchedOn = false;
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        Gate?.AddInteractionCount();
        _layer.SortingOrder = InHand;
        Lift();
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        if (Node.LocalPosition.Y < Front)
            Node.LocalPosition = Node.LocalPosition with { Y = Front };
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        Gate?.RemoveInteractionCount();
        var height = MathF.Max(0, Node.LocalPosition.Y - Back);
        _fall = Node.MoveBy(new(0, -height), height / FallSpeed).Ease(Ease.Linear).OnComplete(() =>
        {
            _layer.SortingOrder = Behind;
            Land();
            Go();
        });
    }

    /// <summary>Sets out, also again after it was lifted.</summary>
    protected abstract void Go();

    /// <summary>Goes on a little in each frame.</summary>
    protected abstract void Move();

    /// <summary>In the child's hand.</summary>
    protected abstract void Lift();

    protected abstract void Land();
}
