namespace Tovana.Modules.Cutting;

/// <summary>Where a thing is cut, seen from its middle: each line is cut from its start to its end, and between them lie equal parts.</summary>
/// <param name="GoesThrough">Whether each line alone parts the thing in two.</param>
public sealed record CutPlan(IReadOnlyList<(Vector2 From, Vector2 To)> Lines, IReadOnlyList<Shape> Parts, bool GoesThrough = true)
{
    /// <summary>Neighbours share a hair's breadth, so that no seam is seen before the cut.</summary>
    private const float Overlap = 0.6f;

    /// <summary>Straight cuts from above and from the right; the parts lie in rows from the upper left.</summary>
    public static CutPlan Grid(Vector2 size, int columns, int rows = 1)
    {
        var (half, cell) = (size / 2, size / new Vector2(columns, rows));
        return new(
            [
                .. Enumerable.Range(1, columns - 1).Select(i => (i * cell.X) - half.X).Select(x => (new Vector2(x, half.Y), new Vector2(x, -half.Y))),
                .. Enumerable.Range(1, rows - 1).Select(i => half.Y - (i * cell.Y)).Select(y => (new Vector2(half.X, y), new Vector2(-half.X, y))),
            ],
            [.. Enumerable.Range(0, columns * rows).Select(i => Shape.Box(new Rect(
                (i % columns * cell.X) - half.X, half.Y - (((i / columns) + 1) * cell.Y), cell.X, cell.Y).Grow(Overlap)))]);
    }

    /// <summary>Something round in pieces like those of a pie: an odd number is cut from the rim to the middle, an even one right through it.</summary>
    public static CutPlan Round(float diameter, int parts)
    {
        var (radius, step, isEven) = (diameter / 2, 360f / parts, parts % 2 == 0);
        return new(
            [.. Enumerable.Range(0, isEven ? parts / 2 : parts).Select(i =>
            {
                var angle = 90 - (i * step);
                // The hand begins above.
                var start = Angles.Towards(isEven && angle < 0 ? angle + 180 : angle) * radius;
                return (start, isEven ? -start : Vector2.Zero);
            })],
            [.. Enumerable.Range(0, parts).Select(i => Shape.Pie(default, diameter, 90 + (i * step) - (Overlap / 4), step + (Overlap / 2)))],
            isEven);
    }

    /// <summary>On which side of a line a point lies: 1 or -1.</summary>
    internal int SideOf(int line, Vector2 point) => MathF.Sign(Vector2.Dot(point - Lines[line].From, AcrossOf(line)));

    /// <summary>The direction in which a cut opens.</summary>
    internal Vector2 AcrossOf(int line)
    {
        var along = Vector2.Normalize(Lines[line].To - Lines[line].From);
        return new(-along.Y, along.X);
    }
}
