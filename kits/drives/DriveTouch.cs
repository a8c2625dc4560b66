namespace Tovana.Modules.Drives;

/// <summary>
/// The whole screen: as long as a finger rests before the car, it drives on, and behind the car it backs up. Arrows before the car show where.
/// </summary>
public sealed class DriveTouch : Component, IPointerDown, IPointerUp, IOpenFor, IMakesWay
{
    private const float MarkHeight = 150, BeforeCar = 150, MarkY = 120, Behind = 5;

    /// <summary>So long even a tap drives on: little fingers tap.</summary>
    private const float LeastPush = 0.7f;

    private SpriteRenderer _mark = null!;
    private bool _isHeld;
    private PointerEvent? _finger, _brake;
    private int _direction;
    private float _pushed = float.MaxValue;

    public DriveCar car = null!;

    /// <summary>What is held to drive on.</summary>
    public Node Forward { get; internal set; } = null!;

    private Interact? Gate => Interact.Above(Node);

    /// <summary>Whether there are no buttons to hold instead of the road.</summary>
    private bool IsOnRoad => Forward.Parent == Node;

    /// <summary>Lets a car be driven in a stage.</summary>
    public static DriveTouch Add(Node parent, DriveCar car)
    {
        var node = new Node("road ahead", parent) { LocalPosition = new(0, 0, Behind) };
        node.Add<AtEdge>();
        node.Area(new(2600, Screen.Height));
        return node.Add<DriveTouch>(touch =>
        {
            (touch.car, touch.Forward) = (car, new Node("road before the car", node));
            touch._mark = car.Node.Picture(s_mark, new(0, MarkY), MarkHeight, order: 200);
            touch._mark.Node.IsSwitchedOn = false;
        });
    }

    public bool IsOpenFor(PointerTargetKind kind) => kind == PointerTargetKind.Tap && Gate is { CanInteract: true } && car.IsFree;

    /// <summary>Also heard while the car has to wait: it goes on as soon as it may. A second finger behind the car holds it back.</summary>
    public void OnPointerDown(PointerEvent pointer)
    {
        if (!_isHeld)
            _finger = pointer;
        else if (pointer != _finger && IsBehind(pointer))
            (_brake, car.IsHeldBack) = (pointer, true);
        Press(0);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (pointer == _brake)
            (_brake, car.IsHeldBack) = (null, false);
        else if (pointer == _finger || _finger is null)
            LetGo();
    }

    /// <summary>A button is held instead of the road: -1 backs up, 1 drives on, and with 0 the finger's place decides.</summary>
    internal void Press(int direction)
    {
        if (_isHeld)
            return;
        (_isHeld, _pushed, _direction) = (true, 0, direction);
        SoundLoader.PlaySfxFromKey(Driving_SoundKey.pedal);
        Gate?.AddInteractionCount();
        Gate?.ClickInteraction();
    }

    /// <summary>The held button becomes the other one. Tells whether it wasn't that already.</summary>
    internal bool Turn(int direction)
    {
        if (!_isHeld || _direction == 0 || _direction == direction)
            return false;
        _direction = direction;
        return true;
    }

    protected override void OnUpdate()
    {
        _pushed += Game.Clock.Step;
        if (_isHeld)
            car.Direction = _direction != 0 ? _direction : _finger is { } finger && IsBehind(finger) ? -1 : 1;
        else if (_pushed > LeastPush)
            car.Direction = 0;
        // A button shows by itself which way it leads.
        var way = car.Direction < 0 ? -1 : 1;
        _mark.Node.IsSwitchedOn = car.Direction != 0 ? car.IsFree && _direction == 0 : IsOnRoad && IsOpenFor(PointerTargetKind.Tap);
        _mark.Node.LocalPosition = new(way * (car.X - car.Rear + BeforeCar), MarkY, 0);
        _mark.Node.LocalScale = new(way, 1, 1);
        if (IsOnRoad)
            Forward.Position = car.Node.Position + new Vector3(car.X - car.Rear + BeforeCar, MarkY, 0);
        _mark.Color = Color.White.WithAlpha(0.8f + (0.2f * MathF.Sin((float)Game.Clock.Time * 9)));
    }

    protected override void OnDisable() => LetGo();

    internal void LetGo()
    {
        if (!_isHeld)
            return;
        (_isHeld, _finger, _brake, car.IsHeldBack) = (false, null, null, false);
        Gate?.RemoveInteractionCount();
    }

    private bool IsBehind(PointerEvent finger) => finger.WorldPosition.X < car.Rear;

    private static readonly Picture s_mark = Picture.Draw("arrows on a road", 210, 150, static p =>
    {
        foreach (var x in new[] { -62, 0, 62 })
        {
            var arrow = Shape.Draw(o => o.Move(x - 18, 46).Line(x + 20, 0).Line(x - 18, -46));
            p.Stroke(arrow, Color.White, 36);
            p.Stroke(arrow, Colors.Orange, 20);
        }
    });
}
