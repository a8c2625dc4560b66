namespace Tovana.Stock;

/// <summary>What many rooms share.</summary>
internal static class Indoors
{
    public const float FloorLine = -230;

    public static void Walls(Painter p, Color wall, Color floor)
    {
        var all = Scenery.All;
        p.Fill(Shape.Box(all), Paint.Linear(new(0, 540), new(0, FloorLine), wall.Lighter(0.18f), wall));
        p.Fill(Shape.Box(new(all.Left, all.Bottom, all.Width, FloorLine - all.Bottom)), Paint.Linear(new(0, FloorLine), new(0, all.Bottom), floor.Darker(0.06f), floor.Lighter(0.1f)));
        p.Fill(Shape.Box(new(all.Left, FloorLine - 4, all.Width, 30)), Color.White.WithAlpha(0.75f));
    }

    /// <summary>Upright stripes or dots on the wall, hardly seen.</summary>
    public static void Stripes(Painter p, Color color)
    {
        for (var x = Scenery.All.Left; x < Scenery.All.Right; x += 120)
            p.Fill(Shape.Box(new(x, FloorLine + 26, 60, 800)), color.WithAlpha(0.16f));
    }

    public static void Planks(Painter p, Color line)
    {
        for (var i = 1; i < 5; i++)
            p.Fill(Shape.Box(new(Scenery.All.Left, FloorLine - (i * i * 13) - 10, Scenery.All.Width, 3)), line.WithAlpha(0.25f));
    }

    public static void Window(Painter p, Light light, float x, float y, float width, float height)
    {
        var frame = Rect.Around(new(x, y), new(width, height));
        p.Shadow(Shape.Box(frame, 24), Color.Black.WithAlpha(0.12f), 20, 0, -6);
        p.Fill(Shape.Box(frame, 24), Color.White);
        var glass = frame.Grow(-18);
        p.Within(Shape.Box(glass, 12), p =>
        {
            p.Fill(Shape.Box(glass), Paint.Linear(new(0, glass.Top), new(0, glass.Bottom), light.SkyTop, light.SkyBottom));
            p.Fill(Shape.Ellipse(new(glass.Left - 60, glass.Bottom - 70, glass.Width + 40, 150)), light.Middle);
            if (!light.IsDark)
                Scenery.Cloud(p, light, x + (width * 0.14f), y + (height * 0.18f), 0.5f);
        });
        p.Fill(Shape.Box(Rect.Around(new(x, y), new(14, height - 20))), Color.White);
        p.Fill(Shape.Box(Rect.Around(new(x, y), new(width - 20, 14))), Color.White);
        p.Fill(Shape.Box(new(frame.Left - 22, frame.Bottom - 16, width + 44, 26), 13), Color.Rgb(0xF3E3CC));
    }

    public static void Curtains(Painter p, float x, float y, float width, float height, Color color)
    {
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Draw(o => o
                .Move(x + (side * ((width / 2) + 50)), y + (height / 2) + 40)
                .Line(x + (side * width * 0.24f), y + (height / 2) + 40)
                .Curve(x + (side * width * 0.3f), y, x + (side * ((width / 2) + 4)), y - (height * 0.28f))
                .Curve(x + (side * ((width / 2) + 10)), y - (height * 0.42f), x + (side * ((width / 2) + 50)), y - (height * 0.55f))
                .Close()), color);
        p.Fill(Shape.Box(new(x - (width / 2) - 80, y + (height / 2) + 30, width + 160, 20), 10), Color.Rgb(0xB98252));
    }

    public static void Rug(Painter p, float x, float y, float width, Color color)
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(width, width * 0.2f))), color);
        p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(width * 0.82f, width * 0.15f))), color.Lighter(0.25f));
        p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(width * 0.62f, width * 0.1f))), color.Lighter(0.08f));
    }

    /// <summary>A board on the wall; things can stand on its upper edge.</summary>
    public static void Shelf(Painter p, float x, float y, float width)
    {
        p.Shadow(Shape.Box(new(x - (width / 2), y - 22, width, 22), 8), Color.Black.WithAlpha(0.18f), 16, 0, -10);
        p.Fill(Shape.Box(new(x - (width / 2), y - 22, width, 22), 8), Color.Rgb(0xC98F5B));
        foreach (var side in new[] { -0.38f, 0.38f })
            p.Fill(Shape.Box(new(x + (width * side) - 9, y - 56, 18, 38), 6), Color.Rgb(0xA97243));
    }

    public static void Bunting(Painter p, float y)
    {
        ReadOnlySpan<uint> colors = [0xFF8A7A, 0xFFD166, 0x7FD1AE, 0x8FB8FF, 0xD6A2E8];
        for (var i = 0; i < 26; i++)
        {
            var x = Scenery.All.Left + (i * 96);
            var sag = y - (34 * MathF.Sin(i % 5 / 5f * MathF.PI));
            p.Fill(Shape.Polygon(new(x + 12, sag), new(x + 76, sag - 4), new(x + 44, sag - 70)), Color.Rgb(colors[i % colors.Length]));
        }
    }
}
