namespace Tovana.Contents.Math.MO676;

/// <summary>The rope that comes down from the sky, and the night that lies behind it.</summary>
internal static class HeavenlyRope
{
    private const float Width = 700, Height = 1080;

    private static readonly Color s_hemp = Color.Rgb(0xE0A552);

    /// <summary>It hangs in a light of its own.</summary>
    public static Picture Rope { get; } = Picture.Draw("rope from the sky", Width, Height, static p =>
    {
        foreach (var half in new[] { 190, 160, 130, 100 })
            p.Fill(Shape.Box(new(-half, -Height / 2, 2 * half, Height)), Color.Rgb(0xFFF3D2, 0.3f));
        p.Fill(Craft.Box(0, 40, 28, 1000, 14), s_hemp);
        for (var y = -440; y < 540; y += 34)
            p.Stroke(Shape.Draw(o => o.Move(-12, y).Line(12, y + 20)), s_hemp.Darker(0.22f), 7);
        for (var y = -400; y < 300; y += 140)
            p.Solid(Craft.Box(0, y, 56, 40, 20), s_hemp, 8);
        Clouds(p, Color.White, 250, 500, 5, 96);
    });

    /// <summary>The land above the clouds, which has no sun yet.</summary>
    public static Picture Day { get; } = Sky("above the clouds", 2400, Color.Rgb(0x9ADCFB), Color.White);

    /// <summary>The half of it in which it will be night.</summary>
    public static Picture Night { get; } = Sky("half a night", 1200, Color.Rgb(0x2C2F66), Color.Rgb(0x6C6FAE), static p =>
    {
        for (var i = 0; i < 46; i++)
            p.Fill(Shape.Circle(new((i * 397 % 1160) - 580, (i * i * 61 % 760) - 230), 3 + (i % 3 * 2)), Color.White.WithAlpha(0.85f));
    });

    private static Picture Sky(string name, float width, Color sky, Color clouds, Action<Painter>? more = null) => Picture.Draw(name, width, Height, p =>
    {
        p.Fill(Shape.Box(new(-width / 2, -Height / 2, width, Height)), sky);
        more?.Invoke(p);
        Clouds(p, Color.Lerp(clouds, sky, 0.4f), width / 2, -340, (int)(width / 150), 120);
        Clouds(p, clouds, width / 2, -450, (int)(width / 170), 140);
        p.Fill(Shape.Box(new(-width / 2, -Height / 2, width, 90)), clouds);
    });

    /// <summary>A row of clouds from edge to edge.</summary>
    private static void Clouds(Painter p, Color color, float halfWidth, float y, int count, float radius)
    {
        for (var i = 0; i <= count; i++)
            p.Fill(Shape.Circle(new((i * 2 * halfWidth / count) - halfWidth, y + (i % 2 * 26)), radius - (i % 3 * 14)), color);
    }
}
