namespace Tovana.Stock;

/// <summary>Walls, floors and windows, as seen from inside.</summary>
internal static class Rooms
{
    /// <summary>Where the wall meets the floor.</summary>
    public const float FloorLine = -215;

    private const float Left = -Backdrop.Width / 2, Bottom = -Backdrop.Height / 2;

    /// <summary>The colours that walls and curtains of the same room have in some lectures. In others they have their own.</summary>
    private static readonly Color[]
        s_walls = [Palette.Butter, Palette.Mint, Palette.Lilac.Lighter(0.4f), Palette.Ice],
        s_cloths = [Palette.Teal, Palette.Plum.Lighter(0.2f), Palette.Honey, Palette.Coral];

    /// <param name="s">The place.</param>
    /// <param name="color">Its colour, in pictures of the place.</param>
    /// <param name="bottom">Where the floor begins.</param>
    /// <param name="isPapered">Whether other lectures find it in another colour.</param>
    public static void Wall(this Scenery s, Color color, float bottom = FloorLine, bool isPapered = true)
    {
        color = isPapered ? s.Own(s_walls, color) : color;
        s.Fill(Shape.Box(Rect.FromEdges(Left, bottom, -Left, -Bottom)), color.Darker(0.03f), color.Lighter(0.22f));
    }

    /// <summary>The colour of a cloth, or of whatever else may have another one in other lectures.</summary>
    public static Color Cloth(this Scenery s, Color color) => s.Own(s_cloths, color);

    private static Color Own(this Scenery s, Color[] colors, Color color) => s.Light.Character.Colors is > 0 and var own ? colors[own - 1] : color;

    /// <summary>What one sees of a cloth along both edges of a table, from above.</summary>
    public static void Runners(this Scenery s, Color color)
    {
        const float Depth = 64;
        color = s.Cloth(color).Lighter(0.25f);
        foreach (var side in new[] { -1, 1 })
        {
            s.Fill(Shape.Box(Rect.FromEdges(Left, MathF.Min(side * -Bottom, side * (-Bottom - Depth)), -Left, MathF.Max(side * -Bottom, side * (-Bottom - Depth)))), color);
            s.Line(Palette.White.WithAlpha(0.8f), 6, new(Left, side * (-Bottom - Depth + 14)), new(-Left, side * (-Bottom - Depth + 14)));
            for (var x = Left + 40; x < -Left; x += 80)
                s.Circle(x, side * (-Bottom - 26), 9, Palette.White.WithAlpha(0.7f));
        }
    }

    /// <summary>Broad upright stripes on the wall, hardly seen.</summary>
    public static void Stripes(this Scenery s, Color color, float bottom = FloorLine)
    {
        for (var x = Left; x < -Left; x += 120)
            s.Box(x + 30, bottom, 60, 800, 0, color.WithAlpha(0.22f));
    }

    /// <summary>A pattern of small shapes on the wall.</summary>
    public static void Pattern(this Scenery s, Shape shape, Color color, float step = 120, float bottom = FloorLine)
    {
        for (var row = 0; (row * step * 0.8f) + bottom < 540; row++)
            for (var x = Left + (row % 2 * step / 2) + (step / 4); x < -Left; x += step)
                s.Fill(shape.Move(x, bottom + 70 + (row * step * 0.8f)), color);
    }

    public static void Tiles(this Scenery s, Rect area, Color color, float size = 60)
    {
        s.Fill(Shape.Box(area), color.Darker(0.05f));
        var i = 0;
        for (var y = area.Bottom; y < area.Top - 4; y += size, i++)
            for (var x = area.Left; x < area.Right - 4; x += size, i++)
                s.Box(x + 2, y + 2, size - 4, size - 4, 6, color.Lighter(i * 7 % 5 * 0.09f));
    }

    /// <summary>A floor of boards with a skirting along the wall.</summary>
    public static void Floor(this Scenery s, Color color, Color skirting)
    {
        s.Fill(s.Ground(Shape.Box(Rect.FromEdges(Left, Bottom, -Left, FloorLine))), color.Darker(0.07f), color.Lighter(0.12f));
        var (top, height) = (FloorLine, 34f);
        for (var row = 0; top > Bottom; row++, top -= height, height *= 1.3f)
        {
            s.Box(Left, top - 3, 2400, 3, 0, color.Darker(0.12f));
            for (var x = Left + 100 + (row * 170 % 400); x < -Left; x += 400)
                s.Box(x, top - height, 3, height, 0, color.Darker(0.12f));
        }
        s.Box(Left, FloorLine - 12, 2400, 12, 0, Palette.Navy.WithAlpha(0.1f));
        s.Box(Left, FloorLine, 2400, 30, 0, skirting);
        s.Box(Left, FloorLine + 26, 2400, 6, 0, skirting.Darker(0.06f));
    }

