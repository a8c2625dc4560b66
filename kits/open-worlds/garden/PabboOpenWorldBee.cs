namespace Tovana.Modules.OpenWorld;

/// <summary>A bee that flies from flower to flower, and never to one where another bee is. It is no toy: it is small and never still.</summary>
public sealed class PabboOpenWorldBee : Component
{
    private const float Speed = 100, CalledSpeed = 320, Size = 0.4f;
    private const int Order = 900;

    private Vector3 _home;
    private PabboOpenWorldPlatformFlower? _flower;
    private bool _isCalled;
    private float _rest;

    public static PabboOpenWorldBee Add(Node stage, Vector2 at)
    {
        var figure = stage.Figure(Animals.Get("bee"), at, Size, Order);
        figure.State.Set(0, "fly", loop: true);
        figure.Node.Add<PabboCycle>();
        return figure.Node.Add<PabboOpenWorldBee>();
    }

    /// <summary>The nearest bee that the child hasn't called elsewhere comes to this flower, unless one is there.</summary>
    internal static void Call(PabboOpenWorldPlatformFlower flower)
    {
        var bees = Game.Current.Scenes.FindAll<PabboOpenWorldBee>().ToArray();
        if (Array.Exists(bees, bee => bee._flower == flower) || bees.Where(static bee => !bee._isCalled).MinBy(bee => Vector3.Distance(bee.Node.Position, flower.Node.Position)) is not { } next)
            return;
        (next._flower, next._isCalled, next._rest) = (flower, true, 0);
    }

    protected override void OnStart() => _home = Node.Position;

    protected override void OnUpdate()
    {
        var goal = _flower is { IsAlive: true } ? _flower.Blossom : _home;
        var way = goal - Node.Position;
        var step = (_isCalled ? CalledSpeed : Speed) * Game.Clock.Step;
        if (way.Length() > step)
        {
            Node.Get<SkeletonRenderer>()!.Skeleton.ScaleX = way.X < 0 ? -1 : 1;
            Node.Position += Vector3.Normalize(way) * step;
            return;
        }
        if (_rest <= 0)
            _rest = Game.Random.Range(3f, 5f);
        _rest -= Game.Clock.Step;
        if (_rest <= 0)
            ChooseNext();
    }

    private void ChooseNext()
    {
        var taken = Game.Scenes.FindAll<PabboOpenWorldBee>().Select(static bee => bee._flower).ToHashSet();
        var free = Game.Scenes.FindAll<PabboOpenWorldPlatformFlower>().Where(flower => flower.IsPlanted && !taken.Contains(flower)).ToArray();
        (_flower, _isCalled) = (free.Length > 0 ? Game.Random.Pick(free) : _flower, false);
    }
}
