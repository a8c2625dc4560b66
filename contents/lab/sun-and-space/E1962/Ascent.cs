namespace Tovana.Contents.Exp.E1962;

/// <summary>The sky from a beach up to the stars, in one high picture.</summary>
internal static class Ascent
{
    private const float Width = 2400, Height = 4 * Screen.Height;

    private static readonly Color s_dust = Color.Rgb(0xD9D5EC);

    private static readonly Vector2 s_moon = new(15, 1790);

    /// <summary>Where its middle is when one sees its lower end, and its upper one.</summary>
    public const float Start = (Height - Screen.Height) / 2, End = -Start;

    public static Picture Sky { get; } = Picture.Draw("sky up to the stars", Width, Height, static p =>
    {
        var all = Rect.Around(default, new(Width, Height));
        p.Fill(Shape.Box(all), Paint.Linear(new(0, all.Bottom), new(0, all.Top), Color.Rgb(0xBDE9FF), Color.Rgb(0x6DB7F2), Color.Rgb(0x3B5FB8), Color.Rgb(0x2A2768), Color.Rgb(0x15123A)));
        foreach (var (x, y, size) in new[] { (-700f, -1900f, 1f), (560, -1700, 1.3f), (-360, -1420, 0.9f), (880, -1180, 1.1f), (-900, -980, 1.2f), (260, -800, 0.8f) })
            foreach (var (dx, dy, radius) in new[] { (-90f, 0f, 60f), (0, 26, 84), (92, 0, 62), (0, -14, 70) })
                p.Fill(Shape.Circle(new(x + (dx * size), y + (dy * size)), radius * size), Color.White.WithAlpha(0.9f));
        // Steps of these lengths never meet, and leave no rows.
        for (var i = 0; i < 130; i++)
            p.Fill(Shape.Circle(new((i * 0.7548777f % 1 * Width) - (Width / 2), 260 + (i * 0.5698403f % 1 * 1900)), 2.5f + (i % 3)), Color.Rgb(0xFFF8E2, 0.85f));
        p.Fill(Shape.Circle(s_moon, 158), Color.Rgb(0xD9D5EC, 0.14f));
        p.Fill(Shape.Circle(s_moon, 122), s_dust);
        foreach (var (x, y, radius) in new[] { (-48f, 32f, 28f), (30, -40, 34), (50, 54, 18), (-42, -54, 16) })
            p.Fill(Shape.Circle(s_moon + new Vector2(x, y), radius), s_dust.Darker(0.12f));
    });
}
