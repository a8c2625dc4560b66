namespace Tovana.Stock;

/// <summary>
/// A body that can be seen from all sides, and folded open until it lies flat as a net. Its middle is the origin; x goes to the right, y up and
/// z towards whoever looks.
/// </summary>
public sealed class Solid
{
    /// <summary>From how far above one looks at it.</summary>
    private const float Above = 0.4f;

    /// <summary>From here on, a point that looks down is meant to stand.</summary>
    private const float Steep = 0.87f;

    private readonly Vector3[] _corners;

    /// <summary>The faces, each one after that on which it hangs.</summary>
    private readonly List<SolidFace> _order = [];

    internal Solid(string name, Color color, IReadOnlyList<SolidFace> faces, Func<int, int>? hangsOn = null)
    {
        (Name, Color, Faces) = (name, color, faces);
        _corners = [.. faces.SelectMany(static face => face.Corners).Distinct()];
        foreach (var face in faces)
            face.Meet(faces);
        if (hangsOn is not null)
            for (var i = 0; i < faces.Count; i++)
                if (hangsOn(i) is var on and >= 0)
                    faces[i].Hang(faces[on]);
        _order.AddRange(faces.Where(static face => face.On is null).Take(1));
        for (var i = 0; i < _order.Count; i++)
            foreach (var next in _order[i].Neighbours.Except(_order).ToArray())
            {
                if (hangsOn is null)
                    next.Hang(_order[i]);
                if (next.On == _order[i])
                    _order.Add(next);
            }
        MiddleOfNet = FindMiddleOfNet();
    }

    public string Name { get; }

    public Color Color { get; }

    /// <summary>Its flat faces. A ball has none.</summary>
    public IReadOnlyList<SolidFace> Faces { get; }

    /// <summary>How far a ball reaches from its middle.</summary>
    public float Radius { get; init; }

    /// <summary>Whether it ends in a point above, as a cone does.</summary>
    internal bool IsPointed { get; init; }

    /// <summary>From how far aside one looks at it: from straight ahead one would only see its front.</summary>
    internal float Aside { get; init; } = 0.35f;

    /// <summary>The middle of the flat net, as one sees it.</summary>
    internal Vector3 MiddleOfNet { get; }

    /// <summary>The face that looks most this way when the solid has turned so: the one on which it lies is <c>FaceTowards(-Vector3.UnitY, turn)</c>.</summary>
    public SolidFace FaceTowards(Vector3 direction, Quaternion turn) =>
        Faces.MaxBy(face => Vector3.Dot(Vector3.Transform(face.Normal, turn), direction))!;

    /// <summary>Whether it stands on its point after a turn, or nearly so.</summary>
    public bool IsOnPoint(Quaternion turn) => IsPointed && Vector3.Transform(Vector3.UnitY, turn).Y < -Steep;

    /// <summary>The nearest turn in which its upper end is exactly below: so it stands only where something holds it.</summary>
    public static Quaternion UpsideDown(Quaternion turn) => Quaternion.Concatenate(turn, Between(Vector3.Transform(Vector3.UnitY, turn), -Vector3.UnitY));

    /// <summary>The nearest turn in which it lies on a face, with another face or an edge to the front.</summary>
    public Quaternion Rest(Quaternion turn)
    {
        var below = FaceTowards(-Vector3.UnitY, turn);
        var lying = Quaternion.Concatenate(turn, Between(Vector3.Transform(below.Normal, turn), -Vector3.UnitY));
        var aside = below.Neighbours.Select(static face => face.Normal).Concat(below.Corners.Select(corner => corner - below.Middle))
            .Select(way => Vector3.Transform(way, lying))
            .Select(static way => MathF.Atan2(way.X, way.Z))
            .MinBy(MathF.Abs);
        return Quaternion.Normalize(Quaternion.Concatenate(lying, Quaternion.CreateFromAxisAngle(Vector3.UnitY, -aside)));
    }

    /// <summary>
    /// The corners of its outline seen exactly from the front after a turn, against the clock: what it touches others with. A ball has none.
    /// </summary>
    public Vector2[] Outline(Quaternion turn)
    {
        var corners = _corners.Select(corner => Vector3.Transform(corner, turn))
            // Corners above each other would come in any order, if a hair counted.
            .Select(static corner => new Vector2(corner.X, corner.Y)).OrderBy(static corner => MathF.Round(corner.X, 1)).ThenBy(static corner => corner.Y).ToArray();
        return [.. LowerEdge(corners), .. LowerEdge(corners.Reverse())];
    }

