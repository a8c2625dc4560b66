/*
 * Turns one convex piece, already scaled to metres by SimulatedThing, into circles and polygons
 * that are attached to a twin as fixtures.
 */
using nkast.Aether.Physics2D;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using Metres = nkast.Aether.Physics2D.Common.Vector2;
using Piece = nkast.Aether.Physics2D.Collision.Shapes.Shape;
using Vector2 = System.Numerics.Vector2;

namespace Tovana.Engine;

/// <summary>Convex pieces as the simulation wants them.</summary>
internal static class SimulatedShapes
{
    /// <summary>
    /// Makes mass follow area; FreeBody multiplies its pull by the mass, so the pull accelerates
    /// large and small alike.
    /// </summary>
    private const float Density = 1;

    public static IEnumerable<Piece> Of(ReadOnlySpan<Vector2> piece, float radius)
    {
        // Polygons fan out from corner 0 and share a corner with the next: at a limit of 8, ten
        // corners give 0 to 7, then 0, 7, 8, 9.
        var shapes = new List<Piece>();
        if (radius > 0)
            foreach (var end in piece)
                shapes.Add(new CircleShape(radius, Density) { Position = Convert(end) });
        // The simulation knows no piece with more corners.
        for (var i = 1; i < piece.Length - 1; i += Settings.MaxPolygonVertices - 2)
            shapes.Add(Polygon([piece[0], .. piece[i..Math.Min(piece.Length, i + Settings.MaxPolygonVertices - 1)]]));
        return shapes;
    }

    private static PolygonShape Polygon(Vector2[] corners) => new(new Vertices(corners.Select(Convert)), Density);

    private static Metres Convert(Vector2 point) => new(point.X, point.Y);
}
