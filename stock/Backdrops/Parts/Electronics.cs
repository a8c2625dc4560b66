namespace Tovana.Stock;

/// <summary>The inside of a computer, as somebody sees it who is as small as a crumb.</summary>
internal static class Electronics
{
    private const float Edge = -250;

    private static readonly Color s_board = Color.Rgb(0x3FA583), s_track = Color.Rgb(0x7FD9B4), s_gold = Color.Rgb(0xF2CB62), s_chip = Color.Rgb(0x3D4270);

    /// <summary>The wall of the case, along which light runs.</summary>
    public static void CaseWall(this Scenery s)
    {
        s.Fill(Shape.Box(Skies.All), Color.Rgb(0x5C64B8), Color.Rgb(0x9C8FE0));
        for (var i = 0; i < 12; i++)
        {
            var (x, bend, color) = (-1142 + (i * 200), 120 + (i * 137 % 260), i % 3 == 0 ? s_gold : Color.Rgb(0xA9C4FF));
            s.Line(color.WithAlpha(0.45f), 7, new(x, 560), new(x, bend), new(x + 80, bend - 80), new(x + 80, Edge));
            s.Halo(x + 80, bend - 80, 60, color.WithAlpha(0.5f));
            s.Circle(x + 80, bend - 80, 11, color.Lighter(0.4f));
        }
    }

    /// <summary>The ground: a green board with golden lines, which come nearer.</summary>
    public static void BoardGround(this Scenery s)
    {
        var land = s.Ground(Shape.Box(Rect.FromEdges(-1200, -540, 1200, Edge)));
        s.Fill(land, s_board.Lighter(0.2f), s_board);
        s.Within(land, static s =>
        {
            for (var i = -12; i <= 12; i++)
            {
                var (far, near) = (i * 78f, i * 96f);
                var bend = Edge - 60 - ((i + 12) * 53 % 90);
                s.Line(s_track, 8, new(far, Edge), new(float.Lerp(far, near, 0.3f), bend), new(near, -560));
                if (i % 2 == 0)
                    s.Oval(float.Lerp(far, near, 0.3f), bend, 34, 17, s_gold);
            }
        });
        s.Box(-1200, Edge - 6, 2400, 10, 0, s_board.Darker(0.2f));
    }

    /// <summary>A chip as large as a house, with lights for windows.</summary>
    public static void ChipHouse(this Scenery s, float x, float y, float width, float height, Color? color = null)
    {
        var wall = color ?? s_chip;
        s.Shadow(x, y, width * 1.2f);
        for (var pin = 0; (pin * 46) + 32 < height; pin++)
            s.Box(x - (width / 2) - 16, y + 14 + (pin * 46), width + 32, 18, 5, s_gold.Darker(0.1f));
        var house = Shape.Box(new(x - (width / 2), y, width, height), 14);
        s.Fill(house, wall.Lighter(0.14f), wall);
        s.Circle(x - (width / 2) + 26, y + height - 26, 9, wall.Darker(0.25f));
        for (var (i, light) = (0, y + 30); light < y + height - 60; (i, light) = (i + 1, light + 52))
            for (var column = 0; column < (int)(width / 60); column++)
                s.Box(x - (width / 2) + 24 + (column * 56), light, 30, 22, 6, (i + column) % 3 == 0 ? s_gold : Color.Rgb(0x8FE3F2));
    }

    /// <summary>A round tower in which power is kept.</summary>
    public static void Capacitor(this Scenery s, float x, float y, float size, Color color) => s.At(x, y, size, s =>
    {
        s.Shadow(0, 0, 130);
        s.Box(-50, 0, 100, 170, 16, color);
        s.Box(20, 6, 18, 158, 8, color.Lighter(0.35f));
        s.Oval(0, 168, 100, 34, Color.Rgb(0xD9E0EF));
        s.Line(Color.Rgb(0x9BA6BD), 4, new(-26, 168), new(26, 168));
    });
}
