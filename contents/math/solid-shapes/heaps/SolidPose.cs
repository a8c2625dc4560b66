namespace Tovana.Contents.Math.SolidShapes;

/// <summary>A solid as it stands or lies on the shelf, seen from the front.</summary>
public sealed record SolidPose(Solid Solid, Quaternion Turn)
{
    private const int MostCorners = 12;

    /// <summary>What is less aslant than this looks level.</summary>
    private const float Level = 6;

    private readonly Vector2[] _outline = Solid.Outline(Turn);

    public SolidPose(Solid solid)
        : this(solid, Quaternion.Identity) { }

    public Vector2 Size { get; } = Solid.Faces.Count == 0
        ? new(2 * Solid.Radius)
        : 2 * Solid.Outline(Turn).Aggregate(Vector2.Zero, static (size, corner) => Vector2.Max(size, Vector2.Abs(corner)));

    /// <summary>Whether it rolls as it lies there.</summary>
    public bool IsRound => _outline.Length is 0 or > MostCorners;

    /// <summary>Whether it stands or lies on one of its sides when it has tipped over so far, or is round: otherwise it leans on something.</summary>
    public bool IsLevel(float radians)
    {
        if (IsRound)
            return true;
        var corners = Array.ConvertAll(_outline, corner => Vector2.Transform(corner, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, radians)).Y);
        return corners.Order().ElementAt(1) - corners.Min() < Level;
    }

    /// <summary>Gives a node the outline with which the solid touches others.</summary>
    public Collider AddShape(Node node) => IsRound
        ? node.Add<CircleCollider>(circle => circle.Radius = Size.X / 2)
        : node.Add<PolygonCollider>(polygon => polygon.Points = _outline);

    /// <summary>How the solid looks when it has tipped over so far, and by how much it has to be lifted to lie exactly on the ground.</summary>
    public (Quaternion Turn, float Lift) Tipped(float radians)
    {
        var tip = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, radians);
        var turn = Quaternion.Concatenate(Quaternion.Concatenate(Twist(radians), Turn), tip);
        if (_outline.Length == 0)
            return (turn, 0);
        var ground = _outline.Min(corner => Vector2.Transform(corner, tip).Y);
        return (turn, ground + Solid.Depth(turn));
    }

    /// <summary>Whatever tips over comes to lie on one of its faces, not on an edge between two of them.</summary>
    private Quaternion Twist(float radians)
    {
        if (Solid.Faces.Count == 0)
            return Quaternion.Identity;
        var apart = 360f / Solid.FaceTowards(-Vector3.UnitY, Quaternion.Identity).Sides;
        var toTheSide = 90 - (MathF.Round(90 / apart) * apart);
        var share = System.Math.Clamp(-1.1f * MathF.Sin(radians), -1, 1);
        return Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(toTheSide * share));
    }
}
