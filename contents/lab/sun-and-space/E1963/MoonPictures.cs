namespace Tovana.Contents.Exp.E1963;

/// <summary>The moon as a rover sees it, and what it finds there.</summary>
internal static class MoonPictures
{
    private static readonly Color s_dust = Color.Rgb(0xA39ACB), s_glitter = Color.Rgb(0xFFE9A8), s_steel = Color.Rgb(0xC6CEDF);

    /// <summary>From above.</summary>
    public static Picture Ground { get; } = Picture.Draw("moon from above", Backdrop.Width, Screen.Height, static p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Screen.Height), Paint.Radial(new(0, 120), 1250, Color.Rgb(0x9C93C6), Color.Rgb(0x6F66A3)));
        for (var i = 0; i < 18; i++)
            Bowl(p, new(-1120 + (i * 1183 % 2240), -500 + (i * 178 % 1000)), 26 + (i % 4 * 14), Color.Rgb(0x857CB4));
        for (var i = 0; i < 60; i++)
            p.Fill(Shape.Circle(new(-1180 + (i * 517 % 2360), -520 + (i * 211 % 1040)), 3 + (i % 3)), Color.White.WithAlpha(0.2f));
    });

    public static Picture Tile { get; } = Picture.Draw("flat moon ground", 140, 140, static p =>
    {
        p.Solid(Craft.Box(0, 0, 132, 132, 30), Color.Rgb(0xD4CDEC), 10);
        p.Stroke(Craft.Box(0, 4, 112, 108, 22), Color.White.WithAlpha(0.6f), 5);
    });

    /// <summary>What the wall will be made of.</summary>
    public static Picture Dust { get; } = Picture.Draw("heap of moon dust", 130, 130, static p =>
    {
        p.Solid(Shape.Draw(static o => o.Move(-58, -30).Curve(-44, 20, -24, 44, 0, 44).Curve(24, 44, 44, 20, 58, -30).Curve(40, -46, -40, -46, -58, -30).Close()), Color.Rgb(0x8A7FC0), 10);
        foreach (var (x, y, size) in new[] { (-26f, -10f, 17f), (12, 18, 20), (28, -20, 14), (-4, -30, 12), (-14, 26, 12) })
            p.At(Craft.Turned(x, y, 0, size / 20), static p => p.Fill(Shape.Star(4, 20, 7), s_glitter));
    });

    public static Picture Hole { get; } = Picture.Draw("hole in the moon", 130, 130, static p => Bowl(p, default, 46, Color.Rgb(0xA59CCB)));

    public static Picture Crater(int number) => Picture.Draw($"crater {number}", 200, 150, p => p.At(Matrix3x2.CreateScale(1, 0.72f), p => Bowl(p, default, 84 - (number * 8), s_dust)));

    /// <summary>With its nose and its shovel to the right.</summary>
    public static Picture RoverFromAbove { get; } = Picture.Draw("rover from above", 250, 180, static p =>
    {
        foreach (var x in new[] { -72, 46 })
            foreach (var y in new[] { -68, 68 })
                p.Solid(Craft.Box(x, y, 58, 32, 10), Color.Rgb(0x4A4668), 6);
        p.Fill(Craft.Box(92, 0, 50, 14, 5), s_steel.Darker(0.2f));
        p.Solid(Shape.Rounded(8, new(104, -40), new(104, 40), new(122, 34), new(122, -34)), s_steel, 6);
        p.Solid(Craft.Box(-14, 0, 184, 100, 22), Color.White, 9);
        p.Fill(Craft.Box(62, 0, 16, 84, 7), Colors.Blue);
        p.Solid(Craft.Box(-46, 0, 100, 118, 8), Color.Rgb(0x3B62B8), 7);
        for (var x = -80; x <= -12; x += 34)
            p.Fill(Craft.Box(x + 0, 2, 4, 104, 2), Color.Rgb(0xA9C6F2));
        p.Fill(Craft.Box(-46, 2, 94, 4, 2), Color.Rgb(0xA9C6F2));
        foreach (var y in new[] { -18, 18 })
        {
            p.Fill(Shape.Circle(new(36, y), 15), Color.Rgb(0x2E3558));
            p.Fill(Shape.Circle(new(39, y), 8), Color.Rgb(0x8FDDF7));
        }
    });

    /// <summary>On the block that lets the rover dig.</summary>
    public static Picture DigBlock { get; } = Picture.Draw("dig for moon dust", 150, 150, static p =>
    {
        p.Draw(Dust, Rect.Around(new(0, -28), new(110)));
        p.Draw(OpenVehicles.RoverTool("shovel"), Rect.Around(new(18, 38), new(82, 76)));
    });

    /// <summary>Three domes of Lina's house. She has more of them than one sees from here.</summary>
    public static Picture Base { get; } = Picture.Draw("base on the moon", 760, 230, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -98), new(740, 26))), Color.Rgb(0x241E50, 0.35f));
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * 120, -70, 90, 50, 8), s_steel, 9);
        foreach (var (i, number) in new[] { 2, 0, 1 }.Index())
            p.Draw(MoonModule.All[number].Dome, Rect.Around(new((i - 1) * 240, 4), new(230, 210)));
    });

    /// <summary>A round hollow with a bright edge.</summary>
    private static void Bowl(Painter p, Vector2 at, float size, Color ground)
    {
        p.Fill(Shape.Circle(at, size), ground.Lighter(0.18f));
        p.Fill(Shape.Circle(at + new Vector2(0, -size * 0.06f), size * 0.84f), ground.Darker(0.2f));
        p.Fill(Shape.Ellipse(Rect.Around(at - new Vector2(0, size * 0.26f), new Vector2(size * 1.3f, size * 0.9f))), ground.Darker(0.1f));
    }
}
