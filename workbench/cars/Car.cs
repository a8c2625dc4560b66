namespace Tovana.Modules.Car;

/// <summary>A car that stands on its wheels, whatever the road does: each falls and bounces by itself, and the car lies between them. It drives on one of two lanes.</summary>
public sealed class Car : Component
{
    /// <summary>The lanes, seen from the road's upper edge.</summary>
    public const float Lane1st = -14, Lane2nd = -38;

    private const float Still = 2, LanePace = 5, FlickSeconds = 0.35f, LampHeight = 150;

    private readonly Wheel _front = new(), _back = new();
    private SpriteRenderer _lamp = null!;
    private float _lane = Lane1st, _nextLane = Lane1st;

    public DriveCar drive = null!;
    public PabboRoadTripTerrain road = null!;

    /// <summary>Whether it is between two lanes.</summary>
    public bool IsLaneChange => MathF.Abs(_lane - _nextLane) >= Still;

    /// <summary>Goes over to a lane, the sooner, the faster it drives.</summary>
    public void Lane(float lane)
    {
        if (lane != _nextLane)
            SoundLoader.PlaySfxFromKey(Tool_SoundKey.laneChange);
        _nextLane = lane;
    }

    /// <summary>Lifts it above the road, and lets it go.</summary>
    public void Drop(float height)
    {
        _front.Height += height;
        _back.Height += height;
    }

    protected override void OnStart()
    {
        _lamp = Node.Picture(s_lamp, new(drive.ToWheel, LampHeight), order: 220);
        Drop(road.GetHeight(drive.X));
    }

    protected override void OnLateUpdate()
    {
        var seconds = Game.Clock.Step;
        if (IsLaneChange)
            _lane += (_nextLane - _lane) * MathF.Min(1, MathF.Abs(drive.Share) * LanePace * seconds);
        _lamp.Node.IsSwitchedOn = IsLaneChange && Game.Clock.Time % (2 * FlickSeconds) < FlickSeconds;
        _back.Fall(GetHorizon(drive.X - drive.ToWheel), seconds);
        _front.Fall(GetHorizon(drive.X + drive.ToWheel), seconds);
        Node.Position = Node.Position with { Y = (_back.Height + _front.Height) / 2 };
        Node.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(_front.Height - _back.Height, 2 * drive.ToWheel)));
        // However high the car is, its shadow lies on the road.
        if (drive.Shadow is { } shadow)
            (shadow.Position, shadow.Rotation) = (shadow.Position with { Y = GetHorizon(shadow.Position.X) }, Angles.ToRotation(new(0, 0, road.GetAngle(shadow.Position.X))));
    }

    /// <summary>How high the ground is in its lane.</summary>
    private float GetHorizon(float x) => road.GetHeight(x) + _lane;

    private static readonly Picture s_lamp = Picture.Draw("blinking lamp", 60, 60, static p =>
    {
        p.Fill(Shape.Circle(28), Colors.Orange.WithAlpha(0.35f));
        p.Fill(Shape.Circle(15), Colors.Orange);
    });
}
