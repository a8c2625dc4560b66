namespace Tovana.Contents.Math.MO678;

/// <summary>A robot that can turn into a fire engine, and back.</summary>
public sealed class MO678_Robot : Component
{
    private const float Seconds = 1;

    private SkeletonRenderer _robot = null!, _engine = null!;
    private ParticleSystem _puff = null!;

    /// <summary>The one of the two that is seen.</summary>
    public SkeletonRenderer Figure => _engine.Node.IsSwitchedOn ? _engine : _robot;

    public static MO678_Robot Add(Node parent, SkeletonData look, Vector2 at)
    {
        var robot = new Node("robot", parent) { LocalPosition = new(at, 0) }.Add<MO678_Robot>();
        robot._robot = robot.Node.Figure(look, Vector2.Zero, order: 10);
        robot._engine = robot.Node.Figure(Vehicles.Get("fire engine"), Vector2.Zero, size: 1.1f, order: 10);
        robot._engine.Seat(look);
        robot._engine.Node.IsSwitchedOn = false;
        robot._puff = robot.Node.Effect(Particles.Puff);
        return robot;
    }

    /// <summary>At once it is the one or the other.</summary>
    public void Be(bool isEngine) => (_robot.Node.IsSwitchedOn, _engine.Node.IsSwitchedOn) = (!isEngine, isEngine);

    public async Task TurnInto(bool isEngine)
    {
        SoundLoader.PlayFromKey(MO678_SoundKey.e0462_robot_move_2);
        _puff.PlayOnce(Figure.Node.ExGetSeenMiddle());
        Be(isEngine);
        Figure.State.PlayOnce("touch");
        await Wait.Seconds(Seconds, Lifetime.Token);
    }
}
