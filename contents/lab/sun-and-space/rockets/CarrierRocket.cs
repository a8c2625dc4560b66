namespace Tovana.Contents.Exp;

/// <summary>
/// A tall rocket that carries something into space in its tip. When its tanks are empty it drops them, the lowest one first, and the tip opens like
/// a flower: in whatever order the scene wants it.
/// </summary>
public sealed class CarrierRocket : Component
{
    private const float LiftOffSeconds = 3, Rise = 1600, RumbleSeconds = 1.2f, Rumble = 5;
    private const float DropSeconds = 2.2f, Drop = 900, Tumble = 50;
    private const float OpenSeconds = 1.2f, OpenAngle = 75, AwaySeconds = 1.4f;
    private const float FlickerSeconds = 0.09f;

    /// <summary>Orders above that of the rocket itself.</summary>
    private const int LoadOrder = 2, TipOrder = 10, SmokeOrder = 15;

    private readonly Queue<Node> _tanks = [];
    private readonly List<(Node Half, int Side)> _tip = [];
    private Node _flame = null!;
    private ParticleSystem _smoke = null!;

    /// <summary>What hangs here is carried in the tip, and seen when that is open. There is room for 180 in width and in height.</summary>
    public Node Load { get; private set; } = null!;

    /// <summary>The middle of what is left of it, seen from its foot.</summary>
    public Vector2 Middle => new Vector2(0, (_tanks.TryPeek(out var lowest) ? RocketParts.FootOf(lowest.Name) + RocketParts.Height : RocketParts.LoadAt * 2) / 2) * Node.LocalScale.Y;

    /// <param name="foot">Where it stands.</param>
    public static CarrierRocket Add(Node parent, Vector2 foot, float height, int order)
    {
        var size = height / RocketParts.Height;
        var node = new Node("carrier rocket", parent) { LocalPosition = new(foot, 0), LocalScale = new(size, size, 1) };
        return node.Add<CarrierRocket>(rocket =>
        {
            rocket._flame = node.Picture(RocketParts.Flame, default, order: order).Node;
            rocket._flame.IsSwitchedOn = false;
            rocket.Load = new Node("load", node) { LocalPosition = new(0, RocketParts.LoadAt, 0) };
            foreach (var (i, part) in RocketParts.Tanks.Index())
                rocket._tanks.Enqueue(node.Picture(part.Look, part.Middle, order: order + LoadOrder + RocketParts.Tanks.Count - i).Node);
            foreach (var side in new[] { -1, 1 })
            {
                var hinge = new Node("half of the tip", node) { LocalPosition = new(RocketParts.HingeOf(side), 0) };
                var half = RocketParts.Tip(side);
                hinge.Picture(half.Look, half.Middle - RocketParts.HingeOf(side), order: order + TipOrder);
                rocket._tip.Add((hinge, side));
            }
            rocket._smoke = node.Effect(RocketParts.Clouds, order: order + SmokeOrder);
            rocket._smoke.SortingLayer = SortingLayers.Object;
        });
    }

    /// <summary>Fire comes out of its lowest engine, or no more.</summary>
    public void Burn(bool isBurning)
    {
        _flame.IsSwitchedOn = isBurning && _tanks.Count > 0;
        if (_tanks.TryPeek(out var lowest))
            _flame.LocalPosition = new(0, RocketParts.FootOf(lowest.Name) - (RocketParts.Flame.Size.Y / 2), 0);
    }

    /// <summary>It smokes and shakes, and then it rises out of sight.</summary>
    public async Task LiftOff(CancellationToken token)
    {
        _smoke.PlayOnce(seconds: RumbleSeconds + 1);
        await Node.ShakePlace(new(Rumble, 0), RumbleSeconds, count: 20).Finished(token);
        // The fire is hidden by the clouds as long as the rocket stands on something.
        Burn(true);
        _smoke.Node.SetParent(Node.Parent);
        await Node.MoveBy(new(0, Rise), LiftOffSeconds).Ease(Ease.InQuad).Finished(token);
    }

    /// <summary>The lowest tank is empty: it falls back. Its fire has gone out before.</summary>
    public async Task DropTank(CancellationToken token)
    {
        var tank = _tanks.Dequeue();
        tank.TurnTo(new Vector3(0, 0, Tumble), DropSeconds).Ease(Ease.InQuad);
        await tank.MoveBy(new(-Drop / 4, -Drop), DropSeconds).Ease(Ease.InQuad).Finished(token);
        tank.IsSwitchedOn = false;
    }

    /// <summary>Both halves of the tip swing open and fly away: now one sees what it has carried.</summary>
    public async Task OpenTip(CancellationToken token)
    {
        foreach (var (half, side) in _tip)
            half.TurnTo(new Vector3(0, 0, -side * OpenAngle), OpenSeconds).Ease(Ease.InOutSine);
        await Wait.Seconds(OpenSeconds, token);
        foreach (var (half, side) in _tip)
        {
            half.MoveBy(new(side * Drop / 2, -Drop / 4), AwaySeconds).Ease(Ease.InQuad);
            half.ExFadeActive(false, AwaySeconds);
        }
        await Wait.Seconds(AwaySeconds, token);
    }

    protected override void OnStart() => _flame.ScaleTo(new Vector3(0.92f, 0.8f, 1), FlickerSeconds).Ease(Ease.InOutSine).BackAndForth();
}
