namespace Tovana.Modules.Drives;

/// <summary>A car on a road, or whatever else goes along. It gathers speed as long as it is pushed, rolls on, and stops softly where it has to.</summary>
public sealed class DriveCar : Component
{
    /// <summary>Units in a second.</summary>
    public const float TopSpeed = 1050;

    private const float Push = 1900, Slowing = 0.98f, Still = 12;

    /// <summary>A stop draws the car the more, the farther it is; so quickly the car takes on that speed.</summary>
    private const float Draw = 3.6f, Braking = 16;

    /// <summary>Held back while it is pushed, it slows down so quickly, and leaps so much faster when it is let go, at most.</summary>
    private const float HeldBack = 3, Leap = 700;

    /// <summary>The wheels are so far from the middle, as a share of half its length.</summary>
    private const float WheelAt = 0.62f;

    private Hum? _engine;
    private float? _stop;
    private float _held, _road;

    public Ride ride = null!;

    /// <summary>The key of what it hums, faster and louder with its speed. Without one it is silent.</summary>
    public string sound = Driving_SoundKey.engine;

    /// <summary>What it goes over.</summary>
    public IReadOnlyList<RoadHill> hills = [];

    /// <summary>So strongly a slope holds it back or lets it roll. Without this, hills only lift it.</summary>
    public float weight;

    /// <summary>It never gets further back than this.</summary>
    public float Leftmost { get; set; } = float.MinValue;

    /// <summary>Where it is pushed: 1 is forward, -1 back, 0 lets it roll.</summary>
    public int Direction { get; set; }

    /// <summary>So quickly it slows down when nothing pushes it. A car rolls on for a while.</summary>
    public float Rolling { get; set; } = Slowing;

    /// <summary>Whether something holds it back.</summary>
    public bool IsHeldBack { get; set; }

    /// <summary>Held back while it is pushed, its wheels spin, and it leaps when it is let go.</summary>
    public bool Spins => IsHeldBack && IsFree && Direction > 0;

    /// <summary>Units in a second, below 0 when it backs up.</summary>
    public float Speed { get; private set; }

    /// <summary>Its speed as a share of the highest.</summary>
    public float Share => Speed / TopSpeed;

    /// <summary>Where its middle is on the road.</summary>
    public float X => Node.Position.X;

    /// <summary>Whether it is a car, whose brakes squeal and whose horn hoots.</summary>
    internal bool IsCar => sound == Driving_SoundKey.engine;

    /// <summary>What lies below a car; whoever lifts the car leaves it on the road. Other vehicles have none.</summary>
    public Node? Shadow { get; internal set; }

    /// <summary>Whether it goes where it is pushed; if not, it stops or stands.</summary>
    public bool IsFree => _stop is null;

    /// <summary>How much higher its front wheel stands than the back one, as a share of what lies between.</summary>
    private float Slope => (HeightAt(X + ToWheel) - HeightAt(X - ToWheel)) / (ToWheel * 2);

    private float HalfWidth => ride.Front.Data!.Bounds.Width * ride.Front.Size / 2;

    public float Rear => X - HalfWidth;

    /// <summary>How far each wheel is from the middle.</summary>
    public float ToWheel => HalfWidth * WheelAt;

    /// <summary>Stops there, and stays until it may go on.</summary>
    public void StopAt(float x) => _stop = x;

    /// <summary>Something soft or wet holds the wheels: it goes no faster than this, until it is out again.</summary>
    public void Slow(float speed) => Speed = Math.Clamp(Speed, -speed, speed);

    /// <summary>From now on it goes where it is pushed.</summary>
    public void Go() => _stop = null;

    /// <summary>How high the road is there.</summary>
    public float HeightAt(float x) => hills.Sum(hill => hill.HeightAt(x));

    internal void Move(float seconds)
    {
        if (_stop is { } stop)
            Speed += ((Draw * (stop - X)) - Speed) * (1 - MathF.Exp(-Braking * seconds));
        else if (Spins)
            (Speed, _held) = (Speed * MathF.Exp(-HeldBack * seconds), MathF.Min(1, _held + seconds));
        else
            (Speed, _held) = (Speed + (((Push * Direction) - (weight * Slope) - ((Direction == 0 ? Rolling : Slowing) * Speed)) * seconds) + (_held * Leap), 0);
        Speed = Math.Clamp(Speed, -TopSpeed, TopSpeed);
        var x = MathF.Max(Leftmost, X + (Speed * seconds));
        if (x == Leftmost)
            Speed = MathF.Max(0, Speed);
        Node.ExSetPositionX(x);
        Climb();
        Animate();
    }

    protected override void OnCreate() => (_stop, _road) = (X, Node.LocalPosition.Y);

    protected override void OnStart()
    {
        if (IsCar)
            Node.Add<CarBody>(body => body.car = this);
        // A propeller or a motor is only heard as long as it turns, the engine of a car before that, too.
        if (sound.Length > 0)
            _engine = Node.Add<Hum>(hum => (hum.sound, hum.idleVolume) = (sound, IsCar ? hum.idleVolume : 0));
    }

    /// <summary>Both wheels stay on the road, however it rises.</summary>
    private void Climb()
    {
        if (hills.Count == 0)
            return;
        var (back, front) = (HeightAt(X - ToWheel), HeightAt(X + ToWheel));
        Node.LocalPosition = new(Node.LocalPosition.X, _road + ((back + front) / 2), Node.LocalPosition.Z);
        Node.LocalAngles = new(0, 0, MathF.Atan2(front - back, ToWheel * 2) * 180 / MathF.PI);
    }

    /// <summary>Its wheels turn as fast as it goes, by themselves.</summary>
    private void Animate()
    {
        var name = MathF.Abs(Speed) > Still ? "move" : "idle";
        if (ride.Front.State.Current()?.Is(name) != true)
            ride.Front.State.Set(0, name, loop: true);
        _engine?.Show(Share);
    }
}
