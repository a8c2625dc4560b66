namespace Tovana.Modules.Maps;

/// <summary>Green land with soft ways, seen from above. What grows between them is seen from the front, and leaves the ways free.</summary>
/// <param name="Plants">What grows there, by the names of the pictures, with its height. Of those that find room at a place one is taken in turn.</param>
public sealed record Garden(Color Ground, Color Way, params (string Name, float Height)[] Plants)
{
    private const float WayWidth = 176, Apart = 170, RowsApart = 96, Step = 40, Border = 22, ClearingSize = 132;

    /// <summary>The light on what grows there: white by day.</summary>
    public Color Light { get; init; } = Color.White;

    /// <summary>How much larger all of it is drawn than a part: one sees it from above.</summary>
    private const float Above = 2;

    private static readonly Vector2 s_whole = new(5200, 2400), s_part = new(2600, 1200);

    /// <summary>A place on one of the four long ways that lead through all of it, seen from its middle.</summary>
    public static Vector2 OnWay(float x, int row) => At(x / Above, row) * Above;

    /// <summary>All of it, with long ways from left to right and short ones between them.</summary>
    public Picture Whole() => Picture.Draw($"garden {Ground} {Way}", s_whole.X * Above, s_whole.Y * Above, p =>
    {
        Vector2[][] across = [.. Across()], down = [.. Down()];
        p.At(Matrix3x2.CreateScale(Above), p => Paint(p, s_whole, [.. across, .. down], [.. down.SelectMany(static way => new[] { way[0], way[^1] })]));
    });

    /// <summary>A part of it, as large as a screen. Each way leads through some points, and all meet at the clearing.</summary>
    public Picture Part(string name, Vector2 clearing, params Vector2[][] ways) => Picture.Draw($"{name} {Ground} {Way}", s_part.X, s_part.Y, p => Paint(p, s_part, ways, [clearing]));

    private static Vector2 At(float x, int row) => new(x, 900 - (row * 600) + (70 * MathF.Sin((x / 310) + (row * 2))));

    private static IEnumerable<Vector2[]> Across() => Enumerable.Range(0, 4).Select(static row => Enumerable.Range(0, 19).Select(i => At((i * 300) - 2700, row)).ToArray());

    private static IEnumerable<Vector2[]> Down()
    {
        for (var row = 0; row < 3; row++)
            for (var x = -2250 + (row % 2 * 420); x < 2500; x += 840)
                yield return [At(x, row), ((At(x, row) + At(x + 90, row + 1)) / 2) + new Vector2(40, 0), At(x + 90, row + 1)];
    }

    private void Paint(Painter p, Vector2 size, Vector2[][] ways, Vector2[] clearings)
    {
        p.Fill(Shape.Box(Rect.Around(default, size)), Ground);
        for (var i = 0; i < size.X / 400; i++)
            p.Fill(Shape.Ellipse(Rect.Around(new((i * 400) - (size.X / 2), ((i * 7 % 5) - 2) * size.Y / 5), new(760, 330))), Ground.Lighter(0.07f));
        var lines = ways.Select(static way => Route.Smooth([.. way[1..].Select(static point => new Vector3(point, 0))]).From(new(way[0], 0))).ToArray();
        var stones = lines.SelectMany(static line => Enumerable.Range(0, (int)(line.Length / Step) + 1).Select(i => line.At(i * Step).Place)).Select(static place => new Vector2(place.X, place.Y)).ToArray();
        var way = Shape.Draw(o =>
        {
            foreach (var line in lines)
                foreach (var (i, place) in line.Between(0, line.Length).Index())
                    _ = i == 0 ? o.Move(place.X, place.Y) : o.Line(place.X, place.Y);
        });
        foreach (var (grow, color) in new[] { (Border, Way.Darker(0.14f)), (0, Way) })
        {
            p.Stroke(way, color, WayWidth + grow);
            foreach (var clearing in clearings)
                p.Fill(Shape.Circle(clearing, ClearingSize + (grow / 2)), color);
        }
        Plant(p, size, stones);
    }

    /// <summary>From the back to the front, so that the nearer ones stand before the others.</summary>
    private void Plant(Painter p, Vector2 size, Vector2[] stones)
    {
        var plants = Plants.Select(static plant => (Look: Pictures.Get(plant.Name), plant.Height)).ToArray();
        var (rows, columns) = ((int)(size.Y / RowsApart) + 3, (int)(size.X / Apart) + 2);
        // No two gardens grow alike.
        var seed = (int)(Ground.R * 255) + (int)(Ground.B * 255);
        p.Tint = Light;
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                var pick = Mix(column + seed, row);
                var foot = new Vector2((column * Apart) - (size.X / 2) + (pick % 130), (size.Y / 2) - (row * RowsApart) + (pick / 130 % 70));
                // Some places stay free.
                foreach (var (look, height) in Enumerable.Range(pick % 7, pick % 5 < 2 ? 0 : plants.Length).Select(i => plants[i % plants.Length]))
                {
                    var area = new Rect(foot.X - (height / 2), foot.Y, height, height);
                    if (!HasRoom(area, stones))
                        continue;
                    p.Fill(Shape.Ellipse(Rect.Around(foot + new Vector2(0, height * 0.04f), new(height * 0.7f, height * 0.16f))), Ground.Darker(0.14f));
                    p.Draw(look, area);
                    break;
                }
            }
        p.Tint = Color.White;
    }

    /// <summary>A number that seems to be drawn by chance, and is always the same.</summary>
    private static int Mix(int column, int row) => (int)(((uint)((column + 3) * 73856093) ^ (uint)((row + 5) * 19349663)) % 10007);

    private static bool HasRoom(Rect plant, Vector2[] stones)
    {
        const float Away = (WayWidth + Border) / 2;
        return !stones.Any(stone =>
            stone.X > plant.Left - Away && stone.X < plant.Right + Away && stone.Y > MathF.Min(plant.Top, plant.Bottom) - Away && stone.Y < MathF.Max(plant.Top, plant.Bottom) + Away);
    }
}
