namespace Tovana.Modules.Pabbo;

/// <summary>
/// A toy to throw and to pile up. In the hand it is upright and touches nothing; then it flies as fast as the hand was, falls, and comes to lie on
/// whatever is solid.
/// </summary>
public sealed class PabboPhysics_Throw : DragObject
{
    private const float Fastest = 2500, Wall = 200, OutOfReach = 3000;

    private static readonly Vector2 s_down = new(0, -1000);

    private readonly Momentum _hand = new();

    /// <summary>Whether it rolls.</summary>
    public bool isRound;

    private Body _body = null!;
    private Collider _shape = null!;

    /// <summary>A floor, and walls at the edges of the screen: without them, toys are soon lost.</summary>
    public static void AddRoom(Node stage, float floor)
    {
        var edge = stage.Game.Screen.Width / 2;
        var room = new Node("room", stage);
        Add(new(2 * (edge + Wall), Wall), new(0, floor - (Wall / 2)));
        Add(new(Wall, OutOfReach), new(-edge - (Wall / 2), floor + (OutOfReach / 2)));
        Add(new(Wall, OutOfReach), new(edge + (Wall / 2), floor + (OutOfReach / 2)));

        void Add(Vector2 size, Vector2 middle) => room.Add<BoxCollider>(wall => (wall.Size, wall.Offset) = (size, middle));
    }

    public override bool CanBeginDrag(PointerEvent pointer) => Interact.Above(Node) is null or { CanInteractAndNotInteracting: true } && base.CanBeginDrag(pointer);

    protected override void OnCreate()
    {
        var area = Node.Get<Renderer>()?.LocalBounds ?? AreaBelow();
        var shape = new Node("shape", Node);
        _shape = isRound
            ? shape.Add<CircleCollider>(ball => (ball.Radius, ball.Offset) = (area.Width / 2, area.Center))
            : shape.Add<BoxCollider>(box => (box.Size, box.Offset) = (area.Size, area.Center));
        _body = Node.Add<Body>(static body => (body.IsFree, body.Pull, body.Bounce, body.Damping) = (true, s_down, 0.3f, 0.3f));
    }

    /// <summary>A vehicle is put together of several things.</summary>
    private Rect AreaBelow()
    {
        Matrix4x4.Invert(Node.World, out var toNode);
        return Node.ExGetSeenArea() is { } seen ? seen.Transform(toNode) : default;
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        Hold();
        _hand.Begin(Game.Clock.Time, pointer.WorldPosition);
        Interact.Above(Node)?.AddInteractionCount();
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        _hand.Mark(Game.Clock.Time, pointer.WorldPosition);
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        Interact.Above(Node)?.RemoveInteractionCount();
        var flight = _hand.At(Game.Clock.Time);
        LetGo(flight * MathF.Min(1, Fastest / MathF.Max(1, flight.Length())));
    }

    /// <summary>From now on it goes where its node does.</summary>
    internal void Hold() => (_body.IsFree, _shape.Enabled, Node.LocalRotation) = (false, false, Quaternion.Identity);

    /// <summary>It flies on, and falls.</summary>
    internal void LetGo(Vector2 flight)
    {
        _shape.Enabled = true;
        _shape.ExRiseOutOfOthers(Node);
        (_body.IsFree, _body.Velocity) = (true, flight);
    }
}
