namespace Tovana.Contents.Coding.C0662;

/// <summary>What hangs on the crane's hook, and what becomes of it.</summary>
internal static class SitePictures
{
    /// <summary>From the hook down to what a load stands on.</summary>
    public const float LoadHeight = 92;

    private const float LoadWidth = 120;

    private static readonly Color s_brick = Color.Rgb(0xD9694F), s_log = Color.Rgb(0xC98F55);

    /// <summary>Bricks on a board.</summary>
    public static Picture Bricks { get; } = InSlings("bricks", static p =>
    {
        p.Solid(Craft.Box(0, -41, 112, 9, 3), Colors.Wood, 3);
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 4; i++)
                p.Solid(Craft.Box((i * 25) - 44 + (row % 2 * 12), -29 + (row * 15), 23, 13, 3), (i + row) % 3 == 0 ? s_brick.Lighter(0.12f) : s_brick, 3);
    });

    public static Picture Beams { get; } = InSlings("beams", static p =>
    {
        foreach (var (x, y) in new[] { (0f, -37f), (-3, -22), (3, -7) })
            Log(p, x, y, 112, 15);
    });

    /// <summary>Where the beams come from.</summary>
    public static Picture WoodStack { get; } = Picture.Draw("stack of wood", 190, 90, static p =>
    {
        foreach (var (y, width) in new[] { (-32f, 176f), (-10, 164), (12, 146) })
            Log(p, y / 8, y, width, 21);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Craft.Box(side * 58, -10, 9, 70, 4), Color.Rgb(0x7D5A3A));
    });

    /// <summary>On which a building will stand.</summary>
    public static Picture Slab(float width) => Picture.Draw($"slab {width}", width, 26, p => p.Solid(Craft.Box(0, 0, width, 24, 6), Things.Cement, 7));

    /// <summary>A log cabin with a red roof.</summary>
    public static Picture Hut { get; } = Picture.Draw("hut", 260, 270, static p => p.At(0, -135, static p =>
    {
        p.Solid(Craft.Box(70, 218, 30, 70, 4), Color.Rgb(0xB9A79B), 5);
        for (var y = 11; y < 150; y += 22)
            Log(p, 0, y, 216, 22);
        p.Fill(Shape.Box(new(-30, 0, 64, 108), 10), Color.Rgb(0xFFF4DE));
        p.Fill(Shape.Box(new(-23, 0, 50, 100), 8), Colors.Green.Darker(0.1f));
        p.Fill(Shape.Circle(new(16, 48), 5), Colors.Yellow);
        foreach (var x in new[] { -72, 76 })
        {
            p.Solid(Craft.Box(x, 72, 50, 50, 7), Color.Rgb(0xFFF4DE), 4);
            p.Fill(Craft.Box(x, 73, 36, 36, 4), Color.Rgb(0xFFE08A));
            p.Fill(Craft.Box(x, 73, 5, 36), Color.Rgb(0xFFF4DE));
        }
        p.Solid(Shape.Rounded(12, new(-128, 144), new(128, 144), new(62, 240), new(-62, 240)), Colors.Red, 9);
        foreach (var (y, half) in new[] { (166f, 96f), (190, 78), (214, 62) })
            for (var x = -half; x <= half; x += 26)
                p.Fill(Craft.Box(x, y, 17, 6, 3), Colors.Red.Darker(0.14f));
    }));

    /// <summary>A part of a building, so high from so far up.</summary>
    public static Picture Level(Picture whole, float bottom, float height) => Picture.Draw($"{whole.Name} {bottom}", whole.Size.X, height, p =>
        p.Within(Craft.Box(0, 0, whole.Size.X, height), p => p.Draw(whole, Rect.Around(new(0, ((whole.Size.Y - height) / 2) - bottom), whole.Size))));

    /// <summary>Its node is where the hook takes it; it stands at the given place.</summary>
    public static Node AddLoad(Node parent, Picture look, Vector2 at, int order = 0)
    {
        var load = new Node("load", parent) { LocalPosition = new(at + new Vector2(0, LoadHeight), 0) };
        load.Picture(look, new(0, -LoadHeight / 2), order: order);
        return load;
    }

    private static Picture InSlings(string name, Action<Painter> draw) => Picture.Draw(name, LoadWidth, LoadHeight, p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(0, 44).Line(side * 46, 6).Line(side * 46, -42)), Colors.Ink, 4);
        draw(p);
        p.Fill(Shape.Circle(new(0, 42), 5), Colors.Ink);
    });

    private static void Log(Painter p, float x, float y, float width, float height)
    {
        p.Solid(Craft.Box(x, y, width, height, height / 2), s_log, 4);
        p.Fill(Craft.Box(x - 8, y + (height * 0.12f), width * 0.6f, 3, 1), s_log.Darker(0.16f));
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Circle(new(x + (side * (width - height) / 2), y), height * 0.36f), s_log.Lighter(0.4f));
    }
}
