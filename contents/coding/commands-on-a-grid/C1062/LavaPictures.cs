namespace Tovana.Contents.Coding.C1062;

/// <summary>The lava that one sees from the side, and what seethes in it.</summary>
internal static class LavaPictures
{
    private static readonly Color s_lava = Color.Rgb(0xF2672E), s_bright = Color.Rgb(0xFFB83D);

    /// <summary>It comes out of the right wall, and fills the floor of the cave there.</summary>
    public static Picture River { get; } = Picture.Draw("river of lava", 1400, 330, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(60, 0), new(1390, 326))), Paint.Radial(new(60, 0), 690, Colors.Orange.WithAlpha(0.7f), Colors.Orange.WithAlpha(0.35f), Colors.Orange.WithAlpha(0)));
        var river = Shape.Soft(new(-500, -30), new(-430, 46), new(-200, 70), new(140, 62), new(420, 84), new(700, 70), new(720, -160), new(-300, -170), new(-440, -110));
        p.Fill(river.Move(0, 12), Color.Rgb(0x5E4A78));
        p.Fill(river, s_lava);
        p.Within(river, static p =>
        {
            for (var i = 0; i < 22; i++)
                p.Fill(Shape.Ellipse(Rect.Around(new(-480 + (i * 0.618034f % 1 * 1180), 50 - (i * 10)), new(150 + (i % 4 * 40), 18 + (i % 3 * 6)))), i % 3 == 0 ? Color.Rgb(0xFFD968) : s_bright);
        });
    });

    /// <summary>Flat, and just large enough for two feet.</summary>
    public static Picture Stone { get; } = Picture.Draw("stone in lava", 210, 70, static p =>
    {
        p.Solid(Shape.Ellipse(Rect.Around(new(0, 0), new(200, 60))), Color.Rgb(0x6B6288), 16);
        p.Fill(Shape.Ellipse(Rect.Around(new(-14, 10), new(130, 26))), Color.Rgb(0x8A80A8));
    });

    /// <summary>Slow bubbles that swell and burst, for ever.</summary>
    public static ParticleSystem Bubbles(Node parent, Vector2 area, Vector2 at, int order)
    {
        var bubbles = parent.Effect(
            Particles.Bubbles with { Colors = [s_bright, Color.Rgb(0xFFD968), s_lava.Lighter(0.2f)], Area = area, Rate = 9, Life = (0.9f, 1.6f), Size = (24, 70), Speed = (10, 40), Sway = 0 },
            "bubbles", at);
        (bubbles.SortingLayer, bubbles.SortingOrder) = (SortingLayers.Object, order);
        return bubbles;
    }
}
