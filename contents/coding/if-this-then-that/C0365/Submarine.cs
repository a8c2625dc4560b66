namespace Tovana.Contents.Coding.C0365;

/// <summary>A small submarine with a lamp and a claw below it.</summary>
public sealed class Submarine : RoutineVehicle
{
    /// <summary>How far the claw comes down.</summary>
    public const float Depth = 84;

    private const float Height = 215, ClawRest = 2, Inside = 50, ClawMoves = 0.8f, ClawWaits = 0.3f, LampSeconds = 1.7f;

    private Node _claw = null!, _rope = null!, _light = null!;

    public static Submarine Add(Node parent, Vector2 at)
    {
        var ship = parent.Figure(Vehicles.Get("submarine"), at, height: Height, order: 30);
        ship.Seat(Cast.Vezo);
        ship.Seat(Cast.Komi, 2);
        return ship.Node.Add<Submarine>(own =>
        {
            (own.figure, own.engine, own.skid) = (ship, C0365_SoundKey.PawnMoving, C0365_SoundKey.Brakes);
            own._claw = ship.Node.Picture(SeaPictures.Claw, new(0, ClawRest), order: 28).Node;
            own._rope = ship.Node.Picture(SeaPictures.Rope, default, order: 27).Node;
            own._light = ship.Node.Picture(SeaPictures.Light, new(0, 24 - (SeaPictures.Light.Size.Y / 2)), order: 26).Node;
        });
    }

    /// <summary>Uses a tool, whether it is the right one or not.</summary>
    public async Task Work(C0365CommandType tool, CancellationToken run)
    {
        if (tool == C0365CommandType.Scan)
        {
            SoundLoader.PlaySfxFromKey(C0365_SoundKey.PawnScan);
            _light.IsSwitchedOn = true;
            _light.ScaleTo(1, LampSeconds / 4).From(new Vector3(0.3f, 1, 1)).Ease(Ease.OutBack);
            await Wait.Seconds(LampSeconds, run);
            _light.IsSwitchedOn = false;
            return;
        }
        SoundLoader.PlaySfxFromKey(C0365_SoundKey.PawnGrab1);
        await _claw.MoveBy(new(0, -Depth), ClawMoves).Ease(Ease.InOutSine).Finished(run);
        SoundLoader.PlaySfxFromKey(C0365_SoundKey.PawnGrab3);
        await Wait.Seconds(ClawWaits, run);
        await _claw.MoveBy(new(0, Depth), ClawMoves).Ease(Ease.InOutSine).Finished(run);
    }

    protected override void OnCreate() => _light.IsSwitchedOn = false;

    /// <summary>The rope is as long as the claw is deep.</summary>
    protected override void OnLateUpdate()
    {
        var length = MathF.Max(1, Inside - _claw.LocalPosition.Y);
        (_rope.LocalPosition, _rope.LocalScale) = (new(0, Inside - (length / 2), 0), new(1, length / SeaPictures.Rope.Size.Y, 1));
    }
}
