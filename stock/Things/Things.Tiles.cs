namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>A tile with a number, as sums are laid of.</summary>
    public static Picture NumberTile(string text, Color color, TileLook look = TileLook.Plain, float width = 108, float height = 132) => look switch
    {
        TileLook.Plain => Card(text, color, width, height),
        TileLook.Empty => EmptyTile(width, height),
        TileLook.Asked => FullTile("?", Colors.Yellow, Colors.Ink, width, height),
        _ => FullTile(text, color, Color.White, width, height),
    };

    /// <summary>A light around a tile or a box that waits to be touched.</summary>
    public static Picture Halo(float width, float height, float radius = 20) => Make(width + 60, height + 60, p =>
    {
        var edge = Craft.Box(0, 0, width + 6, height + 6, radius);
        foreach (var (line, strength) in new[] { (42f, 0.25f), (28, 0.4f), (15, 1) })
            p.Stroke(edge, Color.Rgb(0xFFE45C, strength), line);
    }, $"{radius}");

    /// <summary>Ten equal things, packed in two rows of five.</summary>
    public static Picture PackOfTen(Picture thing, Color color, float cell = 80)
    {
        var (width, height) = (cell * 5, cell * 2);
        return Make(width, height, p =>
        {
            var tray = Craft.Box(0, 0, width - 6, height - 6, cell * 0.32f);
            p.Solid(tray, color, 8);
            p.Fill(Craft.Box(0, 3, width - 26, height - 30, cell * 0.24f), color.Lighter(0.62f));
            for (var i = 0; i < 10; i++)
                p.At(((i % 5) - 2) * cell * 0.95f, (0.5f - (i / 5)) * cell * 0.88f, p => p.Draw(thing, Fit(thing, new(cell * 0.8f))));
        }, $"{thing} {color}");
    }

    /// <summary>A white cloud with room for numbers.</summary>
    public static Picture Cloud(float width, float height) => Make(width + 90, height + 90, p =>
    {
        var cloud = Craft.Box(0, -height * 0.08f, width, height * 0.7f, height * 0.35f);
        foreach (var (x, y, radius) in new[] { (-0.3f, 0.12f, 0.4f), (0.02f, 0.2f, 0.48f), (0.32f, 0.1f, 0.38f), (-0.2f, -0.2f, 0.32f), (0.2f, -0.2f, 0.34f) })
            cloud = cloud.Add(Shape.Circle(new(x * width, y * height), radius * height));
        p.Lift(cloud);
        p.Fill(cloud, Color.White);
        p.Fill(cloud.Cut(cloud.Move(0, 12)), Color.Rgb(0xCFE3F5));
    }, "");

    /// <summary>A pale board on which a sum is written.</summary>
    public static Picture Board(float width, float height) => Make(width + (2 * ShadowMargin), height + (2 * ShadowMargin), p =>
    {
        var board = Craft.Box(0, 0, width, height, 44);
        p.Lift(board);
        p.Solid(board, Colors.Wood, 12);
        p.Fill(Craft.Box(0, 4, width - 32, height - 40, 32), Colors.Cream);
    }, "");

    /// <summary>The line below the numbers of a sum.</summary>
    public static Picture SumRule(float width, float height = 10) => Make(width, height, p => p.Fill(Craft.Box(0, 0, width, height, height / 2), Colors.Purple), "");

    private static Picture EmptyTile(float width, float height) => Make(width + (2 * ShadowMargin), height + (2 * ShadowMargin), p =>
    {
        var hole = Craft.Box(0, 0, width, height, 18);
        p.Fill(hole, Color.White.WithAlpha(0.5f));
        p.Fill(hole, Colors.Ink.WithAlpha(0.12f));
        p.Fill(hole.Cut(hole.Move(0, -8)), Colors.Ink.WithAlpha(0.14f));
    }, "");

    private static Picture FullTile(string text, Color color, Color ink, float width, float height) => Make(width + (2 * ShadowMargin), height + (2 * ShadowMargin), p =>
    {
        var radius = MathF.Min(width, height) * 0.15f;
        var tile = Craft.Box(0, 0, width, height, radius);
        p.Lift(tile);
        p.Solid(tile, color, 7);
        p.Fill(Craft.Box(0, (height / 2) - 14, width - 34, 8, 4), Color.White.WithAlpha(0.4f));
        p.Text(text, Rect.Around(Vector2.Zero, new(width * 0.76f, height * 0.7f)), Letters(height * 0.62f, ink));
    }, $"{text} {color}");
}
