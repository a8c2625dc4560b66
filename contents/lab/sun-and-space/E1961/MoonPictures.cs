namespace Tovana.Contents.Exp.E1961;

/// <summary>The moon from far and from near, and what carries a house there.</summary>
internal static class MoonPictures
{
    private static readonly Color s_dust = Color.Rgb(0xA9A2CC), s_light = Color.Rgb(0xD8D3EE), s_ice = Color.Rgb(0xC9F0FF), s_steel = Color.Rgb(0xD3DAE8), s_sun = Color.Rgb(0xFFF0B8);

    public static Picture Moon { get; } = Picture.Draw("the moon", 620, 620, static p =>
    {
        var ball = Shape.Circle(300);
        p.Fill(Shape.Circle(309), Color.White.WithAlpha(0.25f));
        p.Fill(ball, s_light);
        p.Within(ball, p =>
        {
            foreach (var (x, y, width, height) in new[] { (-90f, 90f, 260f, 170f), (120, -60, 200, 240), (-140, -150, 190, 120) })
                p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(width, height))), s_dust.Lighter(0.2f));
            foreach (var (x, y, radius) in new[] { (-190f, 40f, 34f), (40, 190, 46), (190, 130, 30), (-20, -40, 38), (70, -210, 44), (-210, -90, 22), (-60, 240, 20), (230, -110, 24) })
                Crater(p, new(x, y), radius * 2, s_light, 0.86f);
            p.Fill(ball.Cut(ball.Move(-46, 36)), Colors.Ink.WithAlpha(0.2f));
        });
    });

    /// <summary>A plain, a crater, a mountain and a valley with ice, seen from a ship. The earth rises behind them.</summary>
    public static Picture Places { get; } = Picture.Draw("four places on the moon", Backdrop.Width, Backdrop.Height, static p =>
    {
        p.Draw(Pictures.Get("earth"), Rect.Around(new(-560, 425), new(190)));
        var land = Shape.Ellipse(Rect.Around(new(0, -2600), new(9000, 6000)));
        p.Fill(land.Move(0, 10), s_light);
        p.Within(land, static p => Dust(p, new(Backdrop.Width, Backdrop.Height), 54));
        var (plain, crater, mountain, valley) = (MoonPlace.All[0].At, MoonPlace.All[1].At, MoonPlace.All[2].At, MoonPlace.All[3].At);
        p.Fill(Shape.Ellipse(Rect.Around(plain, new(400, 200))), s_light);
        p.Fill(Shape.Ellipse(Rect.Around(plain + new Vector2(-20, 10), new(330, 140))), s_light.Lighter(0.3f));
        Crater(p, crater, 390, s_dust, 0.52f);
        p.Fill(Shape.Ellipse(Rect.Around(crater + new Vector2(8, -14), new(240, 104))), Color.Rgb(0x3A3468));
        foreach (var (x, height, width) in new[] { (90f, 130f, 190f), (-90, 150, 210), (0, 230, 270) })
        {
            var (foot, top) = (mountain + new Vector2(x, -90), mountain + new Vector2(x, -90 + height));
            p.Fill(Shape.Rounded(8, foot - new Vector2(width / 2, 0), top, foot + new Vector2(width / 2, 0)), s_dust.Darker(0.18f));
            p.Fill(Shape.Rounded(8, foot - new Vector2(width / 2, 0), top, foot + new Vector2(width * 0.1f, 0)), s_light);
        }
        Ice(p, valley, 1);
    });

    /// <summary>One of its lakes, seen by whoever stands beside it.</summary>
    public static Picture IceLake { get; } = Picture.Draw("lake of ice", 420, 110, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(414, 104))), s_dust.Darker(0.14f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -5), new(372, 80))), s_ice);
        foreach (var (x, y) in new[] { (-80f, 10f), (50, -14), (96, 12), (-30, -22) })
            p.Fill(Craft.Box(x, y, 60, 7, 3), Color.White.WithAlpha(0.9f));
    });

    /// <summary>The valley from near: larger than the screen.</summary>
    public static Picture Valley { get; } = Picture.Draw("icy valley", 3100, 1500, static p =>
    {
        Dust(p, new(3100, 1500), 90);
        p.Fill(Shape.Ellipse(Rect.Around(new(-100, -130), new(2000, 900))), s_light.WithAlpha(0.6f));
        foreach (var (x, y, size) in new[] { (760f, 250f, 2.1f), (-1040, 330, 1.7f), (960, -470, 1.5f) })
            Ice(p, new(x, y), size);
        foreach (var (x, y, width) in new[] { (-820f, -520f, 330f), (330, -590, 240), (-330, 480, 280), (1380, 60, 260), (-1390, -190, 250) })
            Crater(p, new(x, y), width, s_dust, 0.5f);
        // Here the house will stand.
        for (var i = 0; i < 28; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 28);
            p.Fill(Shape.Ellipse(Rect.Around(new(350 + (cos * 400), (sin * 190) - 190), new(40, 22))), Color.White);
        }
        foreach (var (x, y, size) in new[] { (-640f, 120f, 70f), (420, 20, 54), (120, -420, 80), (620, -250, 62), (-1180, -10, 90), (180, 430, 66) })
            Stone(p, new(x, y), size);
    });

    /// <summary>A ring around a place.</summary>
    public static Picture Mark(Color color) => Picture.Draw($"ring around a place {color}", 420, 250, p =>
    {
        var ring = Shape.Ellipse(Rect.Around(default, new(396, 226)));
        p.Stroke(ring, Color.White, 20);
        p.Stroke(ring, color, 11);
    });

    public static Picture Magnifier { get; } = Picture.Draw("magnifier on a button", 220, 220, static p =>
    {
        p.Solid(Shape.Circle(106), Colors.Green, 12);
        p.Draw(Pictures.Get("magnifying glass"), Rect.Around(new(0, 4), new(132)));
    });

    /// <summary>What can be packed lies in it.</summary>
    public static Picture Rack { get; } = Picture.Draw("rack", 410, 800, static p =>
    {
        foreach (var x in new[] { -170, 170 })
            p.Fill(Craft.Box(x, -10, 26, 790, 8), Colors.Wood.Darker(0.2f));
        p.Solid(Craft.Box(0, 16, 400, 760, 30), Colors.Wood, 14);
        p.Fill(Craft.Box(0, 20, 376, 736, 22), Colors.Wood.Lighter(0.35f));
        for (var i = 0; i < 8; i++)
            p.Fill(Craft.Box(((i % 2) - 0.5f) * 186, 282 - (i / 2 * 188), 164, 164, 30), Colors.Wood.Lighter(0.12f));
    });

    /// <summary>The part of a rocket that carries things: there is room for six.</summary>
    public static Picture Hold { get; } = Picture.Draw("hold of a rocket", 700, 560, static p =>
    {
        DrawHold(p);
        for (var i = 0; i < 6; i++)
            p.Fill(Craft.Box(((i % 3) - 1) * 196, 106 - (i / 3 * 194), 184, 184, 34), Color.Rgb(0x6C7798));
    });

    /// <summary>The same with its doors closed.</summary>
    public static Picture PackedHold { get; } = Picture.Draw("packed hold of a rocket", 700, 560, static p =>
    {
        DrawHold(p);
        foreach (var side in new[] { -1, 1 })
        {
            p.Solid(Craft.Box(side * 148, 10, 288, 386, 34), Color.Rgb(0xF4F6FB), 12);
            p.Solid(Craft.Box(side * 36, 10, 26, 130, 13), Colors.Orange, 6);
        }
        p.Draw(Pictures.Get("full moon"), Rect.Around(new(-170, 30), new(130)));
        p.Draw(Pictures.Get("house"), Rect.Around(new(170, 30), new(130)));
    });

    public static Picture Dark { get; } = Picture.Draw("darkness", Backdrop.Width, Backdrop.Height, static p => p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), Color.Rgb(0x0E0C2A, 0.55f)));

    private static void Dust(Painter p, Vector2 size, int holes)
    {
        p.Fill(Craft.Box(0, 0, size.X, size.Y), s_dust);
        for (var i = 0; i < holes; i++)
        {
            var at = new Vector2((i * 787 % (int)size.X) - (size.X / 2), (i * 431 % (int)size.Y) - (size.Y / 2));
            Crater(p, at, 30 + (i * i % 7 * 15), s_dust, 0.5f);
        }
    }

    private static void Crater(Painter p, Vector2 at, float width, Color color, float slant)
    {
        p.Fill(Shape.Ellipse(Rect.Around(at, new(width, width * slant))), color.Lighter(0.35f));
        p.Fill(Shape.Ellipse(Rect.Around(at, new(width * 0.84f, width * slant * 0.82f))), color.Darker(0.16f));
    }

    /// <summary>A lake of ice between two edges, of which the sun lights one.</summary>
    private static void Ice(Painter p, Vector2 at, float size) => p.At(Matrix3x2.CreateScale(size) * Matrix3x2.CreateTranslation(at), static p =>
    {
        p.Fill(Shape.Soft(new(-200, -20), new(-150, 86), new(0, 104), new(150, 86), new(200, -10), new(140, -96), new(-140, -96)), s_dust.Darker(0.2f));
        p.Fill(Shape.Soft(new(-190, 10), new(-140, 96), new(10, 112), new(150, 94), new(196, 20), new(130, 62), new(-120, 62)), s_sun);
        p.Fill(Shape.Soft(new(-150, -20), new(-90, 44), new(50, 46), new(150, 14), new(110, -64), new(-90, -66)), s_ice);
        foreach (var (x, y) in new[] { (-60f, 8f), (40, -20), (84, 10), (-20, -40) })
            p.Fill(Craft.Box(x, y, 46, 8, 4), Color.White.WithAlpha(0.9f));
    });

    private static void Stone(Painter p, Vector2 at, float size)
    {
        p.Fill(Shape.Ellipse(Rect.Around(at - new Vector2(0, size * 0.4f), new(size * 1.8f, size * 0.5f))), Colors.Ink.WithAlpha(0.18f));
        p.Solid(Shape.Soft(at + new Vector2(-size * 0.8f, -size * 0.3f), at + new Vector2(-size * 0.4f, size * 0.4f), at + new Vector2(size * 0.3f, size * 0.5f), at + new Vector2(size * 0.8f, -size * 0.2f)), s_dust.Lighter(0.15f), size * 0.12f);
    }

    private static void DrawHold(Painter p)
    {
        foreach (var x in new[] { -230, 230 })
            p.Solid(Shape.Rounded(10, new(x - 50, -276), new(x + 50, -276), new(x + 26, -200), new(x - 26, -200)), Color.Rgb(0x7C88A8), 8);
        p.Solid(Craft.Box(0, 20, 680, 500, 70), s_steel, 16);
        p.Fill(Craft.Box(0, 246, 560, 18, 9), Colors.Orange);
    }
}
