namespace Tovana.Modules.Drives;

/// <summary>Shows how a car is driven: its nose goes up when it sets off and down when it brakes, its tyres leave dust and marks, and who backs up looks back.</summary>
internal sealed class CarBody : Component
{
    private const float MostLean = 4, FullPush = 2400, LeanPace = 8, Braked = 1400, Rolling = 60, MarksFrom = 1f / 3;
    /// <summary>How fast a wheel spins when the car is held back, in degrees a second.</summary>
    private const float SpinPace = 1400;

    private const float LightHeight = 118, MarkSeconds = 3;

    private Node _frame = null!, _backWheel = null!;
    private Node _light = null!;
    private ParticleSystem _dust = null!;
    private TrailRenderer _marks = null!;
    private float _lean, _speed;

    public DriveCar car = null!;

    /// <summary>Whether it is slowed down, not only rolling out.</summary>
    private bool IsBraking(float push) => MathF.Abs(car.Speed) > Rolling && push * MathF.Sign(car.Speed) < -Braked;

    protected override void OnStart()
    {
        (_frame, _backWheel) = (car.ride.Front.Bone("frame"), car.ride.Front.Bone("wheel1"));
        _light = Node.Picture(s_light, new(car.Rear - car.X + 16, LightHeight), order: 210).Node;
        _light.IsSwitchedOn = false;
        _dust = Node.Effect(s_dust, "dust", new(-car.ToWheel, 14), order: 220);
        _marks = new Node("tyre marks", Node) { LocalPosition = new(-car.ToWheel, 4, 0) }.Add<TrailRenderer>(static marks =>
        {
            (marks.Time, marks.IsEmitting, marks.StartWidth, marks.EndWidth) = (MarkSeconds, false, 12, 12);
            (marks.Color, marks.SortingLayer, marks.SortingOrder) = (Color.Rgb(0x4A4E5E).WithAlpha(0.45f), SortingLayers.Object, 2);
        });
    }

    protected override void OnUpdate()
    {
        var step = Game.Clock.Step;
        if (step <= 0)
            return;
        var push = (car.Speed - _speed) / step;
        _speed = car.Speed;
        Lean(car.Spins ? MostLean : Math.Clamp(push / FullPush, -1, 1) * MostLean, step);
        var isBraking = IsBraking(push);
        _light.IsSwitchedOn = isBraking || car.Spins;
        _marks.IsEmitting = isBraking && MathF.Abs(car.Share) > MarksFrom;
        if ((isBraking || car.Spins) && !_dust.Node.IsSwitchedOn)
            _dust.PlayOnce();
        if (car.Spins)
            _backWheel.LocalAngles -= new Vector3(0, 0, SpinPace * step);
        LookWhereItGoes();
    }

    /// <summary>The body leans with all who sit in it, on top of its own rocking; the wheels stay on the road.</summary>
    private void Lean(float degrees, float step)
    {
        var turn = (degrees - _lean) * (1 - MathF.Exp(-LeanPace * step));
        _lean += turn;
        _frame.LocalAngles += new Vector3(0, 0, turn);
    }

    private void LookWhereItGoes()
    {
        foreach (var seat in car.ride.Seats)
            if (seat.Find<SkeletonRenderer>() is { Data: not null } rider)
                rider.Skeleton.ScaleX = car.Speed < -Rolling ? -1 : 1;
    }

    private static readonly ParticleSettings s_dust = Particles.Smoke with
    {
        Loops = false,
        Duration = 0.35f,
        Rate = 26,
        Life = (0.4f, 0.7f),
        Size = (50, 90),
        Direction = 160,
        Spread = 40,
    };

    private static readonly Picture s_light = Picture.Draw("brake light", 90, 90, static p =>
    {
        p.Fill(Shape.Circle(Vector2.Zero, 42), Color.Rgb(0xFF5A4F).WithAlpha(0.25f));
        p.Fill(Shape.Circle(Vector2.Zero, 26), Color.Rgb(0xFF5A4F).WithAlpha(0.45f));
        p.Fill(Shape.Circle(Vector2.Zero, 12), Color.Rgb(0xFF6B5E));
    });
}
