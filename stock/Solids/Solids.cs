namespace Tovana.Stock;

/// <summary>The solids that children learn to tell apart. Each stands upright, and would fit into a ball about 240 wide.</summary>
public static class Solids
{
    /// <summary>So many straight strips look round.</summary>
    private const int Round = 36;

    private const float Golden = 1.618034f;

    public static Solid Ball(Color color, float radius = 100) => new("ball", color, []) { Radius = radius };

    public static Solid Cylinder(Color color, Net net = Net.Row, float radius = 72, float height = 180) => Prism("cylinder", Round, color, net, radius, height);

    /// <summary>A prism that stands on a figure with so many sides.</summary>
    public static Solid Prism(int sides, Color color, Net net = Net.Row, float radius = 80, float height = 180) => Prism($"prism {sides}", sides, color, net, radius, height);

    public static Solid Cone(Color color, Net net = Net.Row, float radius = 82, float height = 180) => Pyramid("cone", Round, color, net, radius, height);

    /// <summary>A pyramid that stands on a figure with so many sides.</summary>
    public static Solid Pyramid(int sides, Color color, Net net = Net.Row, float radius = 92, float height = 170) => Pyramid($"pyramid {sides}", sides, color, net, radius, height);

    /// <summary>One of the five solids whose faces are all equal, with 4, 6, 8, 12 or 20 of them.</summary>
    public static Solid Regular(int faces, Color color, float radius = 100) => faces switch
    {
        4 => Pyramid("regular 4", 3, color, Net.Star, radius, radius * MathF.Sqrt(2)),
        6 => Prism("regular 6", 4, color, Net.Row, radius * 0.82f, radius * 0.82f * MathF.Sqrt(2)),
        8 => Hull("regular 8", color, radius, Turns(new(1, 0, 0))),
        12 => Hull("regular 12", color, radius, [.. Signs(new(1)), .. Turns(new(0, 1 / Golden, Golden))]),
        20 => Hull("regular 20", color, radius, Turns(new(0, 1, Golden))),
        _ => throw new ArgumentOutOfRangeException(nameof(faces), faces, "There are only five regular solids."),
    };

    private static Solid Prism(string name, int sides, Color color, Net net, float radius, float height)
    {
        var (foot, top) = (Ring(sides, radius, -height / 2), Ring(sides, radius, height / 2));
        var faces = Enumerable.Range(0, sides).Select(i => new SolidFace([foot[i], foot[(i + 1) % sides], top[(i + 1) % sides], top[i]], sides == Round));
        var aside = sides == Round && net == Net.Star ? sides / 4 : 0;
        return new(name, color, [.. faces, new([.. foot], false), new([.. top], false)], i =>
            i == sides ? (net == Net.Row ? 0 : sides == Round ? sides - aside : -1)
            : i == sides + 1 ? aside
            : net == Net.Star && sides < Round ? sides : Before(i, sides))
        {
            Aside = AsideOf(sides),
        };
    }

    private static Solid Pyramid(string name, int sides, Color color, Net net, float radius, float height)
    {
        var (foot, tip) = (Ring(sides, radius, -height / 2), new Vector3(0, height / 2, 0));
        var faces = Enumerable.Range(0, sides).Select(i => new SolidFace([foot[i], foot[(i + 1) % sides], tip], sides == Round));
        return new(name, color, [.. faces, new([.. foot], false)], i =>
            i == sides ? (net == Net.Row ? 0 : sides == Round ? sides / 4 : -1)
            : net == Net.Star && sides < Round ? sides : Before(i, sides))
        {
            Aside = AsideOf(sides),
            IsPointed = true,
        };
    }

    /// <summary>The fewer sides, the farther one has to go to see a second one.</summary>
    private static float AsideOf(int sides) => sides == 3 ? 0.7f : 0.35f;

    /// <summary>The side on which one hangs in a row: the row grows to the left and to the right of the first.</summary>
    private static int Before(int side, int sides) => side == 0 ? -1 : side <= sides / 2 ? side - 1 : (side + 1) % sides;

    /// <summary>Corners around the upright axis, so that the first side looks at the child.</summary>
    private static Vector3[] Ring(int corners, float radius, float height) =>
        [.. Enumerable.Range(0, corners).Select(i => MathF.Tau * (i - 0.5f) / corners).Select(angle => new Vector3(MathF.Sin(angle) * radius, height, MathF.Cos(angle) * radius))];

    /// <summary>The solid that has these corners, lying on its first face.</summary>
    private static Solid Hull(string name, Color color, float radius, Vector3[] corners)
    {
        var faces = new Dictionary<string, Vector3[]>();
        foreach (var a in corners)
            foreach (var b in corners)
                foreach (var c in corners)
                    if (Vector3.Cross(b - a, c - a) is var normal && normal.LengthSquared() > 0.01f && corners.All(corner => Vector3.Dot(corner - a, normal) < 0.001f))
                    {
                        var flat = corners.Where(corner => Vector3.Dot(corner - a, normal) > -0.001f).ToArray();
                        faces.TryAdd(string.Join(' ', flat), [.. flat.OrderBy(corner => Angle(corner, flat, normal))]);
                    }
        var first = faces.Values.First();
        var down = Vector3.Normalize(first.Aggregate(static (sum, corner) => sum + corner));
        var toGround = Quaternion.CreateFromAxisAngle(Vector3.Normalize(Vector3.Cross(down, -Vector3.UnitY)), MathF.Acos(-down.Y));
        // One edge of the face below looks at the child, as with all other solids.
        var edge = Vector3.Transform(first[0] + first[1], toGround);
        var turn = Quaternion.Concatenate(toGround, Quaternion.CreateFromAxisAngle(Vector3.UnitY, -MathF.Atan2(edge.X, edge.Z)));
        return new(name, color, [.. faces.Values.Select(face => new SolidFace([.. face.Select(corner => Vector3.Transform(corner, turn) * radius / corner.Length())], false))]);
    }

    private static float Angle(Vector3 corner, Vector3[] face, Vector3 normal)
    {
        var middle = face.Aggregate(static (sum, each) => sum + each) / face.Length;
        var (start, arm) = (Vector3.Normalize(face[0] - middle), corner - middle);
        return MathF.Atan2(Vector3.Dot(Vector3.Cross(start, arm), Vector3.Normalize(normal)), Vector3.Dot(start, arm));
    }

    private static Vector3[] Signs(Vector3 corner) =>
        [.. Enumerable.Range(0, 8).Select(i => corner * new Vector3(1 - (i & 2), 1 - ((i & 1) * 2), 1 - ((i & 4) / 2))).Distinct()];

    private static Vector3[] Turns(Vector3 corner) => [.. Signs(corner), .. Signs(new(corner.Z, corner.X, corner.Y)), .. Signs(new(corner.Y, corner.Z, corner.X))];
}
