/*
 * Answers whether a convex piece holds a point, touches another piece or is met by a ray. A piece
 * comes as its corners plus a radius; edges join each corner to the next and wrap at the end, so a
 * single point is an edge of no length. The bare area is tested by sides first, then the radius by
 * distances to the edges. PlacedShape calls this once per piece and combines the answers; no state
 * is kept here.
 */
namespace Tovana.Engine;

/// <summary>
/// Convex areas: a point, a line or a polygon that turns either way, grown by a radius.
/// Every collider is made of such pieces.
/// </summary>
internal static class Convex
{
    /// <summary>Whether an outline always turns the same way, and so needs no cutting.</summary>
    public static bool IsOnePiece(ReadOnlySpan<Vector2> outline)
    {
        // Both extremes start at 0, so their product stays 0 unless corners turn both ways. A
        // square turns four quarters, 360 degrees in all, and passes the limit of 540; a
        // five-pointed star turns 720 and fails.
        var (least, most, turn) = (0f, 0f, 0f);
        for (var i = 0; i < outline.Length; i++)
        {
            Vector2 a = outline[i], b = outline[(i + 1) % outline.Length], c = outline[(i + 2) % outline.Length];
            var side = Cross(b - a, c - b);
            (least, most, turn) = (MathF.Min(least, side), MathF.Max(most, side), turn + MathF.Atan2(side, Vector2.Dot(b - a, c - b)));
        }
        // A star drawn in one go also turns one way only, but twice around.
        return outline.Length >= 3 && least * most == 0 && MathF.Abs(turn) < MathF.Tau * 1.5f;
    }

    public static bool Contains(ReadOnlySpan<Vector2> piece, float radius, Vector2 point)
    {
        if (Surrounds(piece, point))
            return true;
        // With radius 0 the test by sides has already decided, so a bare point or line contains
        // nothing.
        for (var i = 0; i < piece.Length && radius > 0; i++)
            if (Vector2.DistanceSquared(NearestOnLine(piece[i], piece[(i + 1) % piece.Length], point), point) <= radius * radius)
                return true;
        return false;
    }

    public static bool Touch(ReadOnlySpan<Vector2> a, float radiusA, ReadOnlySpan<Vector2> b, float radiusB)
    {
        // A piece lying wholly within the other may have no edge near it, so one corner of each is
        // tested first. Both pieces need at least one corner.
        if (Surrounds(a, b[0]) || Surrounds(b, a[0]))
            return true;
        var reach = (radiusA + radiusB) * (radiusA + radiusB);
        for (var i = 0; i < a.Length; i++)
            for (var j = 0; j < b.Length; j++)
                if (DistanceSquared(a[i], a[(i + 1) % a.Length], b[j], b[(j + 1) % b.Length]) <= reach)
                    return true;
        return false;
    }

    /// <summary>How far along a way it meets the area, with the area's outward direction there; 0 when the way begins inside.</summary>
    public static (float Distance, Vector2 Normal)? Ray(ReadOnlySpan<Vector2> piece, float radius, Vector2 from, Vector2 direction)
    {
        // The direction must have length 1, or distances to lines and circles would not compare.
        if (Contains(piece, radius, from))
            return (0, -direction);
        (float Distance, Vector2 Normal)? first = null;
        for (var i = 0; i < piece.Length; i++)
        {
            Vector2 a = piece[i], b = piece[(i + 1) % piece.Length];
            if (a != b)
            {
                // Corners may run either way round, so the edge is shifted to both sides. The
                // inner line lies within the grown area and is met later, so the nearest hit is
                // still the outer border.
                var side = Vector2.Normalize(Turned(b - a)) * radius;
                Take(RayToLine(a + side, b + side, from, direction));
                if (radius > 0)
                    Take(RayToLine(a - side, b - side, from, direction));
            }
            if (radius > 0)
                Take(RayToCircle(a, radius, from, direction));
        }
        return first;

        void Take((float Distance, Vector2 Normal)? hit)
        {
            if (hit is { } found && (first is not { } known || found.Distance < known.Distance))
                first = hit;
        }
    }

    public static float Cross(Vector2 a, Vector2 b) => (a.X * b.Y) - (a.Y * b.X);

    private static Vector2 Turned(Vector2 v) => new(-v.Y, v.X);

    private static bool Surrounds(ReadOnlySpan<Vector2> piece, Vector2 point)
    {
        if (piece.Length < 3)
            return false;
        bool left = false, right = false;
        for (var i = 0; i < piece.Length; i++)
        {
            var side = Cross(piece[(i + 1) % piece.Length] - piece[i], point - piece[i]);
            left |= side > 0;
            right |= side < 0;
        }
        // A point on the border gives 0 for its own edge and one sign for the others, so it counts
        // as inside. Corners all on one line give neither sign and surround nothing.
        return left != right;
    }

    public static Vector2 NearestOnLine(Vector2 a, Vector2 b, Vector2 point)
    {
        var way = b - a;
        var length = way.LengthSquared();
        // The share is clamped to stay between the ends: from (0,0) to (10,0), the point (14,3)
        // gives 1.4, so 1 and the end (10,0).
        return length == 0 ? a : a + (way * Math.Clamp(Vector2.Dot(point - a, way) / length, 0, 1));
    }

    private static float DistanceSquared(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        // Lines that truly cross are 0 apart although no end is near. In every other case the
        // shortest way starts at one of the four ends.
        if (Cross(b - a, c - a) * Cross(b - a, d - a) < 0 && Cross(d - c, a - c) * Cross(d - c, b - c) < 0)
            return 0;
        return MathF.Min(
            MathF.Min(Vector2.DistanceSquared(a, NearestOnLine(c, d, a)), Vector2.DistanceSquared(b, NearestOnLine(c, d, b))),
            MathF.Min(Vector2.DistanceSquared(c, NearestOnLine(a, b, c)), Vector2.DistanceSquared(d, NearestOnLine(a, b, d))));
    }

    private static (float, Vector2)? RayToLine(Vector2 a, Vector2 b, Vector2 from, Vector2 direction)
    {
        var way = b - a;
        var slope = Cross(direction, way);
        // Parallel ways give no hit, even when they run along the line.
        if (slope == 0)
            return null;
        var distance = Cross(a - from, way) / slope;
        var along = Cross(a - from, direction) / slope;
        if (distance < 0 || along is < 0 or > 1)
            return null;
        var normal = Vector2.Normalize(Turned(way));
        return (distance, Vector2.Dot(normal, direction) > 0 ? -normal : normal);
    }

    private static (float, Vector2)? RayToCircle(Vector2 center, float radius, Vector2 from, Vector2 direction)
    {
        var toCenter = center - from;
        var along = Vector2.Dot(toCenter, direction);
        // Squared radius less the squared gap between way and center. With the center 10 ahead and
        // 3 aside and a radius of 5, this is 25 - 9 = 16, so the circle is entered at 10 - 4 = 6.
        var half = (radius * radius) - (toCenter.LengthSquared() - (along * along));
        if (half < 0 || along < 0)
            return null;
        var distance = along - MathF.Sqrt(half);
        return (distance, Vector2.Normalize(from + (direction * distance) - center));
    }
}
