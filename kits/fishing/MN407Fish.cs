namespace Tovana.Modules.Fishing;

/// <summary>A fish that swims to and fro until somebody takes it.</summary>
public sealed class MN407Fish : MN407Catch
{
    public const float Width = 210;

    private const float Wave = 18, Away = 1700, TurnWay = 15, ShortestRest = 5, LongestRest = 9, ShortestCourse = 3, LongestCourse = 7, Slowest = 0.6f, Fastest = 1.2f, DiveSpeed = 170, TurnSeconds = 0.25f;

    public SkeletonRenderer figure = null!;

    /// <summary>In units a second; below 0 to the left.</summary>
    public float speed;

    /// <summary>The middle of its own water, and how far it swims from there.</summary>
    public float middle, reach;

    /// <summary>Above this height it swims down again, wherever one lets go of it: it never swims through its own hook.</summary>
    public float highest = float.PositiveInfinity;

    /// <summary>How long it is, if that matters: it hangs by its mouth then.</summary>
    public float length;

    /// <summary>How much of the picture stays free of it at the upper edge, also in the child's hand.</summary>
    public float keptFree;

    private float _time, _rest, _turnedAt, _course, _pace = 1;

    /// <summary>Whether it swims; it waits while the task is said.</summary>
    public bool IsSwimming { get; set; }

    /// <summary>A fish of this kind, which swims so far to both sides.</summary>
    public static MN407Fish Add(Node stage, string kind, int number, Vector2 at, float reach, float speed, int? total = null)
    {
        var (fish, data) = (Add<MN407Fish>(stage, number, total, at, new(230, 250), new(0, 120), Color.White), Animals.Get(kind));
        (fish.middle, fish.reach, fish.speed) = (at.X, reach, speed);
        var size = MathF.Min(Width / data.Bounds.Width, 170 / data.Bounds.Height);
        fish.figure = fish.Node.Figure(data, -data.Bounds.Center * size, size, order: 30);
        return fish;
    }

    /// <summary>A fish of this length and without a sign.</summary>
    public static MN407Fish Add(Node stage, string kind, float length, int number, Vector2 at, float reach, float speed)
    {
        var data = Animals.Get(kind);
        var size = length / data.Bounds.Width;
        var fish = Add<MN407Fish>(stage, number, null, at, Vector2.Max(new(length, data.Bounds.Height * size), new(130)), null, Color.White);
        (fish.middle, fish.reach, fish.speed, fish.length) = (at.X, reach, speed, length);
        fish.figure = fish.Node.Figure(data, -data.Bounds.Center * size, size, order: 30);
        return fish;
    }

    /// <summary>Shows that it lives, also on its hook.</summary>
    public void Wriggle()
    {
        _rest = Game.Random.Range(ShortestRest, LongestRest);
        figure.State.PlayOnce("correct");
        figure.Node.PunchTurn();
    }

    /// <summary>Swims aside where another one is, so that each can be seen and taken.</summary>
    public void Evade(MN407Fish other)
    {
        if (other == this || !IsSwimming || !IsFree || other.IsClear || !figure.Bounds.Overlaps(other.figure.Bounds))
            return;
        var way = Node.LocalPosition - other.Node.LocalPosition;
        Node.LocalPosition += (way.Length() > 1 ? Vector3.Normalize(way) : Vector3.UnitY) * MathF.Abs(speed) * Game.Clock.Step;
        StayInView();
    }

    /// <summary>Leaves the water on the nearer side. Its number doesn't matter any more.</summary>
    public void SwimAway(float seconds = 1.8f)
    {
        (IsSwimming, piece.Enabled, place.Room) = (false, false, 0);
        sign?.ExFadeActive(false, 0.3f);
        speed = MathF.CopySign(speed, Node.Position.X);
        Node.MoveBy(new(MathF.Sign(speed) * Away, 0), seconds).Ease(Ease.InQuad);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        piece.OnBeginDragEvent += (_, _) => _turnedAt = Node.LocalPosition.X;
        piece.OnDragEvent += (_, _) =>
        {
            StayInView();
            LookAhead();
        };
    }

    protected override void OnUpdate()
    {
        if (IsClear && (_rest -= Game.Clock.Step) < 0)
            Wriggle();
        Turn(Game.Clock.Step);
        if (!IsFree || !IsSwimming)
            return;
        var (place, step) = (Node.LocalPosition, Game.Clock.Step);
        if ((_course -= step) < 0)
            ChangeCourse();
        if ((place.X - middle) * MathF.Sign(speed) > reach)
            speed = -speed;
        _time += step;
        var sinking = place.Y > highest ? DiveSpeed : 0;
        Node.LocalPosition = place + new Vector3(speed * _pace * step, ((MathF.Cos(_time * 1.7f) * Wave * 1.7f) - sinking) * step, 0);
    }

    /// <summary>Nobody knows where a fish swims next, and how fast.</summary>
    private void ChangeCourse()
    {
        _course = Game.Random.Range(ShortestCourse, LongestCourse);
        _pace = Game.Random.Range(Slowest, Fastest);
        if (_time > 0 && Game.Random.Range(0, 2) == 0)
            speed = -speed;
    }

    /// <summary>They look to the right by nature, and one sees them turn.</summary>
    private void Turn(float step)
    {
        var (now, way) = (figure.Skeleton.ScaleX, MathF.Sign(speed));
        figure.Skeleton.ScaleX = Math.Clamp(now + (way * 2 * step / TurnSeconds), -1, 1);
    }

    /// <summary>A fish that is pulled to the edge is still seen.</summary>
    private void StayInView()
    {
        var camera = Game.Screen.MainCamera!;
        var (size, height) = (Node.Get<BoxCollider>()!.Size / 2, camera.HeightAt() / 2);
        var most = new Vector2(height * camera.Aspect, height) - size;
        Node.Position = new(Vector2.Clamp(new(Node.Position.X, Node.Position.Y), -most, most - new Vector2(0, keptFree)), Node.Position.Z);
    }

    /// <summary>Whoever pulls it sees it swim, not slide backwards.</summary>
    private void LookAhead()
    {
        var way = Node.LocalPosition.X - _turnedAt;
        if (MathF.Abs(way) < TurnWay)
            return;
        _turnedAt = Node.LocalPosition.X;
        speed = MathF.CopySign(speed, way);
    }
}
