namespace Tovana.Modules.RoadTrip.Terrain;

/// <summary>A place that a road leads through.</summary>
/// <param name="position">Where it is.</param>
/// <param name="stick">The end of a handle that begins there: the road leaves in its direction, and keeps to it the longer the handle is.</param>
public sealed class PabboRoadTripTerrainPoint(Vector2 position, Vector2 stick)
{
    private const float Pull = 10;

    public Vector2 position = position, stick = stick;

    public PabboRoadTripTerrainPoint(Vector2 position) : this(position, position) { }

    private Vector2 Way => Pull * (stick - position);

    /// <summary>A place on the road to the next point, from 0 to 1.</summary>
    internal Vector2 Toward(PabboRoadTripTerrainPoint next, float share)
    {
        var (square, cube) = (share * share, share * share * share);
        return (((2 * cube) - (3 * square) + 1) * position) + (((3 * square) - (2 * cube)) * next.position)
            + ((cube - (2 * square) + share) * Way) + ((cube - square) * next.Way);
    }
}
