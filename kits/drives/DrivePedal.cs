namespace Tovana.Modules.Drives;

/// <summary>A large arrow at the edge of the screen: the car goes that way as long as it is held.</summary>
public sealed class DrivePedal : Component, IPointerDown, IDrag, IPointerUp, IOpenFor, IShowsOnCard
{
    private const float Size = 230, FromSide = 160, FromBelow = 140;
    private const int Order = 600;

    private DriveTouch _touch = null!;
    private int _direction;

    IEnumerable<Node> IShowsOnCard.NotOnCard => [Node];

    /// <param name="touch">What drives the car.</param>
    /// <param name="direction">1 is forward, at the right edge; -1 back, at the left one.</param>
    /// <param name="color">Of the button.</param>
    public static DrivePedal Add(DriveTouch touch, int direction, Color color)
    {
        var node = new Node(direction > 0 ? "forward" : "back", touch.Node.Parent);
        node.Add<AtEdge>(edge => (edge.Side, edge.Distance) = (new(direction, -1), new(FromSide, FromBelow)));
        node.Picture(Things.Button(direction > 0 ? Symbol.Right : Symbol.Left, color, Size), default, Size, Order);
        node.Area(new(Size));
        if (direction > 0)
            touch.Forward = node;
        return node.Add<DrivePedal>(pedal => (pedal._touch, pedal._direction) = (touch, direction));
    }

    public bool IsOpenFor(PointerTargetKind kind) => _touch.IsOpenFor(kind);

    public void OnPointerDown(PointerEvent pointer)
    {
        Node.ScaleTo(0.9f, 0.1f);
        _touch.Press(_direction);
    }

    /// <summary>A finger that slides over into the other half of the screen means the other arrow.</summary>
    public void OnDrag(PointerEvent pointer)
    {
        var direction = pointer.Position.X < Game.Screen.Size.X / 2 ? -1 : 1;
        if (!_touch.Turn(direction))
            return;
        foreach (var pedal in Node.Parent!.FindAll<DrivePedal>())
            pedal.Node.ScaleTo(pedal._direction == direction ? 0.9f : 1, 0.1f);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        foreach (var pedal in Node.Parent!.FindAll<DrivePedal>())
            pedal.Node.ScaleTo(1, 0.15f);
        _touch.LetGo();
    }

    /// <summary>It may go while a finger still holds it.</summary>
    protected override void OnDisable() => _touch?.LetGo();
}
