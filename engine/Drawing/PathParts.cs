/*
 * Copies a path's raw verbs into a builder and makes a Shape of what was gathered at each Move and
 * at the path's end. A ring of two contours thus becomes two separate shapes, its outer and its
 * inner edge.
 */
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Takes a path apart where its pen was lifted.</summary>
internal static class PathParts
{
    public static IReadOnlyList<Shape> Of(SKPath path)
    {
        var parts = new List<Shape>();
        using var lines = path.CreateRawIterator();
        using var part = new SKPathBuilder();
        var points = new SKPoint[4];
        for (var verb = lines.Next(points); verb != SKPathVerb.Done; verb = lines.Next(points))
        {
            if (verb == SKPathVerb.Move)
                Finish(part, parts);
            Append(part, verb, points, lines);
        }
        Finish(part, parts);
        return parts;
    }

    private static void Finish(SKPathBuilder part, List<Shape> parts)
    {
        var shape = new Shape(part.Detach());
        // Drops parts without width or height, such as a level line, and the empty one that the
        // path's first Move finishes.
        if (shape.Bounds is { Width: > 0, Height: > 0 })
            parts.Add(shape);
    }

    private static void Append(SKPathBuilder part, SKPathVerb verb, SKPoint[] points, SKPath.RawIterator lines)
    {
        switch (verb)
        {
            case SKPathVerb.Move:
                part.MoveTo(points[0]);
                break;
            case SKPathVerb.Line:
                // The iterator puts the pen's present place in points[0], so what is new starts at
                // 1.
                part.LineTo(points[1]);
                break;
            case SKPathVerb.Quad:
                part.QuadTo(points[1], points[2]);
                break;
            case SKPathVerb.Conic:
                // The weight isn't among the points; the iterator gives it for the verb just read.
                part.ConicTo(points[1], points[2], lines.ConicWeight());
                break;
            case SKPathVerb.Cubic:
                part.CubicTo(points[1], points[2], points[3]);
                break;
            case SKPathVerb.Close:
                part.Close();
                break;
        }
    }
}
