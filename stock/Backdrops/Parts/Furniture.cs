namespace Tovana.Stock;

internal static class Furniture
{
    /// <summary>A board on the wall; things can stand on its upper edge.</summary>
    public static void Shelf(this Scenery s, float x, float y, float width)
    {
        s.Box(x - (width / 2) + 6, y - 44, width - 12, 40, 10, Palette.Navy.WithAlpha(0.09f));
        foreach (var side in new[] { -0.36f, 0.36f })
            s.Fill(Shape.Rounded(7, new(x + (width * side) - 9, y - 60), new(x + (width * side) - 9, y - 14), new(x + (width * side) + 9, y - 14), new(x + (width * side) + 9, y - 60)), Palette.Oak);
        s.Box(x - (width / 2), y - 24, width, 24, 9, Palette.Wood);
        s.Box(x - (width / 2) + 4, y - 9, width - 8, 7, 3, Palette.Wood.Lighter(0.25f));
    }

    public static void Rug(this Scenery s, float x, float y, float width, Color color)
    {
        s.Oval(x, y - 6, width + 10, (width * 0.17f) + 6, Palette.Navy.WithAlpha(0.08f));
        s.Oval(x, y, width, width * 0.17f, color);
        s.Oval(x, y, width * 0.9f, width * 0.145f, Palette.Cream);
        s.Oval(x, y, width * 0.86f, width * 0.135f, color.Lighter(0.2f));
        s.Oval(x, y, width * 0.56f, width * 0.08f, color.Lighter(0.34f));
    }

    /// <summary>A picture in a frame; the drawing is 100 large around the middle.</summary>
    public static void Framed(this Scenery s, float x, float y, float width, float height, Color frame, Action<Scenery> draw)
    {
        s.Box(x - (width / 2) + 4, y - (height / 2) - 10, width, height, 14, Palette.Navy.WithAlpha(0.1f));
        s.Box(x - (width / 2), y - (height / 2), width, height, 14, frame);
        var inner = Shape.Box(Rect.Around(new(x, y), new(width - 28, height - 28)), 6);
        s.Fill(inner, Palette.Cream);
        s.Within(inner, s => s.At(x, y, MathF.Min(width, height) / 130, draw));
    }

    public static void Plant(this Scenery s, float x, float y, float size = 1, Color? pot = null) => s.At(x, y, size, s =>
    {
        s.Shadow(0, 0, 130, 0.14f);
        ReadOnlySpan<(float Angle, float Length)> leaves = [(150, 130), (30, 130), (122, 180), (58, 176), (90, 210), (170, 84), (10, 84)];
        foreach (var (angle, length) in leaves)
        {
            var turn = Matrix3x2.CreateRotation(float.DegreesToRadians(angle)) * Matrix3x2.CreateTranslation(0, 88);
            s.Fill(Shape.Soft(new(0, -8), new(length * 0.4f, -34), new(length * 0.86f, -30), new(length * 1.1f, 0), new(length * 0.86f, 30), new(length * 0.4f, 34), new(0, 8)).Transform(turn), angle % 4 == 2 ? Palette.Leaf : Palette.Moss);
            s.Line(Palette.Grass, 4, Vector2.Transform(Vector2.Zero, turn), Vector2.Transform(new(length * 0.74f, 0), turn));
        }
        var color = pot ?? Palette.Coral;
        s.Fill(Shape.Rounded(14, new(-46, 0), new(-58, 84), new(58, 84), new(46, 0)), color);
        s.Box(-66, 74, 132, 28, 10, color.Darker(0.1f));
    });

