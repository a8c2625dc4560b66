namespace Tovana.Modules.Maps;

/// <summary>Ways between hedges or walls, seen from above, and somebody who walks there.</summary>
public static class Maze
{
    public const float WayWidth = 330;

    private const int Columns = 16, Rows = 7;
    private const float Cell = 600;

    /// <summary>All of it. From each crossing one way leads on, to the right or down, so that none is closed.</summary>
    public static Picture Whole(Color hedge, bool hasWalls = false) => Ways($"maze {hedge}", new(10400, 4800), hedge, hasWalls, [.. Enumerable.Range(0, Columns * Rows).Select(static i =>
    {
        var (column, row) = (i % Columns, i / Columns);
        var goesDown = row < Rows - 1 && (column == Columns - 1 || ((column * 7) + (row * 5) + (column * row * 3)) % 5 < 2);
        var from = new Vector2((column - ((Columns - 1) / 2f)) * Cell, (((Rows - 1) / 2f) - row) * Cell);
        return (from, from + (goesDown ? new Vector2(0, -Cell) : new(column == Columns - 1 ? 0 : Cell, 0)));
    })]);

    /// <summary>A part of it, as large as a screen.</summary>
    public static Picture Part(string name, Color hedge, bool hasWalls, params (Vector2 From, Vector2 To)[] ways) => Ways($"{name} {hedge}", new(2600, 1200), hedge, hasWalls, ways);

    /// <summary>Goes there, with a sound at each step.</summary>
    /// <param name="to">In its parent.</param>
    /// <param name="seconds">How long that takes, if not as long as others take for it.</param>
    public static Task Walk(this SkeletonRenderer walker, Vector2 to, string stepKey, CancellationToken token, float? seconds = null) =>
        walker.Go(walker.Node.Parent!.ToWorld(new(to, 0)), Gait.Run, stepKey, token, seconds);

    private static Picture Ways(string name, Vector2 size, Color hedge, bool hasWalls, (Vector2 From, Vector2 To)[] ways) => Picture.Draw(name, size.X, size.Y, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, size)), hedge);
        for (var x = 0; x < size.X / 130; x++)
            for (var y = 0; y < size.Y / 110; y++)
            {
                var at = new Vector2((x * 130) + (y % 2 * 65) - (size.X / 2), (y * 110) - (size.Y / 2));
                p.Fill(hasWalls ? Shape.Box(Rect.Around(at, new(118, 98)), 16) : Shape.Circle(at, 46), hedge.Lighter(0.12f));
            }
        foreach (var (grow, color) in new[] { (36f, hedge.Darker(0.3f)), (0f, Color.Rgb(0xF6E3BC)) })
            foreach (var (from, to) in ways)
                p.Fill(Shape.Box(Rect.Around((from + to) / 2, Vector2.Abs(to - from) + new Vector2(WayWidth + grow)), 60), color);
    });
}
