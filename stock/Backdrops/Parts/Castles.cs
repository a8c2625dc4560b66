namespace Tovana.Stock;

internal static class Castles
{
    public static void Tower(this Scenery s, float x, float y, float width, float height, Color wall, Color roof)
    {
        var half = width / 2;
        s.Shadow(x, y, width * 1.3f);
        var body = Shape.Box(new(x - half, y, width, height), 8);
        s.Fill(body, wall.Lighter(0.1f), wall);
        s.Within(body, s =>
        {
            s.Box(x - half, y, width * 0.2f, height, 0, wall.Darker(0.08f));
            s.Bricks(new(x - half, y, width, height), wall);
        });
        s.Box(x - half - 14, y + height - 40, width + 28, 50, 10, wall.Darker(0.04f));
        for (var i = 0; i < 4; i++)
            s.Box(x - half - 14 + (i * (width - 6) / 3), y + height, 34, 36, 6, wall.Darker(0.04f));
        s.Flag(x - 2, y + height + (width * 0.98f), width / 220, Palette.Sun);
        var cone = Shape.Rounded(12, new(x - half - 4, y + height - 4), new(x, y + height + (width * 1.1f)), new(x + half + 4, y + height - 4));
        s.Fill(cone, roof);
        s.Within(cone, s =>
        {
            s.Fill(Shape.Polygon(new(x + 8, y + height + width), new(x + (half * 0.3f), y + height - 4), new(x + (half * 0.9f), y + height - 4)), roof.Lighter(0.14f));
            s.SnowOn(x, y + height + (width * 0.5f), width, width);
        });
        s.ArchWindow(x, y + (height * 0.64f), width * 0.26f);
        s.ArchWindow(x, y + (height * 0.3f), width * 0.26f);
    }

    /// <summary>A wall with battlements and an open gate in its middle.</summary>
    public static void CastleWall(this Scenery s, float y, float height, Color color)
    {
        for (var x = -1200; x < 1200; x += 100)
            s.Box(x + 20, y + height - 10, 60, 56, 8, color);
        s.Fill(Shape.Box(new(-1200, y, 2400, height)), color, color.Darker(0.04f));
        s.Bricks(new(-1200, y, 2400, height), color);
        s.Box(-1200, y + height - 14, 2400, 16, 0, color.Lighter(0.2f));
    }

    public static void Gate(this Scenery s, float x, float y, float width, float height, Color stone)
    {
        Shape Arch(float grow) => Shape.Draw(o => o
            .Move(x - (width / 2) - grow, y).Line(x - (width / 2) - grow, y + (height * 0.55f))
            .Curve(x - (width / 2) - grow, y + height + grow, x, y + height + grow)
            .Curve(x + (width / 2) + grow, y + height + grow, x + (width / 2) + grow, y + (height * 0.55f))
            .Line(x + (width / 2) + grow, y).Close());
        s.Fill(Arch(26), stone.Darker(0.12f));
        var gate = Arch(0);
        s.Fill(gate, Palette.Oak, Palette.Wood);
        s.Within(gate, s =>
        {
            for (var board = x - (width / 2) + 40; board < x + (width / 2); board += 40)
                s.Box(board - 2, y, 4, height, 0, Palette.Bark.WithAlpha(0.5f));
            foreach (var band in new[] { 0.2f, 0.62f })
                s.Box(x - (width / 2), y + (height * band), width, 16, 0, Palette.Coal);
        });
        s.Circle(x - 20, y + (height * 0.42f), 9, Palette.Sun);
        s.Circle(x + 20, y + (height * 0.42f), 9, Palette.Sun);
    }

    public static void ArchWindow(this Scenery s, float x, float y, float width)
    {
        var window = Shape.Draw(o => o.Move(x - (width / 2), y).Line(x - (width / 2), y + width).Curve(x - (width / 2), y + (width * 1.7f), x, y + (width * 1.7f)).Curve(x + (width / 2), y + (width * 1.7f), x + (width / 2), y + width).Line(x + (width / 2), y).Close());
        s.Pane(window, Palette.Navy.Lighter(0.25f));
        s.Box(x - (width * 0.66f), y - 9, width * 1.32f, 13, 5, Palette.White.WithAlpha(0.7f));
    }

    /// <summary>A few stones that show in a plain wall.</summary>
    private static void Bricks(this Scenery s, Rect area, Color color)
    {
        var i = 0;
        foreach (var at in Scatter.Over(area.Grow(-50), (int)(area.Width * area.Height / 24000) + 3, (int)area.Height))
            s.Box(at.X - 24, at.Y - 9, 44 + (i++ % 2 * 12), 18, 7, color.Darker(0.055f));
    }
}
