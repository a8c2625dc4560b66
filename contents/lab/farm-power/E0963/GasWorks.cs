namespace Tovana.Contents.Exp.E0963;

/// <summary>The inside of the gas factory: a light hall with round windows, through which one sees the farm.</summary>
internal static class GasWorks
{
    private const float WindowSize = 240;

    private static readonly Color s_steel = Color.Rgb(0xC9D3E0);

    /// <param name="wall">Its colour.</param>
    /// <param name="ground">How high the floor begins.</param>
    /// <param name="windows">The middle of each.</param>
    public static Picture Hall(Color wall, float ground, params Vector2[] windows) => Picture.Draw($"gas factory {wall} {ground}", Backdrop.Width, Screen.Height, p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Screen.Height), Paint.Linear(new(0, 540), new(0, ground), wall.Lighter(0.35f), wall));
        for (var x = -1200; x <= 1200; x += 160)
            p.Fill(Craft.Box(x, 0, 4, Screen.Height), wall.Darker(0.05f));
        foreach (var at in windows)
            Window(p, at);
        Pipe(p, 500, 54, Colors.Orange);
        Pipe(p, 440, 30, Colors.Green);
        p.Fill(Craft.Box(0, ground - 300, Backdrop.Width, 600), Color.Rgb(0x8C97AD));
        for (var x = -1080; x <= 1200; x += 240)
            Plate(p, new(x, ground - 196));
        p.Fill(Craft.Box(0, ground - 4, Backdrop.Width, 26), Color.Rgb(0xB4BED0));
        for (var x = -1180; x <= 1200; x += 120)
            p.Fill(Shape.Polygon(new(x, ground - 17), new(x + 60, ground - 17), new(x + 34, ground - 37), new(x - 26, ground - 37)), Colors.Yellow);
    });

    /// <summary>A pipe that runs along the whole wall, with a ring here and there.</summary>
    private static void Pipe(Painter p, float y, float width, Color color)
    {
        p.Solid(Craft.Box(0, y, Backdrop.Width, width), color.Lighter(0.15f), width * 0.3f);
        p.Fill(Craft.Box(0, y + (width * 0.22f), Backdrop.Width, width * 0.16f), Color.White.WithAlpha(0.35f));
        for (var x = -1100; x <= 1200; x += 330)
            p.Solid(Craft.Box(x, y, 28, width + 14, 6), s_steel, 6);
    }

    /// <summary>Below a high floor one sees what carries it.</summary>
    private static void Plate(Painter p, Vector2 at)
    {
        p.Solid(Craft.Box(at.X, at.Y, 216, 260, 22), Color.Rgb(0x9BA7BD), 10);
        foreach (var (x, y) in new[] { (-88, 108), (88, 108), (-88, -106), (88, -106) })
            p.Fill(Shape.Circle(at + new Vector2(x, y), 7), Color.Rgb(0x7A859C));
        for (var y = -50; y <= 50; y += 25)
            p.Fill(Craft.Box(at.X, at.Y + y, 120, 11, 5), Color.Rgb(0x7A859C));
    }

    private static void Window(Painter p, Vector2 at)
    {
        var pane = Shape.Circle(at, WindowSize / 2);
        p.Fill(Shape.Circle(at, (WindowSize / 2) + 20), s_steel);
        p.Within(pane, p =>
        {
            p.Fill(pane, Paint.Linear(at + new Vector2(0, 120), at - new Vector2(0, 60), Color.Rgb(0x8FD3F7), Color.Rgb(0xE4F6FF)));
            p.Fill(Shape.Circle(at + new Vector2(56, 62), 24), Colors.Yellow);
            p.Fill(Shape.Ellipse(Rect.Around(at + new Vector2(-70, -110), new(300, 170))), Color.Rgb(0xA9DB7C));
            p.Fill(Shape.Ellipse(Rect.Around(at + new Vector2(90, -130), new(300, 170))), Color.Rgb(0x86C65B));
            p.Draw(Pictures.Get("deciduous tree"), Rect.Around(at + new Vector2(-52, -26), new(66)));
        });
        p.Fill(Shape.Polygon(at + new Vector2(-84, 10), at + new Vector2(-58, 10), at + new Vector2(14, 90), at + new Vector2(-12, 96)), Color.White.WithAlpha(0.35f));
    }
}
