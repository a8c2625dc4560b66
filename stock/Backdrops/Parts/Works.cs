namespace Tovana.Stock;

/// <summary>Where something is built or made.</summary>
internal static class Works
{
    public static void Crane(this Scenery s, float x, float y, float size, bool mirrored = false) => s.At(x, y, mirrored ? -size : size, size, s =>
    {
        var color = Palette.Honey;
        Truss(s, color, new(0, 0), new(0, 520), 44);
        Truss(s, color, new(-150, 520), new(430, 520), 36);
        s.Line(Palette.Coal, 4, new(0, 610), new(-130, 540));
        s.Line(Palette.Coal, 4, new(0, 610), new(330, 540));
        s.Fill(Shape.Rounded(8, new(-24, 530), new(0, 624), new(24, 530)), color.Darker(0.1f));
        s.Box(-170, 450, 70, 70, 8, Palette.Slate);
        s.Box(-34, 452, 68, 74, 10, Palette.Coral);
        s.Box(-24, 476, 48, 36, 6, Palette.Ice);
        s.Box(346, 330, 5, 190, 0, Palette.Coal);
        s.Line(Palette.Coal, 9, Shape.Draw(o => o.Move(348, 330).Line(348, 312).Curve(348, 286, 330, 290)));
    });

    /// <summary>A house of which only the frame stands.</summary>
    public static void Scaffold(this Scenery s, float x, float y, int columns, int rows, float size = 1) => s.At(x, y, size, s =>
    {
        const float Width = 150, Height = 140;
        var left = -columns * Width / 2;
        s.Shadow(0, 0, (columns * Width) + 90);
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns - (row == rows - 1 ? 1 : 0); column++)
            {
                var (cx, cy) = (left + (column * Width), row * Height);
                s.Box(cx, cy, Width, Height, 0, Palette.Clay.Lighter(((column + row) % 2 * 0.12f) + 0.16f));
                s.Box(cx + 38, cy + 34, 74, 78, 6, Palette.Slate.Darker(0.1f));
                s.Box(cx, cy, Width, 14, 0, Palette.Stone);
            }
        for (var column = 0; column <= columns; column++)
            s.Box(left + (column * Width) - 6, 0, 12, (rows * Height) + 50, 4, Palette.Honey);
        for (var row = 1; row <= rows; row++)
            s.Box(left - 26, (row * Height) - 8, (columns * Width) + 52, 16, 6, Palette.Wood);
    });

    public static void Cone(this Scenery s, float x, float y, float size = 1) => s.At(x, y, size, s =>
    {
        s.Shadow(0, 0, 90);
        var cone = Shape.Rounded(8, new(-30, 8), new(-8, 92), new(8, 92), new(30, 8));
        s.Fill(cone, Palette.Orange);
        s.Within(cone, s => s.Box(-40, 36, 80, 20, 0, Palette.White));
        s.Box(-42, 0, 84, 14, 6, Palette.Orange.Darker(0.12f));
    });

    public static void Barrier(this Scenery s, float x, float y, float width)
    {
        foreach (var side in new[] { 0.16f, 0.84f })
            s.Box(x + (width * side) - 6, y, 12, 92, 4, Palette.Slate);
        var board = Shape.Box(new(x, y + 56, width, 40), 8);
        s.Fill(board, Palette.White);
        s.Within(board, s =>
        {
            for (var left = -40f; left < width; left += 64)
                s.Fill(Shape.Polygon(new(x + left, y + 56), new(x + left + 32, y + 56), new(x + left + 62, y + 96), new(x + left + 30, y + 96)), Palette.Coral);
        });
    }

    public static void Heap(this Scenery s, float x, float y, float width, Color color)
    {
        s.Shadow(x, y, width * 1.1f);
        var heap = Shape.Rounded(width * 0.16f, new(x - (width / 2), y), new(x - (width * 0.06f), y + (width * 0.42f)), new(x + (width / 2), y));
        s.Fill(heap, color.Darker(0.1f));
        s.Within(heap, s => s.Fill(heap.Move(width * 0.1f, width * 0.03f), color));
    }

    /// <summary>A conveyor across the whole picture; its upper side is at this height.</summary>
    public static void Conveyor(this Scenery s, float y)
    {
        for (var x = -1100; x < 1200; x += 400)
        {
            s.Box(x - 14, y - 190, 28, 150, 4, Palette.Slate);
            s.Box(x - 34, y - 196, 68, 14, 6, Palette.Coal);
        }
        s.Box(-1200, y - 66, 2400, 66, 0, Palette.Coal);
        s.Box(-1200, y - 14, 2400, 14, 0, Palette.Slate);
        for (var x = -1170; x < 1200; x += 60)
        {
            s.Circle(x, y - 40, 20, Palette.Slate);
            s.Circle(x, y - 40, 8, Palette.Mist);
        }
        s.Box(-1200, y - 76, 2400, 14, 0, Palette.Honey);
    }

    public static void Gear(this Scenery s, float x, float y, float radius, Color color)
    {
        s.Fill(Shape.Draw(o =>
        {
            o.Ellipse(Rect.Around(new(x, y), new(radius * 1.7f)));
            for (var tooth = 0; tooth < 10; tooth++)
            {
                var (sin, cos) = MathF.SinCos(tooth * MathF.Tau / 10);
                o.Ellipse(Rect.Around(new(x + (cos * radius * 0.86f), y + (sin * radius * 0.86f)), new(radius * 0.34f)));
            }
        }), color);
        s.Circle(x, y, radius * 0.55f, color.Lighter(0.2f));
        s.Circle(x, y, radius * 0.2f, color.Darker(0.16f));
    }

    private static void Truss(Scenery s, Color color, Vector2 from, Vector2 to, float width)
    {
        var along = Vector2.Normalize(to - from);
        var aside = new Vector2(-along.Y, along.X) * (width / 2);
        var steps = (int)(Vector2.Distance(from, to) / width);
        s.Line(color, 6, Shape.Draw(o =>
        {
            for (var i = 0; i < steps; i++)
            {
                var (a, b) = (Vector2.Lerp(from, to, i / (float)steps), Vector2.Lerp(from, to, (i + 1) / (float)steps));
                (a, b) = i % 2 == 0 ? (a - aside, b + aside) : (a + aside, b - aside);
                o.Move(a.X, a.Y).Line(b.X, b.Y);
            }
        }));
        s.Line(color.Darker(0.06f), 9, from - aside, to - aside);
        s.Line(color.Darker(0.06f), 9, from + aside, to + aside);
    }

    public static void HallWindow(this Scenery s, float x, float y, float width, float height)
    {
        s.Box(x - 10, y - 10, width + 20, height + 20, 16, Palette.White);
        var glass = Shape.Box(new(x, y, width, height), 8);
        s.Within(glass, s =>
        {
            s.Glow(glass, Paint.Linear(new(0, y + height), new(0, y), s.Outside.Light.Sky));
            s.Fill(Shape.Polygon(new(x + 60, y + height), new(x + 130, y + height), new(x + 50, y), new(x - 20, y)), Palette.White.WithAlpha(0.3f));
        });
        for (var i = 1; i < 4; i++)
            s.Box(x + (i * width / 4) - 4, y, 8, height, 0, Palette.White);
        s.Box(x, y + (height / 2) - 4, width, 8, 0, Palette.White);
    }

    public static void Pipes(this Scenery s, float y)
    {
        s.Box(-1200, y, 2400, 34, 0, Palette.Sage);
        s.Box(-1200, y + 20, 2400, 7, 0, Palette.Sage.Lighter(0.4f));
        for (var x = -1140; x < 1200; x += 300)
            s.Box(x, y - 6, 26, 46, 6, Palette.Sage.Darker(0.14f));
    }

    /// <summary>A machine that the conveyor runs through.</summary>
    public static void Machine(this Scenery s, float x, float y, Color color) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, 0, 420, 0.16f);
        s.Box(-64, 420, 50, 120, 8, Palette.Slate);
        s.Box(-72, 524, 66, 18, 8, Palette.Coal);
        s.Box(-180, 0, 360, 440, 34, color.Darker(0.08f));
        s.Box(-168, 12, 336, 428, 28, color);
        s.Box(-180, 130, 360, 110, 0, Palette.Coal);
        s.Box(-140, 290, 150, 108, 16, Palette.Cream);
        s.Gear(-64, 344, 40, Palette.Honey);
        for (var light = 0; light < 3; light++)
            s.Circle(60 + (light * 38), 372, 13, light switch { 0 => Palette.Sun, 1 => Palette.Sage, _ => Palette.Rose });
        s.Box(46, 306, 104, 22, 10, color.Darker(0.2f));
        s.Box(-130, 40, 260, 12, 6, color.Darker(0.16f));
        s.Box(-130, 66, 260, 12, 6, color.Darker(0.16f));
    });

    /// <summary>A yellow and dark line on the floor, behind which one stands.</summary>
    public static void WarningLine(this Scenery s, float y)
    {
        s.Box(-1200, y, 2400, 26, 0, Palette.Sun);
        for (var x = -1200; x < 1200; x += 60)
            s.Fill(Shape.Polygon(new(x, y), new(x + 28, y), new(x + 48, y + 26), new(x + 20, y + 26)), Palette.Coal.WithAlpha(0.7f));
    }
}
