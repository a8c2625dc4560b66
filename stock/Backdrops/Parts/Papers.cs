namespace Tovana.Stock;

/// <summary>What lies on a desk, seen from above, and sheets on which things are shown.</summary>
internal static class Papers
{
    public static void DeskTop(this Scenery s, Color color)
    {
        s.Fill(Shape.Box(Skies.All), color.Lighter(0.12f), color);
        for (var i = 0; i < 7; i++)
            s.Box(-1200, -540 + (i * 156), 2400, 4, 0, color.Darker(0.09f));
        foreach (var at in Scatter.Over(Skies.All.Grow(-80), 26))
            s.Box(at.X - 60, at.Y, 120, 5, 2, color.Darker(0.05f));
    }

    /// <summary>A sketchbook with rings at its upper edge.</summary>
    public static void Sketchbook(this Scenery s, Rect area)
    {
        s.Box(area.X - 16, area.Y - 26, area.Width + 36, area.Height + 26, 26, Palette.Navy.WithAlpha(0.14f));
        s.Box(area.X - 14, area.Y - 14, area.Width + 28, area.Height + 28, 24, Palette.Coral);
        s.Box(area.X + 4, area.Y - 6, area.Width - 2, area.Height, 16, Palette.Cream.Darker(0.08f));
        s.Fill(Shape.Box(area, 16), Palette.White, Palette.Cream.Lighter(0.4f));
        for (var x = area.Left + 44; x < area.Right - 20; x += 58)
        {
            s.Circle(x, area.Top - 22, 9, Palette.Slate.Lighter(0.4f));
            s.Line(Palette.Slate, 8, Shape.Draw(o => o.Move(x, area.Top - 22).Curve(x - 14, area.Top + 30, x, area.Top + 24)));
        }
    }

    public static void Crayon(this Scenery s, float x, float y, float angle, Color color) => s.Turned(x, y, angle, s =>
    {
        s.Box(-112, -22, 210, 38, 8, Palette.Navy.WithAlpha(0.12f));
        s.Fill(Shape.Rounded(6, new(90, -13), new(132, -3), new(132, 3), new(90, 13)), color.Darker(0.1f));
        s.Box(-112, -18, 210, 36, 8, color);
        s.Box(-84, -18, 12, 36, 0, color.Darker(0.18f));
        s.Box(62, -18, 12, 36, 0, color.Darker(0.18f));
        s.Box(-104, 5, 196, 6, 3, color.Lighter(0.35f));
    });

    public static void PaintBox(this Scenery s, float x, float y, float angle) => s.Turned(x, y, angle, s =>
    {
        s.Box(-120, -170, 252, 340, 28, Palette.Navy.WithAlpha(0.12f));
        s.Box(-126, -160, 252, 330, 26, Palette.White);
        Color[] colors = [Palette.Coral, Palette.Orange, Palette.Sun, Palette.Leaf, Palette.Teal, Palette.Blue, Palette.Plum, Palette.Rose];
        for (var i = 0; i < colors.Length; i++)
        {
            var (left, top) = (-56f + (i % 2 * 112), 116f - (i / 2 * 74));
            s.Circle(left, top, 32, colors[i].Darker(0.12f));
            s.Circle(left + 2, top - 3, 27, colors[i]);
        }
    });

    public static void Eraser(this Scenery s, float x, float y, float angle) => s.Turned(x, y, angle, s =>
    {
        s.Box(-60, -38, 124, 70, 14, Palette.Navy.WithAlpha(0.12f));
        s.Box(-62, -32, 124, 66, 14, Palette.Rose);
        s.Box(-20, -32, 82, 66, 10, Palette.Blue);
        s.Box(-20, -10, 82, 16, 0, Palette.White);
    });

    /// <summary>A telephone that lies across the picture, with a friend's messages on it; things are shown on its screen.</summary>
    public static void Telephone(this Scenery s, Rect screen)
    {
        var body = screen.Grow(34);
        s.Box(body.X + 6, body.Y - 20, body.Width, body.Height, 76, Palette.Navy.WithAlpha(0.16f));
        s.Fill(Shape.Box(body, 76), Palette.Coal);
        s.Fill(Shape.Box(screen, 46), Palette.Mint.Lighter(0.3f), Palette.Ice);
        s.Within(Shape.Box(screen, 46), s =>
        {
            for (var i = 0; i < 12; i++)
                s.Circle(screen.Left + 70 + (i % 6 * 240), screen.Bottom + 190 + (i / 6 * 280) + (i % 2 * 90), 46, Palette.White.WithAlpha(0.32f));
            s.Fill(Shape.Box(new(screen.X, screen.Top - 108, screen.Width, 108)), Palette.Teal);
            s.Box(screen.X, screen.Y, screen.Width, 92, 0, Palette.White);
            s.Box(screen.X + 34, screen.Y + 18, screen.Width - 160, 56, 28, Palette.Mist);
            s.Circle(screen.Right - 66, screen.Y + 46, 32, Palette.Teal);
            s.Fill(Shape.Rounded(4, new(screen.Right - 80, screen.Y + 30), new(screen.Right - 74, screen.Y + 46), new(screen.Right - 80, screen.Y + 62), new(screen.Right - 46, screen.Y + 46)), Palette.White);
        });
        s.Fill(Shape.Rounded(5, new(screen.X + 64, screen.Top - 34), new(screen.X + 36, screen.Top - 54), new(screen.X + 64, screen.Top - 74)), Palette.White);
        s.Circle(screen.X + 126, screen.Top - 54, 36, Palette.Butter);
        s.Circle(screen.X + 114, screen.Top - 50, 4, Palette.Bark);
        s.Circle(screen.X + 138, screen.Top - 50, 4, Palette.Bark);
        s.Line(Palette.Bark, 4, Shape.Draw(o => o.Move(screen.X + 114, screen.Top - 64).Curve(screen.X + 126, screen.Top - 76, screen.X + 138, screen.Top - 64)));
        s.Box(screen.X + 184, screen.Top - 54, 190, 16, 8, Palette.White);
        s.Box(screen.X + 184, screen.Top - 78, 110, 11, 5, Palette.White.WithAlpha(0.6f));
    }

    private static void Turned(this Scenery s, float x, float y, float angle, Action<Scenery> draw) =>
        s.At(Matrix3x2.CreateRotation(float.DegreesToRadians(angle)) * Matrix3x2.CreateTranslation(x, y), draw);
}
