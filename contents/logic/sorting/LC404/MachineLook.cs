namespace Tovana.Contents.Logic.LC404;

/// <summary>How the washing machine is drawn, from its back to its door.</summary>
internal static class MachineLook
{
    public const float Width = 470, Height = 560;

    private const float Radius = 158;

    private static readonly Color s_steel = Color.Rgb(0xB9C6D6);

    /// <summary>Where the eyes and the drum are, seen from the middle.</summary>
    public static Vector2 Eyes { get; } = new(-60, 208);

    public static Vector2 Drum { get; } = new(0, -42);

    public static Picture Inside { get; } = Picture.Draw("drum", 2 * Radius, 2 * Radius, static p =>
    {
        p.Fill(Shape.Circle(Radius), Color.Rgb(0x4D5B74));
        for (var i = 0; i < 24; i++)
            p.Fill(Shape.Circle(Vector2.Transform(new(i % 2 == 0 ? 132 : 100, 0), Matrix3x2.CreateRotation(i * MathF.Tau / 24)), 7), Color.Rgb(0x36425A));
    });

    public static Picture Water { get; } = Picture.Draw("water in the drum", 2 * Radius, 2 * Radius, static p => p.Within(Shape.Circle(Radius), static p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(-160, 20).Curve(-110, 50, -60, -10, 0, 20).Curve(60, 50, 110, -10, 160, 20).Line(160, -160).Line(-160, -160).Close()), Color.Rgb(0x6EC6F5, 0.55f));
        foreach (var (x, y, size) in new[] { (-90, 30, 20), (-50, 42, 27), (0, 34, 22), (46, 40, 28), (94, 28, 20) })
            p.Fill(Shape.Circle(new(x, y), size), Color.White.WithAlpha(0.85f));
    }));

    /// <summary>A ring of steel with its glass, through which one sees everything.</summary>
    public static Picture Door { get; } = Picture.Draw("door of the washing machine", (2 * Radius) + 60, (2 * Radius) + 60, static p =>
    {
        var ring = Shape.Circle(Radius + 26).Cut(Shape.Circle(Radius - 6));
        p.Fill(ring.Move(0, -6), s_steel.Darker(0.25f));
        p.Fill(ring, s_steel);
        p.Fill(Shape.Circle(Radius + 14).Cut(Shape.Circle(Radius + 8)), Color.White.WithAlpha(0.7f));
        p.Stroke(Shape.Draw(static o => o.Arc(Rect.Around(default, new(250)), 110, 50)), Color.White.WithAlpha(0.65f), 14);
        p.Solid(Craft.Box(Radius + 10, 0, 26, 80, 12), s_steel.Darker(0.3f), 5);
    });

    public static Picture Body(Color color) => Picture.Draw($"washing machine {color}", Width + 20, Height + 20, p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Fill(Craft.Box(side * 170, (-Height / 2) + 8, 60, 20, 8), Colors.Ink.Lighter(0.3f));
        p.Solid(Craft.Box(0, 8, Width, Height - 16, 44), Color.Rgb(0xFBFAFF), 16);
        p.Within(Craft.Box(0, 8, Width, Height - 16, 44), p => p.Fill(Craft.Box(0, 216, Width, 136), color));
        foreach (var (x, knob) in new[] { (118, Colors.Yellow), (184, Colors.Cream) })
            p.Solid(Shape.Circle(new(x, 208), 26), knob, 6);
        p.Fill(Craft.Box(118, 214, 7, 26, 3), Colors.Ink);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 196, 108), new(46, 26))), Color.Rgb(0xFFB3C8));
    });
}
