/*
 * Cuts off ears: Of works on a copy of the outline, turned so that its signed area isn't negative,
 * and removes one corner at a time as a triangle with its two neighbours, until fewer than three
 * points are left. IsEar chooses the corner.
 */
namespace Tovana.Engine;

/// <summary>Cuts a polygon into triangles.</summary>
internal static class Triangles
{
    /// <summary>Three points for each triangle. What is left of an outline that crosses itself is cut as it comes.</summary>
    public static Vector2[] Of(IReadOnlyList<Vector2> outline)
    {
        var rest = new List<Vector2>(outline);
        var triangles = new List<Vector2>();
        if (Area(rest) < 0)
            rest.Reverse();
        while (rest.Count >= 3)
        {
            // When no corner passes, FirstOrDefault gives 0, so corner 0 is cut and the loop still
            // ends. Five points give three triangles, nine entries.
            var ear = Enumerable.Range(0, rest.Count).FirstOrDefault(i => IsEar(rest, i));
            triangles.AddRange([Before(rest, ear), rest[ear], After(rest, ear)]);
            rest.RemoveAt(ear);
        }
        return [.. triangles];
    }

    private static Vector2 Before(List<Vector2> points, int i) => points[(i + points.Count - 1) % points.Count];

    private static Vector2 After(List<Vector2> points, int i) => points[(i + 1) % points.Count];

    private static float Area(List<Vector2> points)
    {
        var area = 0f;
        for (var i = 0; i < points.Count; i++)
            area += Convex.Cross(points[i], After(points, i));
        return area;
    }

    private static bool IsEar(List<Vector2> points, int i)
    {
        Vector2 a = Before(points, i), b = points[i], c = After(points, i);
        // A corner that bends inwards or lies on a straight line is no ear. The sign only tells
        // this because Of has fixed the turning order.
        if (Convex.Cross(b - a, c - b) <= 0)
            return false;
        ReadOnlySpan<Vector2> triangle = [a, b, c];
        // Points are compared by value, so another point at the same place as a corner doesn't
        // block the ear.
        foreach (var point in points)
            if (point != a && point != b && point != c && Convex.Contains(triangle, 0, point))
                return false;
        return true;
    }
}
