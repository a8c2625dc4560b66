namespace Tovana.Modules.Drives;

/// <summary>
/// A rope that slopes and sags between two ends, and what goes along it. Buttons, a lever or a script set its <see cref="Direction"/>;
/// where it <see cref="Slides"/>, the slope pulls it.
/// </summary>
public sealed class Ropeway : Component
{
    /// <summary>How strongly a slope pulls and a motor pushes what slides, and how much of its speed that loses in a second.</summary>
    private const float Pull = 1700, Push = 400, Loss = 0.32f;

    /// <summary>So quickly it takes on the speed of its motor, or stops where it is held.</summary>
    private const float Grip = 3.2f;

    /// <summary>Whoever slides into an end comes back with so much of the speed.</summary>
    private const float Bounce = 0.5f;

    private const float ViewPace = 2.2f, PointEvery = 60;

    private readonly Stretches _stretches = new();
    private Swing _swing = null!;
    private Hum? _hum;

    /// <summary>Its ends, seen from its parent.</summary>
    public Vector2 left, right;

    /// <summary>How deep it hangs in the middle, below a straight line. With more than a quarter of what it falls, it rises again before its lower end.</summary>
    public float sag;

    /// <summary>Units in a second with a motor.</summary>
    public float pace = 420;

    /// <summary>The key of what its wheels hum, faster and louder with its speed. Without one it is silent.</summary>
    public string sound = Driving_SoundKey.pulley;

    /// <summary>Where a motor drives it, and how fast: 1 is to the right, -1 to the left, 0 holds it.</summary>
    public float Direction { get; set; }

    /// <summary>Whether nothing holds it, so that the slope pulls it. A motor still helps.</summary>
    public bool Slides { get; set; }

    /// <summary>Where the camera looks, as seen from the wheels; it glides there. Null lets it stay where it is.</summary>
    public Vector2? View { get; set; }

    /// <summary>Between these it goes to and fro: its ends, if nothing else is said.</summary>
    public float Leftmost { get; set; }
    public float Rightmost { get; set; }

    /// <summary>Where it is on its way, from left to right.</summary>
    public float X { get; private set; }

    /// <summary>Units in a second, below 0 to the left.</summary>
    public float Speed { get; private set; }

    /// <summary>On the rope, and slanting with it: for wheels and whatever rolls on it.</summary>
    public Node Wheels { get; private set; } = null!;

    /// <summary>Swings below the wheels when the speed changes: for whoever or whatever hangs there.</summary>
    public Node Hanger { get; private set; } = null!;

    /// <summary>The rope, to be coloured.</summary>
    public LineRenderer Rope { get; private set; } = null!;

    /// <summary>Told in each frame, when it has moved.</summary>
    public event Action? Moved;

    /// <summary>Stretches a rope from end to end. What shall go along it is put below <see cref="Hanger"/> and <see cref="Wheels"/>.</summary>
    /// <param name="parent">The stage, or what outlives it.</param>
    /// <param name="left">Its left end.</param>
    /// <param name="right">Its right end.</param>
    /// <param name="sag">How deep it hangs in the middle, below a straight line.</param>
    /// <param name="order">Of the rope.</param>
    public static Ropeway Add(Node parent, Vector2 left, Vector2 right, float sag, int order = 10)
    {
        var way = new Node("ropeway", parent).Add<Ropeway>(way => (way.left, way.right, way.sag, way.Leftmost, way.Rightmost, way.X) = (left, right, sag, left.X, right.X, left.X));
        way.Build(order);
        return way;
    }

    /// <summary>The place on the rope above or below this one: for whatever hangs or lies on the way.</summary>
    public Vector2 At(float x)
    {
        var share = (x - left.X) / (right.X - left.X);
        return new(x, float.Lerp(left.Y, right.Y, share) - (4 * sag * share * (1 - share)));
    }

    /// <summary>How much the rope rises there for each unit to the right.</summary>
    public float SlopeAt(float x)
    {
        var (length, share) = (right.X - left.X, (x - left.X) / (right.X - left.X));
        return (right.Y - left.Y - (4 * sag * (1 - (2 * share)))) / length;
    }

    /// <summary>Calls this whenever the wheels come onto a stretch of the rope.</summary>
    public void Meet(float from, float to, Action call) => _stretches.Add(from, to, call);

    /// <summary>Lets a wheel roll on the rope.</summary>
    public void Roll(Node wheel, float radius) => Moved += () => wheel.LocalAngles = new(0, 0, -X / radius * 180 / MathF.PI);

    /// <summary>Puts it there, at rest: at the beginning, or wherever a hand has pulled it.</summary>
    public void PutAt(float x)
    {
        (X, Speed) = (Math.Clamp(x, Leftmost, Rightmost), 0);
        Place();
        Look(1);
    }

    protected override void OnStart()
    {
        if (sound.Length > 0)
            _hum = Node.Add<Hum>(hum => (hum.sound, hum.idleVolume) = (sound, 0));
        Look(1);
    }

    protected override void OnUpdate()
    {
        var step = Game.Clock.Step;
        Move(step);
        Place();
        Look(1 - MathF.Exp(-ViewPace * step));
        _hum?.Show(Speed / pace);
        _stretches.Look(X);
        Moved?.Invoke();
    }

    /// <summary>Whoever comes next finds the view as it was.</summary>
    protected override void OnDisable()
    {
        if (View is not null && Game.Screen.MainCamera is { } camera)
            camera.Node.Position = new(0, 0, camera.Node.Position.Z);
    }

    private void Build(int order)
    {
        var pieces = (int)MathF.Ceiling((right.X - left.X) / PointEvery);
        Rope = Node.Add<LineRenderer>(rope =>
        {
            (rope.FollowsNode, rope.StartWidth, rope.EndWidth, rope.Color) = (true, 12, 12, Color.Rgb(0x6B5744));
            (rope.SortingLayer, rope.SortingOrder) = (SortingLayers.Object, order);
            rope.SetPoints([.. Enumerable.Range(0, pieces + 1).Select(i => new Vector3(At(float.Lerp(left.X, right.X, (float)i / pieces)), 0))]);
        });
        (Wheels, Hanger) = (new("wheels", Node), new("hanger", Node));
        _swing = Hanger.Add<Swing>();
        Place();
    }

    private void Move(float seconds)
    {
        var before = Speed;
        if (Slides)
            Speed += ((Push * Direction) - (Pull * SlopeAt(X)) - (Loss * Speed)) * seconds;
        else
            Speed += ((Direction * pace) - Speed) * (1 - MathF.Exp(-Grip * seconds));
        var x = X + (Speed * seconds);
        X = Math.Clamp(x, Leftmost, Rightmost);
        if (X != x)
            Speed = Slides ? -Speed * Bounce : 0;
        _swing.Push(Speed - before);
    }

    private void Place()
    {
        Wheels.LocalPosition = Hanger.LocalPosition = new(At(X), 0);
        Wheels.LocalAngles = new(0, 0, MathF.Atan(SlopeAt(X)) * 180 / MathF.PI);
    }

    /// <param name="share">How much of the way to where it belongs the camera goes.</param>
    private void Look(float share)
    {
        if (View is not { } view || Game.Screen.MainCamera is not { } camera)
            return;
        var (from, to) = (camera.Node.Position, Wheels.Position.AsVector2() + view);
        camera.Node.Position = new(Vector2.Lerp(from.AsVector2(), to, share), from.Z);
    }
}
