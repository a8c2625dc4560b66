namespace Tovana.Stock;

/// <summary>Solids seen from straight ahead, in spite of the view from above: what fits through which hole.</summary>
public static class SolidOutline
{
    /// <summary>The turn after which one sees it as if it had turned so, and one looked at it from straight ahead.</summary>
    public static Quaternion FromAhead(this Solid solid, Quaternion turn) =>
        Quaternion.Normalize(Quaternion.Concatenate(turn, Quaternion.Inverse(Quaternion.CreateFromRotationMatrix(solid.Seen(Quaternion.Identity, 0)))));

    /// <summary>The face on which it lies after a turn, as it stays on paper, seen from above.</summary>
    public static Shape PrintOf(this Solid solid, Quaternion turn) =>
        Shape.Polygon([.. solid.FaceTowards(-Vector3.UnitY, turn).Corners.Select(corner => Vector3.Transform(corner, turn)).Select(static corner => new Vector2(corner.X, -corner.Z))]);

    /// <summary>The corners of each face in the flat net, as one sees it.</summary>
    public static IReadOnlyList<Vector2[]> NetOf(this Solid solid)
    {
        var (places, seen) = (solid.Lay(1), solid.Seen(Quaternion.Identity, 1));
        return [.. solid.Faces.Select(face => face.Corners.Select(corner => Vector3.Transform(corner, places[face] * seen)).Select(static corner => new Vector2(corner.X, corner.Y)).ToArray())];
    }

    /// <summary>Its outline from straight ahead.</summary>
    public static Shape OutlineOf(this Solid solid, Quaternion turn)
    {
        // Rounded, or points above each other would come in any order.
        var points = solid.Faces.SelectMany(static face => face.Corners).Select(corner => Vector3.Transform(corner, turn)).Select(static corner => new Vector2(MathF.Round(corner.X, 1), MathF.Round(corner.Y, 1)))
            .OrderBy(static point => point.X).ThenBy(static point => point.Y).ToArray();
        return Shape.Polygon([.. Half(points), .. Half(points.Reverse())]);
    }

    /// <summary>The lower half of what a rubber band around all points would show; the upper one, when they come from the right.</summary>
    private static List<Vector2> Half(IEnumerable<Vector2> points)
    {
        var band = new List<Vector2>();
        foreach (var point in points)
        {
            while (band.Count > 1 && Cross(band[^1] - band[^2], point - band[^1]) <= 0.01f)
                band.RemoveAt(band.Count - 1);
            band.Add(point);
        }
        band.RemoveAt(band.Count - 1);
        return band;

        static float Cross(Vector2 a, Vector2 b) => (a.X * b.Y) - (a.Y * b.X);
    }
}
