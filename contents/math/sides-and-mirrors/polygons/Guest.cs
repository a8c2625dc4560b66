namespace Tovana.Contents.Math.Polygons;

/// <summary>A living shape that gets something with as many sides as it has.</summary>
public sealed class Guest : Component
{
    public SkeletonRenderer Figure { get; private set; } = null!;

    public int Sides { get; private set; }

    public DropPlace Place { get; private set; } = null!;

    /// <param name="hero">Who it is.</param>
    /// <param name="spot">Where its thing comes to lie, seen from its middle.</param>
    /// <param name="reach">How far around the spot things can be dropped.</param>
    /// <param name="middle">The middle of that, seen from the spot.</param>
    public static Guest Add(LivingShape hero, Vector2 spot, Vector2 reach, Vector2 middle)
    {
        var place = new Node("place", hero.Node) { LocalPosition = new(spot, 0) };
        place.Area(reach, middle);
        return hero.Node.Add<Guest>(guest =>
        {
            (guest.Figure, guest.Sides) = (hero.Figure, hero.Friend.Corners.Count);
            guest.Place = place.Add<DropPlace>(own => own.Takes = piece => piece.Node.Get<PolygonPiece>()!.shape.Sides == guest.Sides);
        });
    }
}