    /// <summary>A window with the season behind it; by day its light falls on the floor.</summary>
    public static void Window(this Scenery s, float x, float y, float width, float height)
    {
        var frame = Rect.Around(new(x, y), new(width, height));
        var glass = frame.Grow(-18);
        s.Box(frame.X - 6, frame.Y - 12, width + 12, height + 12, 26, Palette.Navy.WithAlpha(0.08f));
        s.Fill(Shape.Box(frame, 22), Palette.White);
        s.Within(Shape.Box(glass, 10), inside =>
        {
            var o = inside.Outside;
            o.Glow(Shape.Box(glass), Paint.Linear(new(0, glass.Top), new(0, glass.Bottom), o.Light.Sky));
            if (o.Light.IsDark)
            {
                foreach (var at in Scatter.Over(glass, 14))
                    o.Glow(Shape.Circle(at, 2.5f), Color.Rgb(0xFFF8E2, 0.8f));
                o.Moon(x + (width * 0.22f), y + (height * 0.24f), 0.4f);
            }
            else
                o.Cloud(x + (width * 0.16f), y + (height * 0.2f), width / 640);
            o.Away(0.35f).Oval(x - (width * 0.3f), glass.Bottom, width * 1.1f, height * 0.5f, o.Light.Land);
            o.Tree(x - (width * 0.24f), glass.Bottom + (height * 0.1f), height / 760);
            o.Oval(x + (width * 0.2f), glass.Bottom - 10, width * 1.2f, height * 0.36f, o.Light.Land);
        });
        s.Box(x - 7, frame.Y + 10, 14, height - 20, 0, Palette.White);
        s.Box(frame.X + 10, y - 7, width - 20, 14, 0, Palette.White);
        s.Box(frame.X - 22, frame.Y - 14, width + 44, 26, 12, Palette.Cream);
        s.Box(frame.X - 12, frame.Y - 22, width + 24, 9, 4, Palette.Navy.WithAlpha(0.1f));
    }

    /// <summary>The bright patch that a window throws on the floor.</summary>
    public static void Sunbeam(this Scenery s, float x, float width)
    {
        if (s.Light.Daytime != Daytime.Day)
            return;
        var pane = (width / 2) - 8;
        foreach (var left in new[] { x - (width / 2), x + 8 })
            s.Glow(Shape.Polygon(new(left, FloorLine), new(left + pane, FloorLine), new(left + pane - 110, -470), new(left - 110, -470)), Color.Rgb(0xFFF8DC, 0.24f));
    }

    public static void Curtains(this Scenery s, float x, float y, float width, float height, Color color)
    {
        var (top, foot) = (y + (height / 2) + 44, y - (height / 2) - 40);
        color = s.Cloth(color);
        foreach (var side in new[] { -1, 1 })
        {
            float outer = x + (side * ((width / 2) + 62)), inner = x + (side * width * 0.27f), waist = x + (side * ((width / 2) + 14));
            var cloth = Shape.Draw(o => o
                .Move(outer, top).Line(inner, top)
                .Curve(inner + (side * 8), y, waist, y - (height * 0.16f))
                .Curve(waist - (side * 6), y - (height * 0.34f), waist - (side * 16), foot)
                .Line(outer + (side * 10), foot).Curve(outer - (side * 10), y, outer, top).Close());
            s.Fill(cloth, color);
            s.Within(cloth, s =>
            {
                for (var fold = 0; fold < 4; fold++)
                    s.Line(color.Darker(0.09f), 9, Shape.Draw(o => o.Move(outer - (side * (18 + (fold * 38))), top).Curve(outer - (side * (8 + (fold * 24))), y, outer - (side * (6 + (fold * 16))), foot)));
            });
            s.Box(MathF.Min(waist, outer) - 8, y - (height * 0.2f), MathF.Abs(outer - waist) + 16, 16, 8, color.Darker(0.2f));
        }
        s.Box(x - (width / 2) - 92, top - 8, width + 184, 18, 9, Palette.Oak);
        s.Circle(x - (width / 2) - 92, top + 1, 15, Palette.Oak);
        s.Circle(x + (width / 2) + 92, top + 1, 15, Palette.Oak);
    }

    public static void Bunting(this Scenery s, float y, params Color[] colors)
    {
        // Six even bows across the picture.
        for (var bow = 0; bow < 6; bow++)
        {
            var left = Left + (bow * 400);
            s.Line(Palette.Oak, 5, Shape.Draw(o => o.Move(left, y).Curve(left + 200, y - 90, left + 400, y)));
            for (var i = 0; i < 5; i++)
            {
                var t = (i + 0.5f) / 5;
                var (x, sag) = (left + (t * 400), y - (180 * t * (1 - t)));
                s.Fill(Shape.Rounded(7, new(x - 27, sag + 2), new(x + 27, sag + 2), new(x, sag - 56)), colors[(i + (bow * 5)) % colors.Length]);
            }
        }
    }

    /// <summary>A floor of large plates that run towards the eye.</summary>
    public static void Tiled(this Scenery s, Color color)
    {
        s.Fill(s.Ground(Shape.Box(Rect.FromEdges(Left, Bottom, -Left, FloorLine))), color.Darker(0.06f), color.Lighter(0.3f));
        for (var i = -14; i <= 14; i++)
            s.Line(color.Darker(0.1f), 3, new(i * 110, FloorLine), new(i * 190, Bottom - 5));
        for (var (y, height) = (FloorLine, 38f); y > Bottom; y -= height, height *= 1.4f)
            s.Box(Left, y - 2, 2400, 3, 0, color.Darker(0.1f));
        s.Box(Left, FloorLine - 12, 2400, 12, 0, Palette.Navy.WithAlpha(0.1f));
        s.Box(Left, FloorLine, 2400, 28, 0, Palette.White);
    }
}
