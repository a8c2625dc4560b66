namespace Tovana.Contents.Exp.E1362;

/// <summary>What stands in the town, and what is inside.</summary>
internal static class TownPictures
{
    private static readonly Color s_grey = Color.Rgb(0x8A8FA0);

    /// <summary>A cloud of smoke.</summary>
    public static Picture Smoke { get; } = Picture.Draw("smoke over a town", 260, 190, static p =>
    {
        foreach (var (x, y, size) in new[] { (-66f, -20f, 54f), (0, 6, 70), (68, -14, 56), (-20, 44, 46), (36, 42, 42) })
            p.Fill(Shape.Circle(new(x, y), size), s_grey.WithAlpha(0.92f));
        foreach (var (x, y, size) in new[] { (-70f, -2f, 30f), (4, 34, 36), (66, 6, 28) })
            p.Fill(Shape.Circle(new(x, y), size), s_grey.Lighter(0.22f));
    });

    /// <summary>The wall of a factory with two chimneys.</summary>
    public static Picture Factory { get; } = Picture.Draw("factory", 760, 640, static p =>
    {
        var wall = Color.Rgb(0xC96F5A);
        foreach (var x in new[] { -220, -90 })
        {
            p.Solid(Shape.Polygon(new(x - 34, 300), new(x + 34, 300), new(x + 48, 40), new(x - 48, 40)), Color.Rgb(0xD9C7B8), 10);
            p.Fill(Craft.Box(x, 262, 78, 26), Color.Rgb(0xD9534A));
        }
        p.Solid(Craft.Box(0, -110, 730, 400, 16), wall, 14);
        for (var i = 0; i < 3; i++)
            p.Solid(Shape.Polygon(new(30 + (i * 112), 90), new(30 + (i * 112), 170), new(142 + (i * 112), 90)), wall.Darker(0.12f), 6);
        for (var i = 0; i < 5; i++)
            p.Fill(Craft.Box(-280 + (i * 140), 10, 84, 84, 10), Color.Rgb(0xFFE9A8));
        p.Solid(Craft.Box(0, -230, 170, 160, 12), Color.Rgb(0x5C6788), 8);
    });

    /// <summary>The same from inside: coal burns below a boiler, and steam turns a wheel.</summary>
    public static Picture FactoryInside { get; } = Picture.Draw("factory from inside", 760, 640, static p =>
    {
        p.Fill(Craft.Box(0, -90, 700, 440, 20), Color.Rgb(0x2A3350));
        for (var i = 0; i < 7; i++)
            p.Fill(Shape.Circle(new(-270 + (i * 34), -270 + (i % 3 * 22)), 28), Color.Rgb(0x14182A));
        p.Solid(Craft.Box(180, -190, 230, 190, 22), Color.Rgb(0x5C6788), 12);
        p.Fill(Craft.Box(180, -206, 170, 120, 16), Color.Rgb(0x1A1F33));
        foreach (var (x, height, color) in new[] { (130f, 96f, Colors.Orange), (180, 124, Colors.Orange), (230, 92, Colors.Orange), (150, 66, Colors.Yellow), (196, 84, Colors.Yellow) })
            p.Fill(Shape.Draw(o => o.Move(x - 26, -262).Curve(x - 34, -262 + (height / 2), x, -262 + height).Curve(x + 34, -262 + (height / 2), x + 26, -262).Close()), color);
        p.Solid(Shape.Ellipse(Rect.Around(new(180, -40), new(250, 110))), Color.Rgb(0xC9803F), 12);
        p.Stroke(Shape.Draw(static o => o.Move(70, -30).Line(-60, -30).Line(-60, 10)), Color.Rgb(0xC9803F), 22);
        p.Stroke(Shape.Circle(new(-130, 10), 66), Color.Rgb(0xA9C4E6), 20);
        for (var i = 0; i < 6; i++)
            p.At(Craft.Turned(-130, 10, i * 60), static p => p.Fill(Craft.Box(0, 36, 14, 60, 4), Color.Rgb(0xA9C4E6)));
    });

    /// <summary>A round lens with a handle.</summary>
    public static Picture Lens { get; } = Picture.Draw("lens", 420, 420, static p =>
    {
        p.At(Craft.Turned(0, 0, 45), static p => p.Solid(Craft.Box(0, -168, 44, 110, 18), Colors.Wood, 8));
        p.Stroke(Shape.Circle(118), Color.Rgb(0xFF9A2E), 26);
        p.Stroke(Shape.Circle(118), Color.Rgb(0xFFC36B), 8);
    });

    public static Picture LensGlass { get; } = Picture.Draw("glass of a lens", 240, 240, static p => p.Fill(Shape.Circle(112), Color.White));

    /// <summary>What divides the panes of a window, between the curtains.</summary>
    public static Picture WindowBars { get; } = Picture.Draw("bars of a window", 250, 300, static p =>
    {
        p.Fill(Craft.Box(0, 0, 14, 294), Color.White);
        p.Fill(Craft.Box(0, 0, 250, 14), Color.White);
    });

    /// <summary>A lamp tells that it has power.</summary>
    public static Picture RunningFridge { get; } = Picture.Draw("running fridge", Things.Fridge().Size.X, Things.Fridge().Size.Y, static p =>
    {
        p.Draw(Things.Fridge(), Rect.Around(default, Things.Fridge().Size));
        p.Fill(Shape.Circle(new(0, (Things.Fridge().Size.Y / 2) - 34), 11), Colors.Green);
    });

    /// <summary>What an air conditioner blows.</summary>
    public static Picture CoolAir { get; } = Picture.Draw("cool air", 240, 110, static p =>
    {
        foreach (var x in new[] { -90, 0, 90 })
            p.Stroke(Shape.Draw(o => o.Move(x, 46).Curve(x - 26, 20, x + 26, -8, x, -46)), Color.Rgb(0x7CC4F2), 11);
    });

    /// <param name="isOn">Whether its lamp shines.</param>
    /// <param name="blows">Whether one sees its air; where that moves, it is a picture of its own.</param>
    public static Picture AirConditioner(bool isOn, bool blows) => Picture.Draw($"air conditioner {isOn} {blows}", 330, 240, p =>
    {
        p.Solid(Craft.Box(0, 60, 320, 112, 24), Color.Rgb(0xF7FAFF), 10);
        p.Fill(Craft.Box(0, 24, 270, 16, 8), Color.Rgb(0xA7B6CC));
        p.Fill(Shape.Circle(new(128, 84), 9), isOn ? Colors.Green : Color.Rgb(0xC4CBD8));
        if (blows)
            p.Draw(CoolAir, Rect.Around(new(0, -46), CoolAir.Size));
    });

    public static Picture Television(bool isOn) => Picture.Draw($"television {isOn}", 330, 250, p =>
    {
        p.Fill(Craft.Box(0, -104, 130, 26, 8), Colors.Ink);
        p.Solid(Craft.Box(0, 14, 320, 206, 20), Colors.Ink.Lighter(0.12f), 9);
        var screen = Craft.Box(0, 18, 282, 162, 10);
        p.Fill(screen, isOn ? Color.Rgb(0x8FD8FF) : Color.Rgb(0x2B3048));
        if (isOn)
            p.Within(screen, static p =>
            {
                p.Fill(Shape.Ellipse(Rect.Around(new(0, -70), new(360, 110))), Color.Rgb(0x8FCB62));
                p.Fill(Shape.Circle(new(84, 56), 24), Colors.Yellow);
                p.Draw(Pictures.Get("cow"), Rect.Around(new(-30, 2), new(96, 96)));
            });
    });
}
