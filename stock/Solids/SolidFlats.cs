namespace Tovana.Stock;

/// <summary>Solids made flat: what they look like from straight ahead, what they leave on paper, and the faces of their nets.</summary>
public static class SolidFlats
{
    private const float Dot = 12;

    /// <summary>The turn after which one sees it as if it had turned so, and one looked at it from straight ahead.</summary>
    public static Quaternion FromAhead(this Solid solid, Quaternion turn) =>
        Quaternion.Normalize(Quaternion.Concatenate(turn, Quaternion.Inverse(Quaternion.CreateFromRotationMatrix(solid.Seen(Quaternion.Identity, 0)))));

    /// <summary>The turn after which one sees it from the front and from above, but not from aside.</summary>
    public static Quaternion FromFront(this Solid solid, Quaternion turn) => Quaternion.Concatenate(turn, Quaternion.CreateFromAxisAngle(Vector3.UnitY, solid.Aside));

    /// <summary>What stays on paper after a turn, seen from above: the face on which it lies, or the dot of its point.</summary>
    public static Shape PrintOf(this Solid solid, Quaternion turn) => solid.IsOnPoint(turn)
        ? Shape.Circle(Dot)
        : Shape.Polygon([.. solid.FaceTowards(-Vector3.UnitY, turn).Corners.Select(corner => Vector3.Transform(corner, turn)).Select(static corner => new Vector2(corner.X, -corner.Z))]);

    /// <summary>The corners of each face in the flat net, as one sees it.</summary>
    public static IReadOnlyList<Vector2[]> NetOf(this Solid solid)
    {
        var (places, seen) = (solid.Lay(1), solid.Seen(Quaternion.Identity, 1));
        return [.. solid.Faces.Select(face => face.Corners.Select(corner => Vector3.Transform(corner, places[face] * seen)).Select(static corner => new Vector2(corner.X, corner.Y)).ToArray())];
    }
}