    /// <summary>How far it reaches down from its middle after a turn.</summary>
    public float Depth(Quaternion turn)
    {
        var lowest = -Radius;
        foreach (var corner in _corners)
            lowest = MathF.Min(lowest, Vector3.Transform(corner, turn).Y);
        return -lowest;
    }

    /// <summary>The solid as it looks after a turn, and so far open: 0 is closed, 1 is the flat net.</summary>
    public Picture ToPicture(Quaternion turn, float open = 0)
    {
        var view = new SolidView(this, turn, open);
        var size = new Vector2(2 * MathF.Max(-view.Bounds.Left, view.Bounds.Right), 2 * MathF.Max(-view.Bounds.Bottom, view.Bounds.Top));
        return Picture.Draw($"{Name} {Color} {turn} {open}", size.X, size.Y, view.Draw);
    }

    public override string ToString() => Name;

    /// <summary>Where each face lies when the solid is so far open.</summary>
    internal Dictionary<SolidFace, Matrix4x4> Lay(float open)
    {
        var places = new Dictionary<SolidFace, Matrix4x4>(_order.Count);
        foreach (var face in _order)
            places[face] = face.On is { } on ? face.Fold(open) * places[on] : Matrix4x4.Identity;
        return places;
    }

    /// <summary>How all of it stands before the eye: the more it opens, the more its first face looks at the child. A turn turns the flat net, too.</summary>
    internal Matrix4x4 Seen(Quaternion turn, float open) =>
        Matrix4x4.CreateFromQuaternion(Quaternion.Slerp(Quaternion.Identity, Flat(), open))
        // The net's own middle comes to where that of the solid was.
        * Matrix4x4.CreateTranslation(-MiddleOfNet * open)
        * Matrix4x4.CreateFromQuaternion(turn)
        * Matrix4x4.CreateRotationY(-Aside * (1 - open))
        * Matrix4x4.CreateRotationX(Above * (1 - open));

    /// <summary>The turn after which the first face looks at the child.</summary>
    private Quaternion Flat()
    {
        var front = _order[0].Normal;
        var up = MathF.Abs(front.Y) > 0.9f ? new Vector3(0, 0, -front.Y) : Vector3.UnitY;
        up = Vector3.Normalize(up - (front * Vector3.Dot(up, front)));
        var right = Vector3.Cross(up, front);
        return Quaternion.CreateFromRotationMatrix(new(right.X, up.X, front.X, 0, right.Y, up.Y, front.Y, 0, right.Z, up.Z, front.Z, 0, 0, 0, 0, 1));
    }

    /// <summary>What lies lowest on the way through all corners, without the last one.</summary>
    private static IEnumerable<Vector2> LowerEdge(IEnumerable<Vector2> corners)
    {
        const float Hair = 0.5f;
        var edge = new List<Vector2>();
        foreach (var corner in corners)
        {
            while (edge.Count > 1 && Cross(edge[^1] - edge[^2], corner - edge[^2]) <= Hair)
                edge.RemoveAt(edge.Count - 1);
            edge.Add(corner);
        }
        return edge.SkipLast(1);

        static float Cross(Vector2 a, Vector2 b) => (a.X * b.Y) - (a.Y * b.X);
    }

    private Vector3 FindMiddleOfNet()
    {
        if (Faces.Count == 0)
            return default;
        var (places, seen) = (Lay(1), Flat());
        var corners = Faces.SelectMany(face => face.Corners.Select(corner => Vector3.Transform(Vector3.Transform(corner, places[face]), seen))).ToArray();
        return (corners.Aggregate(Vector3.Min) + corners.Aggregate(Vector3.Max)) / 2;
    }

    /// <summary>The shortest turn from one direction to another that is less than half a turn away.</summary>
    private static Quaternion Between(Vector3 from, Vector3 to) =>
        Quaternion.Normalize(new(Vector3.Cross(from, to), 1 + Vector3.Dot(from, to)));
}
