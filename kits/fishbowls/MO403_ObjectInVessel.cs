namespace Tovana.Modules.Fishbowls;

/// <summary>A fish that swims to and fro, and darts when somebody knocks at the glass.</summary>
public sealed class MO403_ObjectInVessel : Component
{
    private const float UnitsPerSecond = 40, DartSeconds = 1, RestSeconds = 1.5f, StartSeconds = 1, Start = 3;

    /// <summary>How far it swims to each side of the middle.</summary>
    public float reach;

    public float speed = 1, fastSpeed = 7;

    /// <summary>What turns around; the node itself is free to swell.</summary>
    public SkeletonRenderer figure = null!;

    public bool isRight = true;

    private bool _running;
    private float _dart, _time;

    public void RunningStart() => _running = true;

    public void Action()
    {
        _dart = DartSeconds;
        figure.State.PlayOnce("touch");
    }

    protected override void OnUpdate()
    {
        if (!_running)
            return;
        var step = Game.Clock.Step;
        _dart -= step;
        _time = (_time + step) % (RestSeconds + StartSeconds);
        var way = isRight ? 1 : -1;
        var x = Node.LocalPosition.X + (way * UnitsPerSecond * step * (_dart > 0 ? fastSpeed : _time < RestSeconds ? speed : speed * Start));
        if (x * way >= reach)
            isRight = !isRight;
        Node.LocalPosition = Node.LocalPosition with { X = System.Math.Clamp(x, -reach, reach) };
        figure.Node.LocalScale = new(isRight ? 1 : -1, 1, 1);
    }
}
