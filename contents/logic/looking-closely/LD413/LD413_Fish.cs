namespace Tovana.Contents.Logic.LD413;

/// <summary>A fish that swims about in its water and blows bubbles. It keeps away from others, bounces off whom it bumps into, and turns round at the edge.</summary>
public sealed class LD413_Fish : Component
{
    private const float MaxSpeed = 75, FirstSpeed = 50, MinSpeed = 30, Steering = 190, Elbowroom = 190, ShakeSeconds = 0.5f, ShortBump = 25, LongBump = 50, BumpSeconds = 0.45f, Touching = 0.8f;

    private static readonly ParticleSettings s_breath = Particles.Bubbles with { Area = new(20, 0), Rate = 0.6f, Size = (10, 24), Life = (0.9f, 1.6f), Speed = (60, 110) };

    private Rect _water;
    private Vector2 _velocity, _size;
    private float _shaken, _bumped;
    private ParticleSystem _breath = null!;
    private Collider _area = null!;

    /// <summary>Which kind it is; 0 is wanted.</summary>
    public int fishType;

    public SkeletonRenderer look = null!;

    /// <summary>Told where it bumps into another one.</summary>
    public event Action<Vector3>? Bumped;

    /// <summary>Whether it swims about: it has come, and isn't caught yet.</summary>
    public bool IsFree
    {
        get;
        set
        {
            field = value;
            _breath.Node.IsSwitchedOn = value;
        }
    }

    /// <summary>Whom it has to avoid; itself may be among them.</summary>
    public IReadOnlyList<LD413_Fish> School { get; set; } = [];

    public static LD413_Fish Add(Node parent, SkeletonData kind, int fishType, Vector2 at, Rect water, float size, int order)
    {
        var fish = new Node(kind.Name, parent) { LocalPosition = new(at, 0) }.Add<LD413_Fish>();
        (fish._water, fish.fishType) = (water, fishType);
        var scale = size / MathF.Max(kind.Bounds.Width, kind.Bounds.Height);
        fish.look = fish.Node.Figure(kind, -kind.Bounds.Center * scale, scale, order);
        fish.look.State.Set(0, "swim", loop: true);
        fish._size = new Vector2(kind.Bounds.Width, kind.Bounds.Height) * scale;
        fish._breath = fish.Node.Effect(s_breath, order: order);
        (fish._breath.PlaysAtOnce, fish._breath.Node.IsSwitchedOn) = (true, false);
        fish._area = fish.Node.Area(fish._size);
        return fish;
    }

    /// <summary>Whether a finger touches it, or what is in front of it.</summary>
    public bool IsBelow(Vector2 finger) => _area.Bounds.Contains(finger);

    /// <summary>Another fish was wanted.</summary>
    public void Shake()
    {
        _shaken = ShakeSeconds;
        look.State.PlayOnce("wrong");
        Node.SayNo();
    }

    protected override void OnStart() => _velocity = new(Game.Random.Pick([-1, 1]) * Game.Random.Range(MinSpeed, FirstSpeed), Game.Random.Range(-MinSpeed, MinSpeed));

    protected override void OnUpdate()
    {
        var step = Game.Clock.Step;
        (_shaken, _bumped) = (_shaken - step, _bumped - step);
        // Whom the hand points at waits for the child.
        if (!IsFree || _shaken > 0 || Node.FindAbove<ShareData>()?.HandGuide is { Sequence.IsActive: true })
            return;
        var place = Node.LocalPosition.AsVector2();
        if (_bumped <= 0)
        {
            _velocity += Separation(place) * (Steering * step);
            _velocity = Vector2.Normalize(_velocity) * Math.Clamp(_velocity.Length(), MinSpeed, MaxSpeed);
            if (School.FirstOrDefault(Touches) is { } other)
                BounceOff(other);
        }
        // Once round at the edge, it keeps its course.
        if (place.X < _water.Left && _velocity.X < 0 || place.X > _water.Right && _velocity.X > 0)
            _velocity.X = -_velocity.X;
        if (place.Y < _water.Bottom && _velocity.Y < 0 || place.Y > _water.Top && _velocity.Y > 0)
            _velocity.Y = -_velocity.Y;
        Node.LocalPosition += new Vector3(_velocity * step, 0);
        look.Skeleton.ScaleX = _velocity.X < 0 ? -1 : 1;
    }

    private bool Touches(LD413_Fish other)
    {
        var apart = Vector2.Abs((other.Node.LocalPosition - Node.LocalPosition).AsVector2()) * 2 / Touching;
        return other != this && other.IsFree && apart.X < _size.X + other._size.X && apart.Y < _size.Y + other._size.Y;
    }

    private void BounceOff(LD413_Fish other)
    {
        var way = Vector2.Normalize((Node.LocalPosition - other.Node.LocalPosition).AsVector2() + new Vector2(0.01f, 0));
        (_velocity, other._velocity) = (way * BumpSpeed(), -way * BumpSpeed());
        _bumped = other._bumped = BumpSeconds;
        Bumped?.Invoke((Node.Position + other.Node.Position) / 2);
    }

    /// <summary>Nobody knows how far they are thrown back.</summary>
    private float BumpSpeed() => Game.Random.Range(ShortBump, LongBump) / BumpSeconds;

    /// <summary>Away from those who are near, the nearer the more; also from one that waits for the hook.</summary>
    private Vector2 Separation(Vector2 place)
    {
        var away = Vector2.Zero;
        foreach (var other in School)
        {
            var way = place - other.Node.LocalPosition.AsVector2();
            if (other != this && other.Node.Parent == Node.Parent && way.Length() is > 0.01f and < Elbowroom)
                away += way / way.Length() * (1 - (way.Length() / Elbowroom));
        }
        return away;
    }
}