    public static void Sofa(this Scenery s, float x, float y, Color color) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, 0, 540, 0.14f);
        foreach (var leg in new[] { -200, 184 })
            s.Box(leg, 0, 18, 40, 6, Palette.Bark);
        s.Box(-210, 40, 420, 210, 46, color.Darker(0.08f));
        s.Box(-196, 104, 194, 136, 34, color);
        s.Box(2, 104, 194, 136, 34, color);
        s.Box(-220, 28, 440, 92, 26, color.Lighter(0.12f));
        s.Box(-3, 34, 6, 80, 3, color.Darker(0.06f));
        foreach (var arm in new[] { -262, 188 })
            s.Box(arm, 26, 74, 150, 34, color.Darker(0.04f));
    });

    public static void FloorLamp(this Scenery s, float x, float y, float height = 420) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, 0, 120);
        s.Box(-44, 0, 88, 16, 8, Palette.Oak);
        s.Box(-5, 0, 10, height, 5, Palette.Oak);
        s.Shade(0, height, 78, 96);
    });

    /// <summary>A lamp with a round foot, for a shelf.</summary>
    public static void TableLamp(this Scenery s, float x, float y, Color color) => s.At(x, y, 1, s =>
    {
        s.Oval(0, 26, 58, 52, color);
        s.Box(-5, 48, 10, 26, 5, Palette.Oak);
        s.Shade(0, 70, 52, 62);
    });

    /// <summary>A lamp that hangs from the ceiling.</summary>
    public static void HangingLamp(this Scenery s, float x, float y, Color color)
    {
        s.Box(x - 3, y + 60, 6, 540 - y, 0, Palette.Coal);
        s.LampGlow(x, y, 240);
        s.Glow(Shape.Circle(new(x, y + 2), 22), s.Light.Daytime == Daytime.Day ? Palette.Cream : Color.Rgb(0xFFF0B8));
        s.Fill(Shape.Draw(o => o.Move(x - 78, y).Curve(x - 74, y + 78, x, y + 82).Curve(x + 74, y + 78, x + 78, y).Close()), color);
        s.Box(x - 84, y - 6, 168, 14, 7, color.Darker(0.1f));
    }

    /// <summary>Books side by side from one point to the right.</summary>
    public static void Books(this Scenery s, float x, float y, int count, int start = 0, float size = 1) => s.At(x, y, size, s =>
    {
        Color[] colors = [Palette.Coral, Palette.Teal, Palette.Honey, Palette.Blue, Palette.Plum, Palette.Sage, Palette.Rose];
        var left = 0f;
        for (var i = start; i < start + count; i++)
        {
            var (width, height) = (20f + (i * 5 % 13), 78f + (i * 17 % 32));
            s.Box(left, 0, width, height, 4, colors[i % colors.Length]);
            s.Box(left + 4, height - 22, width - 8, 6, 2, Palette.Cream.WithAlpha(0.8f));
            left += width + 1;
        }
    });

    /// <summary>A cupboard with doors or drawers, whose top things can stand on.</summary>
    public static void Cupboard(this Scenery s, Rect area, int columns, int rows, Color color, Color top)
    {
        s.Box(area.Left - 6, area.Bottom - 12, area.Width + 12, 22, 8, Palette.Navy.WithAlpha(0.14f));
        s.Fill(Shape.Box(area, 8), color);
        var (width, height) = ((area.Width - 12) / columns, (area.Height - 34) / rows);
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                var (x, y) = (area.Left + 6 + (column * width), area.Bottom + 16 + (row * height));
                s.Box(x + 6, y + 5, width - 12, height - 10, 10, color.Lighter(0.2f));
                s.Box(x + 6, y + 5, width - 12, 5, 2, color.Darker(0.06f));
                if (rows == 1)
                    s.Box(column % 2 == 0 ? x + width - 28 : x + 18, y + (height * 0.6f), 10, 36, 5, Palette.Cream);
                else
                    s.Box(x + (width / 2) - 20, y + (height * 0.54f), 40, 10, 5, Palette.Cream);
            }
        s.Box(area.Left - 10, area.Top - 14, area.Width + 20, 26, 9, top);
        s.Box(area.Left - 6, area.Top - 14, area.Width + 12, 8, 3, top.Darker(0.09f));
    }

    private static void Shade(this Scenery s, float x, float y, float half, float height)
    {
        s.LampGlow(x, y + (height / 2), 230);
        var shade = Shape.Rounded(12, new(x - half, y), new(x - (half * 0.62f), y + height), new(x + (half * 0.62f), y + height), new(x + half, y));
        if (s.Light.Daytime == Daytime.Day)
            s.Fill(shade, Palette.Butter);
        else
            s.Glow(shade, Palette.Lamplight);
    }

    private static void LampGlow(this Scenery s, float x, float y, float radius)
    {
        if (s.Light.Daytime != Daytime.Day)
            s.Halo(x, y, radius, Palette.Lamplight.WithAlpha(0.6f));
    }
}
