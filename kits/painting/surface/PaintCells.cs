namespace Tovana.Modules.Painting;

/// <summary>A coarse grid over a sheet: it knows where the child has painted or wiped, and where something is left to do.</summary>
internal sealed class PaintCells
{
    private const float Size = 40;

    private readonly List<Vector2> _cells = [];
    private readonly HashSet<Vector2> _left = [];

    /// <param name="sheet">The whole sheet, seen from its middle.</param>
    /// <param name="counts">Whether there is anything to paint or to wipe at a place.</param>
    public PaintCells(Rect sheet, Func<Vector2, bool> counts)
    {
        var (columns, rows) = ((int)MathF.Ceiling(sheet.Width / Size), (int)MathF.Ceiling(sheet.Height / Size));
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
                if (new Vector2(sheet.Left + ((column + 0.5f) * sheet.Width / columns), sheet.Bottom + ((row + 0.5f) * sheet.Height / rows)) is var cell && counts(cell))
                    _cells.Add(cell);
        _left.UnionWith(_cells);
    }

    /// <summary>From 0 to 1.</summary>
    public float Done => _cells.Count == 0 ? 0 : 1 - ((float)_left.Count / _cells.Count);

    /// <summary>What is left, the nearest to a place first.</summary>
    public Vector2[] LeftFrom(Vector2 place) => [.. _left.OrderBy(cell => Vector2.DistanceSquared(cell, place))];

    /// <summary>A brush went from one place to another one.</summary>
    /// <param name="isDone">Whether it did what is wanted; an eraser on a drawing does the opposite.</param>
    public void Pass(Vector2 from, Vector2 to, float width, bool isDone)
    {
        var reach = MathF.Max(width, Size) / 2;
        foreach (var cell in _cells)
            if (DistanceToLine(cell, from, to) > reach)
                continue;
            else if (isDone)
                _left.Remove(cell);
            else
                _left.Add(cell);
    }

    /// <summary>The stroke of a brush, from left to right, that does most of what is left.</summary>
    public (Vector2 From, Vector2 To) BestStroke(float width)
    {
        var rows = _left.Select(static cell => cell.Y).Distinct().Select(row => _left.Where(cell => MathF.Abs(cell.Y - row) <= width / 2).ToArray());
        var most = rows.MaxBy(static row => row.Length)!;
        var y = (most.Min(static cell => cell.Y) + most.Max(static cell => cell.Y)) / 2;
        return (new(most.Min(static cell => cell.X) - (Size / 4), y), new(most.Max(static cell => cell.X) + (Size / 4), y));
    }

    private static float DistanceToLine(Vector2 point, Vector2 from, Vector2 to)
    {
        var way = to - from;
        var share = way == default ? 0 : Math.Clamp(Vector2.Dot(point - from, way) / way.LengthSquared(), 0, 1);
        return Vector2.Distance(point, from + (share * way));
    }
}
