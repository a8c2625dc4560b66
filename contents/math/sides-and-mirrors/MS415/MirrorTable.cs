namespace Tovana.Contents.Math.MS415;

/// <summary>What lies and stands on the table in the jewel cave.</summary>
internal static class MirrorTable
{
    public static readonly Vector2 Cloth = new(880, 250), Glass = new(880, 330);

    public const float Round = 365;

    private static readonly Color s_velvet = Color.Rgb(0x51307F), s_gold = Color.Rgb(0xF2B63C), s_glass = Color.Rgb(0xBFE0EE);

    /// <summary>On which the jewels are laid.</summary>
    public static Picture Velvet { get; } = Picture.Draw("velvet cloth", Cloth.X, Cloth.Y, static p =>
    {
        p.Fill(Craft.Box(0, 0, Cloth.X, Cloth.Y), s_velvet);
        p.Stroke(Craft.Box(0, 0, Cloth.X - 36, Cloth.Y - 36, 14), s_gold, 6);
    });

    public static Picture Pane { get; } = Picture.Draw("glass", Glass.X, Glass.Y, static p => p.Fill(Craft.Box(0, 0, Glass.X, Glass.Y, 60), s_glass));

    public static Picture Shine { get; } = Picture.Draw("shine", Glass.X, Glass.Y, static p => p.Within(Craft.Box(0, 0, Glass.X, Glass.Y, 60), static p =>
    {
        foreach (var (x, width) in new[] { (-260f, 90f), (-120, 34), (240, 60) })
            p.Fill(Shape.Polygon(new(x - 100, -200), new(x - 100 + width, -200), new(x + 100 + width, 200), new(x + 100, 200)), Color.White.WithAlpha(0.2f));
    }));

    public static Picture Frame { get; } = Picture.Draw("mirror frame", Glass.X + 60, Glass.Y + 100, static p =>
    {
        var edge = Craft.Box(0, -20, Glass.X + 22, Glass.Y + 22, 66);
        p.Stroke(edge, s_gold.Darker(0.22f), 30);
        p.Stroke(edge, s_gold, 20);
        p.Fill(Shape.Circle(new(0, (Glass.Y / 2) - 4), 34), s_gold);
        p.Fill(Shape.Circle(new(0, (Glass.Y / 2) - 4), 22), Colors.Red);
    });

    /// <summary>A round cloth, seen from above.</summary>
    public static Picture RoundCloth { get; } = Picture.Draw("round cloth", 2 * Round, 2 * Round, static p =>
    {
        p.Fill(Shape.Circle(Round), Color.Rgb(0xFFF4D6));
        p.Stroke(Shape.Circle(Round - 22), Color.Rgb(0xF6C9A0), 8);
    });

    public static Picture Flower { get; } = Picture.Draw("flower", 210, 210, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Ellipse(new(-24, -100, 48, 120)).Transform(Matrix3x2.CreateRotation(side * 1.25f)), Colors.Green);
        for (var i = 0; i < 8; i++)
            p.Fill(Shape.Ellipse(new(-25, 22, 50, 74)).Transform(Matrix3x2.CreateRotation(MathF.Tau * i / 8)), i % 2 == 0 ? Colors.Pink : Colors.Pink.Darker(0.12f));
        p.Fill(Shape.Circle(40), Colors.Yellow);
    });

    /// <summary>A mirror that stands on the table, seen from above: its corner is at the left end.</summary>
    public static Picture Leaf { get; } = Picture.Draw("mirror", Round + 90, 100, static p =>
    {
        var start = -(Round + 90) / 2;
        p.Lift(Craft.Box(start + (Round / 2), 0, Round, 34, 10));
        p.Fill(Craft.Box(start + (Round / 2), 0, Round, 34, 10), s_gold.Darker(0.1f));
        p.Fill(Craft.Box(start + (Round / 2), 0, Round - 14, 20, 6), Color.Rgb(0xC4E9F8));
        foreach (var x in new[] { 70, 100, 240, 270, 286 })
            p.Fill(Shape.Polygon(new(start + x, -10), new(start + x + 12, -10), new(start + x + 26, 10), new(start + x + 14, 10)), Color.White);
        p.Solid(Shape.Circle(new(start + Round + 30, 0), 42), s_gold, 8);
        p.Fill(Shape.Circle(new(start + Round + 30, 2), 20), Colors.Red);
    });
}
