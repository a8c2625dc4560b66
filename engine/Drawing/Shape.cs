using SkiaSharp;

namespace Tovana.Engine;

/// <summary>An outline made of lines and curves, with y upwards. It never changes, so it can be kept and shared.</summary>
public sealed class Shape
{
    internal Shape(SKPath path) => Path = path;

    public Rect Bounds => new(Path.Bounds.Left, Path.Bounds.Top, Path.Bounds.Width, Path.Bounds.Height);

    internal SKPath Path { get; }

    /// <summary>A shape drawn step by step.</summary>
    public static Shape Draw(Action<Outline> draw)
    {
        using var outline = new Outline();
        draw(outline);
        return outline.ToShape();
    }

    public static Shape Circle(float radius) => Circle(Vector2.Zero, radius);

    public static Shape Circle(Vector2 center, float radius) => Draw(outline => outline.Ellipse(Engine.Rect.Around(center, new Vector2(2 * radius))));

    public static Shape Ellipse(Rect area) => Draw(outline => outline.Ellipse(area));

    /// <summary>A rectangle, with round corners when a radius is given.</summary>
    public static Shape Box(Rect area, float radius = 0) => Draw(outline => outline.Box(area, radius));

    public static Shape Polygon(params Vector2[] points) => Draw(outline => outline.Polygon(points));

    /// <summary>A polygon whose corners are rounded.</summary>
    public static Shape Rounded(float radius, params Vector2[] corners) => Draw(outline =>
    {
        for (var i = 0; i < corners.Length; i++)
        {
            var (before, corner, after) = (corners[(i + corners.Length - 1) % corners.Length], corners[i], corners[(i + 1) % corners.Length]);
            var (start, end) = (Towards(corner, before, radius), Towards(corner, after, radius));
            (i == 0 ? outline.Move(start.X, start.Y) : outline.Line(start.X, start.Y)).Curve(corner.X, corner.Y, end.X, end.Y);
        }
        outline.Close();
    });

    /// <summary>A shape without corners that is drawn towards each of these points and passes the middles between them.</summary>
    public static Shape Soft(params Vector2[] points) => Draw(outline =>
    {
        var start = (points[^1] + points[0]) / 2;
        outline.Move(start.X, start.Y);
        for (var i = 0; i < points.Length; i++)
        {
            var middle = (points[i] + points[(i + 1) % points.Length]) / 2;
            outline.Curve(points[i].X, points[i].Y, middle.X, middle.Y);
        }
        outline.Close();
    });

    /// <summary>A piece of a disc, from an angle on by a number of degrees against the clock.</summary>
    public static Shape Pie(Vector2 center, float radius, float startAngle, float sweep) => Draw(outline => outline
        .Move(center.X, center.Y)
        .Arc(Engine.Rect.Around(center, new Vector2(2 * radius)), startAngle, sweep)
        .Close());

    /// <summary>A regular polygon that stands on one side.</summary>
    public static Shape Regular(int corners, float radius) => Polygon([.. Enumerable.Range(0, corners).Select(i =>
    {
        var angle = (-MathF.PI / 2) - (MathF.PI / corners) + (MathF.Tau * i / corners);
        return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * radius;
    })]);

    /// <summary>A star with one point upwards.</summary>
    public static Shape Star(int points, float outer, float inner) => Polygon([.. Enumerable.Range(0, points * 2).Select(i =>
    {
        var angle = (MathF.PI / 2) + (MathF.PI * i / points);
        return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * (i % 2 == 0 ? outer : inner);
    })]);

    /// <summary>From the path language of vector pictures, whose y points down.</summary>
    public static Shape FromPathData(string data)
    {
        var path = SKPath.ParseSvgPathData(data) ?? throw new FormatException("This is no path data.");
        return new Shape(path).Transform(Matrix3x2.CreateScale(1, -1));
    }

    public Shape Transform(Matrix3x2 matrix)
    {
        var moved = new SKPath();
        Path.Transform(matrix.ToSkia(), moved);
        return new Shape(moved);
    }

    /// <summary>The closed lines that it consists of, each as a shape of its own.</summary>
    public IReadOnlyList<Shape> Parts() => PathParts.Of(Path);

    /// <summary>So many points along its edge, evenly spaced; of several lines only the first one counts.</summary>
    public IReadOnlyList<Vector2> Edge(int points)
    {
        using var edge = new SKPathMeasure(Path, true);
        return [.. Enumerable.Range(0, points).Select(i => edge.GetPosition(edge.Length * i / points)).Select(static point => new Vector2(point.X, point.Y))];
    }

    public Shape Move(float x, float y) => Transform(Matrix3x2.CreateTranslation(x, y));

    /// <summary>Both shapes as one.</summary>
    public Shape Add(Shape other) => Combine(other, SKPathOp.Union);

    /// <summary>This shape without the other.</summary>
    public Shape Cut(Shape other) => Combine(other, SKPathOp.Difference);

    /// <summary>What both shapes have in common.</summary>
    public Shape Common(Shape other) => Combine(other, SKPathOp.Intersect);

    public bool Contains(Vector2 point) => Path.Contains(point.X, point.Y);

    /// <summary>The point at a distance from one corner to the next, at most half way.</summary>
    private static Vector2 Towards(Vector2 corner, Vector2 next, float distance) =>
        Vector2.Lerp(corner, next, MathF.Min(0.5f, distance / MathF.Max(0.001f, Vector2.Distance(corner, next))));

    private Shape Combine(Shape other, SKPathOp operation) => new(Path.Op(other.Path, operation) ?? new SKPath());
}
