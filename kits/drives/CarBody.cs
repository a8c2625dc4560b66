namespace Tovana.Modules.Drives;

/// <summary>
/// Shows and lets hear how a car is driven: its nose goes up when it sets off and down when it brakes, its tyres squeal and leave dust and marks,
/// and its riders are startled when it brakes hard, and look back when it backs up.
/// </summary>
internal sealed class CarBody : Component
{
    private const float MostLean = 4, FullPush = 2400, LeanPace = 8, Braked = 1400, Rolling = 60, MarksFrom = 1f / 3;
    /// <summary>How fast a wheel spins when the car is held back, in degrees a second.</summary>
    private const float SpinPace = 1400;

    private const float LightHeight = 118, LampHeight = 144, BeamLength = 300, LampAt = 20, MarkSeconds = 3, ShadowReach = 200;

    /// <summary>So far behind and before its wheels a car has its lights.</summary>
    private const float Overhang = 92;

    private Node _frame = null!, _backWheel = null!, _frontWheel = null!;
    private Node _light = null!, _headlight = null!, _shadow = null!;
    private Hum? _squeal;
    private bool _isPushed, _isSkidding;
    private ParticleSystem _dust = null!;
    private TrailRenderer _marks = null!;
    private float _lean, _speed;

    public DriveCar car = null!;

    /// <summary>Whether it is slowed down, not only rolling out.</summary>
    private bool IsBraking(float push) => MathF.Abs(car.Speed) > Rolling && push * MathF.Sign(car.Speed) < -Braked;

    protected override void OnStart()
    {
        (_frame, _backWheel, _frontWheel) = (car.ride.Front.Bone("frame"), car.ride.Front.Bone("wheel1"), car.ride.Front.Bone("wheel2"));
        car.Shadow = _shadow = Node.Picture(s_shadow, default, order: 3).Node;
        _light = Node.Picture(s_light, new(0, LightHeight), order: 210).Node;
        _headlight = Node.Picture(s_headlight, new(0, LampHeight), order: 210).Node;
        _light.IsSwitchedOn = _headlight.IsSwitchedOn = false;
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
        _light.IsSwitchedOn = isBraking || car.Spins || car.Direction < 0;
        _headlight.IsSwitchedOn = car.Direction > 0;
        _marks.IsEmitting = isBraking && MathF.Abs(car.Share) > MarksFrom;
        if (car.Spins)
            _squeal ??= Node.Add<Hum>(static hum => (hum.sound, hum.idleVolume) = (Driving_SoundKey.spinning, 0));
        _squeal?.Show(car.Spins ? 1 : 0);
        SetOff(car.IsFree && car.Direction != 0);
        Skid(_marks.IsEmitting);
        if ((isBraking || car.Spins) && !_dust.Node.IsSwitchedOn)
            _dust.PlayOnce();
        if (car.Spins)
            _backWheel.LocalAngles -= new Vector3(0, 0, SpinPace * step);
        LookWhereItGoes();
        var (back, front) = (Node.ToLocal(_backWheel.Position).X, Node.ToLocal(_frontWheel.Position).X);
        _light.ExSetLocalPositionX(back - Overhang);
        _headlight.ExSetLocalPositionX(front + Overhang + (BeamLength / 2) - LampAt);
        _shadow.ExSetLocalPositionX((back + front) / 2);
        _shadow.LocalScale = new((front - back + Overhang) / 2 / ShadowReach, 1, 1);
    }

    private void SetOff(bool isPushed)
    {
        if (isPushed && !_isPushed && MathF.Abs(car.Speed) < Rolling)
            SoundLoader.PlaySfxFromKey(Driving_SoundKey.setOff);
        _isPushed = isPushed;
    }

    private void Skid(bool isSkidding)
    {
        if (isSkidding && !_isSkidding)
        {
            SoundLoader.PlaySfxFromKey(Driving_SoundKey.mn512_07_carstop);
            foreach (var rider in Riders)
                rider.State.PlayOnce("surprise", then: "sit");
        }
        _isSkidding = isSkidding;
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
        foreach (var rider in Riders)
            rider.Skeleton.ScaleX = car.Speed < -Rolling ? -1 : 1;
    }

    private IEnumerable<SkeletonRenderer> Riders => car.ride.Seats.Select(static seat => seat.Find<SkeletonRenderer>()).OfType<SkeletonRenderer>().Where(static rider => rider.Data is not null);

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

    private static readonly Color s_beam = Color.Rgb(0xFFF3B0);

    private static readonly Picture s_headlight = Picture.Draw("headlight", BeamLength, 150, static p =>
    {
        var lamp = new Vector2(LampAt - (BeamLength / 2), 0);
        p.Fill(Shape.Polygon(lamp, new(BeamLength / 2, 60), new(BeamLength / 2, -75)), Paint.Linear(lamp, new(BeamLength / 2, 0), s_beam.WithAlpha(0.5f), s_beam.WithAlpha(0)));
        p.Fill(Shape.Circle(lamp, 17), Color.Rgb(0xFFE681).WithAlpha(0.6f));
        p.Fill(Shape.Circle(lamp, 10), Color.Rgb(0xFFF9DC));
    });

    private static readonly Picture s_shadow = Picture.Draw("shadow of a car", ShadowReach * 2, 44, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(ShadowReach * 2, 44))), Colors.Shadow));
}
