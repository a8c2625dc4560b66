namespace Tovana.Contents.Exp;

/// <summary>A rover with four airbags around it. Its place is the middle of them all, so that it can roll.</summary>
public sealed class AirbagRover : Component
{
    private const float Middle = 225, LowBags = 110, HighBags = 330, SettleSeconds = 0.5f, SquashSeconds = 0.3f;
    private const int Behind = 0, Body = 2, Before = 4;

    private Node _all = null!;
    private float _size, _radius;

    public SkeletonRenderer Rover { get; private set; } = null!;

    /// <summary>The two below come first.</summary>
    public IReadOnlyList<Airbag> Bags { get; private set; } = [];

    /// <summary>From the middle down to the ground, on full airbags.</summary>
    public float Reach => (Middle - LowBags + _radius) * _size;

    /// <summary>From the middle up to where a hook can hold it.</summary>
    public float Top => (HighBags - Middle + _radius) * _size;

    /// <summary>So much lower it stands on its wheels.</summary>
    private float OnWheels => (_radius - LowBags) * _size;

    /// <summary>Stands it on the ground. Its airbags are still folded.</summary>
    /// <param name="feet">The ground below it.</param>
    internal static AirbagRover Add(Node parent, bool isBig, Vector2 feet, float size, int order)
    {
        var (half, radius) = isBig ? (300f, 185f) : (205, 140);
        var node = new Node(isBig ? "big rover in airbags" : "rover in airbags", parent);
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        return node.Add<AirbagRover>(own =>
        {
            (own._size, own._radius) = (size, radius);
            node.LocalPosition = new(feet + new Vector2(0, own.Reach), 0);
            var all = own._all = new Node("rover and airbags", node) { LocalPosition = new(0, -own.OnWheels, 0), LocalScale = new(size, size, 1) };
            own.Rover = all.Figure(OpenVehicles.Rover(isBig).Front, new(0, -Middle), order: Body);
            own.Bags =
            [
                Airbag.Add(all, new(-half * 0.86f, LowBags - Middle), radius, Before),
                Airbag.Add(all, new(half * 0.86f, LowBags - Middle), radius, Before),
                Airbag.Add(all, new(half, HighBags - Middle), radius, Behind),
                Airbag.Add(all, new(-half, HighBags - Middle), radius, Behind),
            ];
        });
    }

    /// <summary>Blows one up. Those below lift the rover off the ground.</summary>
    public void Fill(Airbag bag)
    {
        bag.Fill();
        Settle();
    }

    /// <summary>Lets one burst. Without those below the rover comes down on its wheels.</summary>
    public void Burst(Airbag bag)
    {
        bag.Burst();
        Settle();
    }

    /// <summary>All give their air back.</summary>
    public void Empty()
    {
        foreach (var bag in Bags)
            bag.Empty();
        Settle();
    }

    /// <summary>What soft things do when they hit the ground.</summary>
    public void Squash() => _all.Pulse(new Vector2(1.12f, 0.84f), SquashSeconds);

    private void Settle() => _all.MoveLocalYTo(-OnWheels * Bags.Take(2).Count(static low => !low.IsFull) / 2, SettleSeconds).Ease(Ease.InOutSine);
}
