namespace Tovana.Modules.OpenWorld;

/// <summary>
/// A bee that visits flowers, where it makes them sparkle, and flies about between them; never to one where another bee is. It is no toy: it is
/// small and never still.
/// </summary>
public sealed class PabboOpenWorldBee : Component
{
    private const float Speed = 100, Size = 0.4f;
    private const int Order = 900;

    private static readonly ParticleSettings s_pollen = Particles.Twinkle with { Loops = true, Bursts = [], Rate = 8, Area = new Vector2(130, 90), Size = (40, 80) };

    private Vector3 _home, _goal;
    private PabboOpenWorldPlatformFlower? _flower;
    private bool _isFlying;
    private float _rest;
    private ParticleSystem _sparkles = null!;

    public static PabboOpenWorldBee Add(Node stage, Vector2 at)
    {
        var figure = stage.Figure(Animals.Get("bee"), at, Size, Order);
        figure.State.Set(0, "fly", loop: true);
        figure.Node.Add<PabboCycle>();
        return figure.Node.Add<PabboOpenWorldBee>();
    }

    /// <summary>The nearest bee that has no flower comes to this one, unless another is there.</summary>
    internal static void Call(PabboOpenWorldPlatformFlower flower)
    {
        var bees = Game.Current.Scenes.FindAll<PabboOpenWorldBee>().ToArray();
        if (!Array.Exists(bees, bee => bee._flower == flower))
            bees.Where(static bee => bee._flower is null).MinBy(bee => Vector3.Distance(bee.Node.Position, flower.Node.Position))?.Visit(flower);
    }

    protected override void OnStart() => (_home, _sparkles) = (Node.Position, Node.Effect(s_pollen, order: Order + 1));

    protected override void OnUpdate()
    {
        // The child may take a flower away while a bee is there.
        if (_flower is { IsAlive: false } or { IsPlanted: false })
        {
            Leave();
            SetOff();
        }
        else if (_isFlying)
            Fly();
        else if (_rest > 0)
            Stay();
        else
            SetOff();
    }

    private void SetOff()
    {
        var taken = Game.Scenes.FindAll<PabboOpenWorldBee>().Select(static bee => bee._flower).ToHashSet();
        var next = Game.Scenes.FindAll<PabboOpenWorldPlatformFlower>().Where(flower => flower.IsPlanted && !taken.Contains(flower)).MinBy(flower => Vector3.Distance(flower.Node.Position, Node.Position));
        Visit(RandomUtil.RandomBool() ? next : null);
    }

    /// <param name="flower">Without one it flies about near its home.</param>
    private void Visit(PabboOpenWorldPlatformFlower? flower)
    {
        (_flower, _isFlying) = (flower, true);
        _goal = _home + new Vector3(Aside(100, 300), Aside(25, 50), 0);
        Node.Get<PabboCycle>()!.ON();
    }

    private void Fly()
    {
        var way = (_flower?.Blossom ?? _goal) - Node.Position;
        var step = Speed * Game.Clock.Step;
        if (way.Length() > step)
        {
            Node.Get<SkeletonRenderer>()!.Skeleton.ScaleX = way.X < 0 ? -1 : 1;
            Node.Position += Vector3.Normalize(way) * step;
            return;
        }
        (_isFlying, _rest) = (false, Game.Random.Range(3f, 5f));
        if (_flower is null)
            return;
        Node.Get<PabboCycle>()!.OFF();
        _sparkles.Play();
    }

    /// <summary>Whoever has been at a flower flies on at once.</summary>
    private void Stay()
    {
        _rest -= Game.Clock.Step;
        if (_rest <= 0)
            Leave();
    }

    private void Leave()
    {
        _flower = null;
        _sparkles.Stop();
    }

    private float Aside(float from, float to) => Game.Random.Range(from, to) * (RandomUtil.RandomBool() ? 1 : -1);
}
