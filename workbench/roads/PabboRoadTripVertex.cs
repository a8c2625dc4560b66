/*
 * Puts a draggable dot at the position of a terrain point and remembers that point. Its place is
 * read from the point once, in Add; nothing here writes a drag back to it.
 */
namespace Tovana.Modules.RoadTrip.Terrain;

/// <summary>A point of a road that can be dragged.</summary>
public sealed class PabboRoadTripVertex : DragObject
{
    private const float Size = 90;
    private const int Order = 50;

    private static readonly Picture s_look = Picture.Draw("point of a road", Size, Size, static p => p.Solid(Shape.Circle(24), Colors.Orange, 6));

    public PabboRoadTripTerrainPoint Point { get; private set; } = null!;

    public static PabboRoadTripVertex Add(Node parent, PabboRoadTripTerrainPoint point)
    {
        var look = parent.Picture(s_look, point.position, Size, Order).Node;
        look.Area(new(Size));
        return look.Add<PabboRoadTripVertex>(vertex => vertex.Point = point);
    }

    /// <summary>
    /// Asks the collider on the node, which must be there.
    /// </summary>
    public bool Intersect(Vector2 place) => Node.Get<Collider>()!.Contains(place);
}
