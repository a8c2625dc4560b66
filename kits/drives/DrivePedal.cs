namespace Tovana.Modules.Drives;

/// <summary>
/// A large arrow at the edge of the screen: the car goes that way as long as it is held. A finger that slides over the middle of the screen means the other one.
/// </summary>
public sealed class DrivePedal : Component, IPointerDown, IPointerUp, IOpenFor, IMakesWay, IShowsOnCard
{
    private const float Size = 230, FromSide = 160, FromBelow = 140;
    private const int Order = 600;

    private static readonly Picture s_light = Picture.Draw("light behind a pedal", Size * 1.3f, Size * 1.3f, static p =>
    {
        p.Fill(Shape.Circle(Size * 0.64f), Color.White.WithAlpha(0.35f));
        p.Fill(Shape.Circle(Size * 0.58f), Color.White.WithAlpha(0.8f));
    });

    private DriveTouch _touch = null!;
    private Node _light = null!;
    private int _direction;
    private bool _isHeld;

    /// <summary>Whether the hand shows it: then it is lit as if it were held.</summary>
    public bool IsShown { get; set; }

    object IMakesWay.Whole => _touch;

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
        var light = node.Picture(s_light, default, Size * 1.3f, Order - 1).Node;
        light.IsSwitchedOn = false;
        return node.Add<DrivePedal>(pedal => (pedal._touch, pedal._direction, pedal._light) = (touch, direction, light));
    }

    public bool IsOpenFor(PointerTargetKind kind) => _touch.IsOpenFor(kind);

    public void OnPointerDown(PointerEvent pointer) => _touch.Press(pointer, isOnPedal: true);

    public void OnPointerUp(PointerEvent pointer)
    {
        if (_touch.isStrict)
            _touch.LetGo();
        else
            _touch.LetGo(pointer);
    }

    protected override void OnUpdate()
    {
        if ((IsShown || _touch.IsPedalHeld(_direction)) == _isHeld)
            return;
        _light.IsSwitchedOn = _isHeld = !_isHeld;
        Node.ScaleTo(_isHeld ? 0.9f : 1, _isHeld ? 0.1f : 0.15f);
    }

    /// <summary>It may go while a finger still holds it.</summary>
    protected override void OnDisable() => _touch?.LetGo();
}
