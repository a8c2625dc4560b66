namespace Tovana.Modules.Drives;

/// <summary>
/// The whole screen: as long as a finger rests before the car, it drives on, and behind its middle it brakes and backs up. With one finger on either side
/// it is held back, until it leaps. Arrows before the car show where, and grow where a finger rests.
/// </summary>
public sealed class DriveTouch : Component, IPointerDown, IPointerUp, IOpenFor, IMakesWay
{
    private const float MarkHeight = 150, BeforeCar = 150, MarkY = 120, Behind = 5, Touched = 1.25f;

    private readonly List<Held> _held = [];

    private SpriteRenderer _ahead = null!, _behind = null!;

    public DriveCar car = null!;

    /// <summary>Whether only what is pressed in the child's turn leads on, and of two buttons the first one, until either is let go.</summary>
    public bool isStrict;

    /// <summary>What is held to drive on.</summary>
    public Node Forward { get; internal set; } = null!;

    /// <summary>Whether of several fingers only the last one counts, so that nothing holds the car back.</summary>
    public bool FollowsLast { get; set; }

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
            (touch._ahead, touch._behind) = (Mark(car.Node), Mark(car.Node));
        });
    }

    public bool IsOpenFor(PointerTargetKind kind) => kind == PointerTargetKind.Tap && Gate is { CanInteract: true } && car.IsFree;

    /// <summary>Also heard while the car has to wait: it goes on as soon as it may.</summary>
    public void OnPointerDown(PointerEvent pointer) => Press(pointer, isOnPedal: false);

    public void OnPointerUp(PointerEvent pointer) => LetGo(pointer);

    /// <param name="finger">What comes down.</param>
    /// <param name="isOnPedal">Whether on a button instead of the road: then it drives to the side of the screen on which it is.</param>
    internal void Press(PointerEvent finger, bool isOnPedal)
    {
        // A hand that rests beside a button drives nothing as long as that is held.
        if ((!isOnPedal || isStrict) && _held.Exists(static held => held.IsOnPedal))
            return;
        if (isStrict && Gate is { CanInteract: false })
            return;
        var wasHeld = _held.Count > 0;
        if (isOnPedal)
            _held.RemoveAll(static held => !held.IsOnPedal);
        _held.Add(new(finger, isOnPedal));
        if (wasHeld)
            return;
        SoundLoader.PlaySfxFromKey(Driving_SoundKey.pedal);
        Gate?.AddInteractionCount();
        Gate?.ClickInteraction();
    }

    internal void LetGo(PointerEvent finger)
    {
        if (_held.RemoveAll(held => held.Finger == finger) > 0 && _held.Count == 0)
            Gate?.RemoveInteractionCount();
    }

    /// <summary>Whether a button is held that leads this way.</summary>
    internal bool IsPedalHeld(int direction) => _held.Exists(held => held.IsOnPedal && WayOf(held) == direction);

    protected override void OnUpdate()
    {
        var (isDriven, isBraked) = (IsHeld(1), IsHeld(-1));
        car.IsHeldBack = isDriven && _held.Exists(held => Counts(held) && WayOf(held) < 0);
        car.Direction = isDriven ? 1 : _held.Count > 0 ? -1 : 0;
        // A button shows by itself which way it leads.
        var isShown = car.IsFree && !_held.Exists(static held => held.IsOnPedal);
        Show(_ahead, 1, car.Direction == 0 ? IsOnRoad && IsOpenFor(PointerTargetKind.Tap) : isShown && car.Direction > 0, isDriven);
        Show(_behind, -1, isShown && (car.Direction < 0 || isBraked), isBraked);
        if (IsOnRoad)
            Forward.Position = car.Node.Position + new Vector3(car.X - car.Rear + BeforeCar, MarkY, 0);
    }

    protected override void OnDisable() => LetGo();

    internal void LetGo()
    {
        foreach (var held in _held.ToArray())
            LetGo(held.Finger);
        car.IsHeldBack = false;
    }

    private static SpriteRenderer Mark(Node car)
    {
        var mark = car.Picture(s_mark, new(0, MarkY), MarkHeight, order: 200);
        mark.Node.IsSwitchedOn = false;
        return mark;
    }

    /// <summary>It calls until a finger rests there; then it is larger, and calm.</summary>
    private void Show(SpriteRenderer mark, int way, bool isShown, bool isTouched)
    {
        mark.Node.IsSwitchedOn = isShown;
        mark.Node.LocalPosition = new(way * (car.X - car.Rear + BeforeCar), MarkY, 0);
        var size = isTouched ? Touched : 1;
        mark.Node.LocalScale = new(way * size, size, 1);
        mark.Color = Color.White.WithAlpha(isTouched ? 1 : 0.8f + (0.2f * MathF.Sin((float)Game.Clock.Time * 9)));
    }

    private bool IsHeld(int way) => _held.Exists(held => Counts(held) && WayOf(held) == way);

    /// <summary>Of several buttons only the one that was pressed last.</summary>
    private bool Counts(Held held) => held == _held[^1] || (!held.IsOnPedal && !FollowsLast);

    private int WayOf(Held held) => (held.IsOnPedal ? held.Finger.Position.X < Game.Screen.Width / 2 : held.Finger.WorldPosition.X < car.X) ? -1 : 1;

    private static readonly Picture s_mark = Picture.Draw("arrows on a road", 210, 150, static p =>
    {
        foreach (var x in new[] { -62, 0, 62 })
        {
            var arrow = Shape.Draw(o => o.Move(x - 18, 46).Line(x + 20, 0).Line(x - 18, -46));
            p.Stroke(arrow, Color.White, 36);
            p.Stroke(arrow, Colors.Orange, 20);
        }
    });

    private sealed record Held(PointerEvent Finger, bool IsOnPedal);
}
