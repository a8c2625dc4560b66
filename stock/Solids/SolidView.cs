namespace Tovana.Stock;

/// <summary>What one sees of a solid that is turned and open so far: its shapes, which stay the same however often they are drawn.</summary>
internal sealed class SolidView
{
    private const float Line = 4, Seam = 3;

    private static readonly Vector3 s_light = Vector3.Normalize(new(-0.45f, 0.75f, 0.6f));

    private readonly List<(Shape Area, Shape? Edges, Color Color)> _faces = [];
    private readonly Solid _solid;

    public SolidView(Solid solid, Quaternion turn, float open)
    {
        _solid = solid;
        if (solid.Faces.Count == 0)
        {
            Bounds = Rect.Around(Vector2.Zero, new(2 * solid.Radius));
            return;
        }
        var seen = solid.Seen(turn, open);
        var places = solid.Lay(open);
        var faces = solid.Faces
            .Select(face => (Face: face, Place: places[face] * seen))
            .Select(static face => (face.Face, face.Place, Normal: Vector3.TransformNormal(face.Face.Normal, face.Place)))
            .Where(face => open > 0 || face.Normal.Z > 0.001f)
            .OrderBy(static face => Vector3.Transform(face.Face.Middle, face.Place).Z)
            .ToArray();
        var visible = faces.Select(static face => face.Face).ToHashSet();
        foreach (var (face, place, normal) in faces)
        {
            var corners = face.Corners.Select(corner => Vector3.Transform(corner, place)).Select(static corner => new Vector2(corner.X, corner.Y)).ToArray();
            _faces.Add((Shape.Polygon(corners), Edges(face, corners, open > 0 ? null : visible), Shade(solid.Color, normal)));
        }
        var all = _faces.Select(static face => face.Area.Bounds).Aggregate(static (a, b) =>
            Rect.FromEdges(MathF.Min(a.Left, b.Left), MathF.Min(a.Bottom, b.Bottom), MathF.Max(a.Right, b.Right), MathF.Max(a.Top, b.Top)));
        Bounds = all.Grow(Line);
    }

    public Rect Bounds { get; }

    public void Draw(Painter painter)
    {
        if (_faces.Count == 0)
            DrawBall(painter, _solid.Radius, _solid.Color);
        foreach (var (area, edges, color) in _faces)
        {
            painter.Fill(area, color);
            painter.Stroke(area, color, Seam);
            if (edges is not null)
                painter.Stroke(edges, _solid.Color.Darker(0.38f), Line);
        }
    }

    private static void DrawBall(Painter painter, float radius, Color color)
    {
        var ball = Shape.Circle(radius);
        painter.Fill(ball, color.Darker(0.17f));
        painter.Within(ball, p => p.Fill(Shape.Circle(new Vector2(-0.16f, 0.18f) * radius, radius), color));
        painter.At(Craft.Turned(-0.39f * radius, 0.48f * radius, 35), p => p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, new Vector2(0.55f, 0.34f) * radius)), Color.White.WithAlpha(0.45f)));
    }

    /// <summary>Outside it is lighter or darker by where it looks, inside it is pale.</summary>
    private static Color Shade(Color color, Vector3 normal)
    {
        if (normal.Z < 0)
            return color.Lighter(0.62f);
        var light = Vector3.Dot(normal, s_light);
        return light > 0.6f ? color.Lighter((light - 0.6f) * 0.9f) : color.Darker((0.6f - light) * 0.34f);
    }

    /// <summary>The edges that get a line. On a round side that is only where it ends, or where one can't see any farther.</summary>
    private static Shape? Edges(SolidFace face, Vector2[] corners, HashSet<SolidFace>? visible)
    {
        if (!face.IsRound)
            return Shape.Polygon(corners);
        var lined = Enumerable.Range(0, corners.Length).Where(i => face.Neighbours[i] is var next
            && (!next.IsRound || !(visible?.Contains(next) ?? (next.On == face || face.On == next)))).ToArray();
        return lined.Length == 0 ? null : Shape.Draw(outline =>
        {
            foreach (var i in lined)
                outline.Move(corners[i].X, corners[i].Y).Line(corners[(i + 1) % corners.Length].X, corners[(i + 1) % corners.Length].Y);
        });
    }
}
