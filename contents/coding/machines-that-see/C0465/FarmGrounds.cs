namespace Tovana.Contents.Coding.C0465;

/// <summary>On what things stand on a farm, each 560 wide, and a sign for a number.</summary>
internal static class FarmGrounds
{
    private const float Width = 560, Height = 190;

    private static readonly Color s_earth = Color.Rgb(0xA97848);

    /// <summary>The marks of wheels.</summary>
    public static Picture Track { get; } = Draw("track", static p =>
    {
        p.Fill(Patch(1), s_earth.Lighter(0.35f));
        foreach (var y in new[] { -38f, 30 })
            for (var x = -200; x <= 200; x += 40)
                p.Fill(Craft.Box(x, y, 24, 14, 6), s_earth.Lighter(0.12f));
    });

    public static Picture Straw { get; } = Draw("straw", static p =>
    {
        p.Fill(Patch(1), Color.Rgb(0xEBCB78));
        for (var i = 0; i < 34; i++)
            p.At(Craft.Turned((i * 71 % 420) - 210, (i * 37 % 110) - 55, i * 47 % 180), static p => p.Fill(Craft.Box(0, 0, 46, 6, 3), Color.Rgb(0xD4A94C)));
    });

    public static Picture Pond { get; } = Draw("pond", static p =>
    {
        p.Fill(Patch(1), Color.Rgb(0x6FB6DE));
        p.Fill(Patch(0.93f), Color.Rgb(0x8FD0EE));
        foreach (var (x, y, width) in new[] { (-150f, 40f, 90f), (120, -40, 110), (30, 52, 70), (-60, -58, 80) })
            p.Fill(Craft.Box(x, y, width, 8, 4), Color.White.WithAlpha(0.6f));
    });

    public static Picture Mud { get; } = Draw("mud", static p =>
    {
        p.Fill(Patch(1), s_earth);
        p.Fill(Patch(0.9f), s_earth.Darker(0.15f));
        foreach (var (x, y, size) in new[] { (-190f, 20f, 16f), (170, 34, 20), (20, -52, 14), (-40, 50, 12), (205, -20, 12) })
            p.Fill(Shape.Circle(new(x, y), size), s_earth.Lighter(0.1f));
    });

    /// <summary>Loose earth behind a <see cref="Board"/>.</summary>
    public static Picture Bed { get; } = Draw("bed", static p =>
    {
        p.Fill(Craft.Box(0, 0, 530, 76, 24), s_earth.Darker(0.35f));
        p.Fill(Craft.Box(0, 6, 510, 52, 20), s_earth.Darker(0.2f));
    });

    /// <summary>The front of a bed: of what grows there only leaves and shoulders look out.</summary>
    public static Picture Board { get; } = Draw("board of a bed", static p => p.Solid(Craft.Box(0, -46, 546, 72, 14), s_earth.Lighter(0.1f), 8));

    /// <summary>What looks out of the soil: its leaves, and an orange shoulder.</summary>
    public static Picture Carrot { get; } = Picture.Draw("growing carrot", 100, 120, static p =>
        p.Within(Craft.Box(0, 0, 100, 120), static p => p.At(Craft.Turned(0, -40, 45), static p => p.Draw(Pictures.Carrot, Rect.Around(Vector2.Zero, new(150))))));

    public static Picture Sign { get; } = Picture.Draw("sign on a farm", 300, 260, static p =>
    {
        p.Solid(Craft.Box(0, 0, 270, 230, 30), Color.Rgb(0x2F6B56), 10);
        p.Stroke(Craft.Box(0, 4, 236, 194, 20), Color.White.WithAlpha(0.35f), 5);
    });

    /// <summary>Lies around the sign that is asked for.</summary>
    public static Picture Marker { get; } = Picture.Draw("marker of a sign", 340, 300, static p => p.Stroke(Craft.Box(0, 0, 292, 252, 40), Colors.Yellow, 16));

    private static Picture Draw(string name, Action<Painter> draw) => Picture.Draw($"{name} on a farm", Width, Height, draw);

    private static Shape Patch(float size) => Shape.Ellipse(Rect.Around(Vector2.Zero, new Vector2(Width - 10, Height - 10) * size));
}
