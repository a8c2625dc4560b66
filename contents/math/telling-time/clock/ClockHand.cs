namespace Tovana.Contents.Math.Clocks;

/// <summary>A hand of a clock. The child takes it at its tip and leads it round; what it turns is added to the clock's time.</summary>
public sealed class ClockHand : DragEventObject
{
    /// <summary>From the middle of the clock to the tips.</summary>
    internal const float HourReach = 94, MinuteReach = 190;

    /// <summary>The tips lie so far apart that both can be taken when the hands lie one upon the other.</summary>
    private const float Grip = 100;

    /// <summary>So near to the middle, measured in lengths of the hand, a finger points nowhere.</summary>
    private const float Still = 1 / 3f;

    /// <summary>A finger that is suddenly so many degrees farther back has gone straight across the middle.</summary>
    private const float Across = 90;

    private const float DegreesBetweenPoints = 15, Trembling = 9;

    /// <summary>So far a finger moves that only touches.</summary>
    private const float Touching = 20;

    /// <summary>Near the middle of the clock a finger turns a hand and hardly moves: then it has turned it when it was by so many degrees.</summary>
    private const float Turning = 10;

    private float _angle, _degrees;
    private bool _isTurned;

    public TurningClock clock = null!;

    /// <summary>How many minutes go by while it turns once.</summary>
    public float minutesPerTurn;

    /// <summary>What it looks like hangs here, so that it can tremble about the middle of the clock.</summary>
    internal Node Look { get; set; } = null!;

    /// <summary>Whether the child has turned it the last time, and not only touched it.</summary>
    internal bool WasTurned => _isTurned;

    /// <summary>How many minutes beside the place where it comes to rest the child has let it go the last time.</summary>
    internal float Beside { get; set; }

    /// <summary>Where it points at the clock's time, clockwise from the top, in degrees.</summary>
    private float Angle => clock.Minutes % minutesPerTurn * 360 / minutesPerTurn;

    private Interact? Gate => Interact.Above(Node);

    private float Reach => minutesPerTurn > TurningClock.Hour ? HourReach : MinuteReach;

    public override bool CanBeginDrag(PointerEvent pointer) =>
        clock.CanTurn && Gate is null or { CanInteractAndNotInteracting: true } && base.CanBeginDrag(pointer);

    /// <summary>The way of a finger that leads it on by so many minutes, or back.</summary>
    public IReadOnlyList<Vector3> WayTo(float minutes)
    {
        var steps = 1 + (int)(MathF.Abs(minutes) * 360 / minutesPerTurn / DegreesBetweenPoints);
        return [.. Enumerable.Range(0, steps + 1).Select(step =>
        {
            var (sin, cos) = MathF.SinCos((clock.Minutes + (minutes * step / steps)) * MathF.Tau / minutesPerTurn);
            return clock.Node.ToWorld(new Vector3(sin, cos, 0) * Reach);
        })];
    }

    internal void Show() => Node.LocalAngles = new(0, 0, -Angle);

    internal void Wobble() => Look.PunchTurn(Trembling);

    protected override void SetUpCollider()
    {
        if (clock.CanTurn && Node.Get<Collider>() is null)
            Node.Area(new(Grip), new(0, Reach));
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        Gate?.AddInteractionCount();
        (_angle, _degrees, _isTurned) = (AngleOf(pointer.PressWorldPosition) ?? 0, 0, false);
        clock.Take();
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        _isTurned |= Vector3.Distance(pointer.WorldPosition, pointer.PressWorldPosition) > Touching;
        if (AngleOf(pointer.WorldPosition) is not { } angle)
            return;
        // The shorter way round: a finger may have gone over the top.
        var turned = MathF.IEEERemainder(angle - _angle, 360);
        // Across the middle no way round is shorter: then time goes on.
        if (turned < -Across)
            turned += 360;
        clock.Minutes += turned * minutesPerTurn / 360;
        (_angle, _degrees) = (angle, _degrees + turned);
        _isTurned |= MathF.Abs(_degrees) > Turning;
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        Gate?.RemoveInteractionCount();
        clock.LetGo(this, _isTurned);
    }

    /// <summary>Clockwise from the top, in degrees.</summary>
    private float? AngleOf(Vector3 finger)
    {
        var way = clock.Node.ToLocal(finger);
        return new Vector2(way.X, way.Y).Length() < Reach * Still ? null : MathF.Atan2(way.X, way.Y) * 180 / MathF.PI;
    }
}
