namespace Tovana.Contents.Math.MS415;

/// <summary>The tube from outside, and what turns in it.</summary>
internal static class Kaleidoscope
{
    public const float Radius = 350;

    private static readonly Color s_tube = Color.Rgb(0x3F7FC9), s_gold = Color.Rgb(0xF2B63C), s_dark = Color.Rgb(0x1E1740);

    public static Picture Tube { get; } = Picture.Draw("kaleidoscope", 240, 400, static p =>
    {
        p.Lift(Craft.Box(0, -10, 200, 370, 30));
        p.Fill(Shape.Ellipse(new(-100, 140, 200, 60)), s_dark);
        p.Fill(Craft.Box(0, -10, 200, 360, 20).Cut(Shape.Ellipse(new(-100, 140, 200, 60))), s_tube);
        foreach (var y in new[] { -170, 110 })
            p.Fill(Craft.Box(0, y, 212, 34, 12), s_gold);
        for (var i = 0; i < 6; i++)
            p.Fill(Shape.Star(5, 26, 12).Move((i % 2 * 90) - 45, 60 - (i / 2 * 80)), Colors.Yellow);
    });

    public static Picture Lid { get; } = Picture.Draw("lid", 240, 100, static p =>
    {
        p.Fill(Craft.Box(0, 0, 224, 60, 22), s_gold);
        p.Fill(Shape.Ellipse(new(-112, 4, 224, 60)), s_gold.Lighter(0.35f));
    });

    /// <summary>All that isn't the picture in the tube.</summary>
    public static Picture Dark { get; } = Picture.Draw("dark", Backdrop.Width, Backdrop.Height, static p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), s_dark);
        for (var radius = 1100; radius > 400; radius -= 140)
            p.Fill(Shape.Circle(new(0, -40), radius), Color.Rgb(0x8E6BE0, 0.07f));
    });

    /// <summary>Rings of light behind the jewels.</summary>
    public static Picture Light { get; } = Picture.Draw("light", 2 * Radius, 2 * Radius, static p =>
    {
        foreach (var (radius, color) in new[] { (Radius, 0x4B3CA8u), (270f, 0x6A55C9u), (190f, 0x9C7BE0u), (110f, 0xF3B5DCu), (50f, 0xFFF0B8u) })
            p.Fill(Shape.Circle(radius), Color.Rgb(color));
    });
}
