namespace Tovana.Contents.Coding.C0861;

/// <summary>A dog that runs to the right without an end. The camera goes along, and other dogs watch beside each obstacle.</summary>
public sealed class DogRun : Component
{
    private const int Order = 20;
    private const float Ground = -285, FanGround = -225, Start = -360, Height = 228, FanHeight = 150;

    /// <summary>How far the dog is from the middle of the picture, and from the next obstacle as that is put there.</summary>
    private const float Lead = 360, Ahead = 1800;
    private const float Room = 150, BesideFan = 320, Pace = 620, ClimbingPace = 310, PassedFor = 1400, FadeSeconds = 0.5f;

    private static readonly string[] s_fans = ["spotted dog", "bearded dog", "long-haired dog"];

    private DogCourse? _course;
    private SkeletonRenderer? _fan;
    private int _count;
    private bool _isPassing;

    public SkeletonRenderer Dog { get; private set; } = null!;

    /// <summary>What stands in its way, which can be touched.</summary>
    public Node? InTheWay => _course?.Node;

    public static DogRun Add(Node parent, SkeletonData dog)
    {
        var node = new Node("run", parent);
        var figure = node.Figure(dog, new(Start, Ground), order: Order, height: Height);
        return node.Add<DogRun>(run => run.Dog = figure);
    }

    /// <summary>Runs up to something new, and waits there.</summary>
    public async Task RunTo(DogObstacle obstacle, CancellationToken token)
    {
        var middle = Dog.Node.Position.X + Ahead;
        var (lastCourse, lastFan) = (_course, _fan);
        _course = DogCourse.Add(Node, obstacle, new(middle, Ground), Order);
        foreach (var (piece, look) in _course.Node.Children.Zip(obstacle.Pieces, static (piece, look) => (piece, look.Picture.Size)))
            piece.Area(look, new(0, look.Y / 2));
        _fan = Node.Figure(Animals.Get(s_fans[_count++ % s_fans.Length]), new(middle + obstacle.Way[^1].X + BesideFan, FanGround), order: Order - 10, height: FanHeight);
        _fan.State.Set(0, "sit", loop: true);
        await Dog.Go(new(middle + obstacle.Way[0].X - Room, Ground, 0), Gait.Run, token);
        lastCourse?.Node.Destroy();
        lastFan?.Node.Destroy();
    }

    /// <summary>Takes the obstacle before which it waits.</summary>
    public async Task Pass(CancellationToken token)
    {
        _isPassing = true;
        var climbs = _course!.Obstacle == DogObstacle.Ramp;
        Dog.State.Set(0, climbs ? "walk" : "run", loop: true);
        await _course.Pass(Dog, climbs ? ClimbingPace : Pace, token);
        _isPassing = false;
        Dog.State.Set(0, "idle", loop: true);
        _fan!.State.PlayOnce("clear", then: "sit");
    }

    /// <summary>Comes down to the ground, if it is just over something, and stands still.</summary>
    public Task Stop(CancellationToken token)
    {
        Dog.State.Set(0, "idle", loop: true);
        return _isPassing ? Pass(token) : Task.CompletedTask;
    }

    /// <summary>The others come running, too.</summary>
    public async Task Gather(CancellationToken token)
    {
        var middle = Dog.Node.Position.X;
        // What stands in the way makes room for them.
        foreach (var thing in new[] { _course?.Node, _fan?.Node })
            thing?.ExFadeActive(false, FadeSeconds);
        await Task.WhenAll(s_fans.Select(async (name, i) =>
        {
            var fan = Node.Figure(Animals.Get(name), new(middle + PassedFor + (i * 160), FanGround + (i % 2 * 30)), order: Order - 5 + (i % 2), height: Height * 0.9f);
            await fan.Go(new(middle + 260 + (i * 230), fan.Node.Position.Y, 0), Gait.Run, token);
            fan.State.Set(0, "clear", loop: true);
        }));
    }

    protected override void OnUpdate()
    {
        if (Game.Screen.MainCamera is { } camera)
            camera.Node.Position = camera.Node.Position with { X = Dog.Node.Position.X + Lead };
    }
}
