namespace Tovana.Contents.Logic.LM405;

/// <summary>A small open car with its driver, who is easy to see.</summary>
internal sealed record LM405_Car(Color Paint, SkeletonData Driver)
{
    private const float Width = 470, Height = 430;

    /// <summary>It stands on its place. Its node may grow and shrink.</summary>
    public Node AddTo(Node parent, Vector2 at, float size, int order)
    {
        var node = new Node($"{Driver.Name} {Paint}", parent) { LocalPosition = new(at, 0) };
        node.Area(new Vector2(Width, Height) * size, new(0, Height * size / 2));
        var ride = node.Ride(OpenVehicles.LongCar(1, Paint), default, order: order);
        ride.Node.LocalScale = new(size);
        ride.Seat(Driver, 0);
        return node;
    }
}
