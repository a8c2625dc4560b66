namespace Tovana.Modules.Drives;

/// <summary>A sign that says its number when the child touches it while the car stands. Whoever keeps the finger there drives on, as anywhere on the road.</summary>
internal sealed class TalkingSign : Component, IPointerDown, IPointerUp, IOpenFor
{
    /// <summary>A car that only just rolls stands for whoever looks at it.</summary>
    private const float HoldSeconds = 1, Still = 60;

    private static readonly Vector2 s_size = new(400, 290), s_middle = new(0, 375);

    private PointerEvent? _finger;
    private float _held;

    public DriveStage stage = null!;

    /// <summary>There is none before the stage has begun.</summary>
    private DriveTouch? Road => stage.Node.Find<DriveTouch>();

    public bool IsOpenFor(PointerTargetKind kind) => Road?.IsOpenFor(kind) == true;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (Road is not { } road)
            return;
        var sign = Node.Get<RoadSign>()!;
        if (sign.IsHidden || MathF.Abs(road.car.Speed) > Still)
        {
            road.OnPointerDown(pointer);
            return;
        }
        (_finger, _held) = (pointer, 0);
        // While the car has to wait, its sign is being read anyway.
        if (Interact.Above(Node) is not { CanInteractAndNotInteracting: true } gate || !road.car.IsFree)
            return;
        gate.ClickInteraction();
        stage.Say(sign);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        _finger = null;
        Road?.OnPointerUp(pointer);
    }

    protected override void OnCreate() => Node.Area(s_size, s_middle);

    protected override void OnUpdate()
    {
        if (_finger is not { } finger || (_held += Game.Clock.Step) < HoldSeconds)
            return;
        _finger = null;
        Road?.OnPointerDown(finger);
    }
}
