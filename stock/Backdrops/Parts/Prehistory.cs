namespace Tovana.Stock;

internal static class Prehistory
{
    /// <summary>A mountain that smokes and glows, but means no harm.</summary>
    public static void Volcano(this Scenery s, float x, float y, float size) => s.At(x, y, size, s =>
    {
        s.Fill(Crown.Puffs((20, 420, 42), (76, 470, 58), (150, 500, 74), (244, 510, 56)), Palette.White.WithAlpha(0.75f));
        var cone = Shape.Rounded(26, new(-330, 0), new(-84, 370), new(84, 370), new(330, 0));
        s.Fill(cone, Palette.Clay.Darker(0.12f), Palette.Clay.Lighter(0.1f));
        s.Within(cone, s =>
        {
            s.Fill(Shape.Polygon(new(30, 380), new(100, 380), new(340, 0), new(80, 0)), Palette.Clay.Lighter(0.16f));
            s.Glow(Shape.Soft(new(-110, 420), new(-84, 300), new(-50, 340), new(-30, 210), new(4, 310), new(32, 250), new(56, 330), new(110, 420)), s.Lit(Palette.Orange));
            s.Glow(Shape.Soft(new(-70, 420), new(-50, 340), new(-22, 290), new(10, 350), new(70, 420)), Palette.Sun);
        });
        s.Oval(0, 368, 168, 26, Palette.Brick);
    });

    public static void Fern(this Scenery s, float x, float y, float size = 1, bool mirrored = false) => s.At(x, y, mirrored ? -size : size, size, s =>
    {
        s.Shadow(0, 0, 150);
        foreach (var (angle, length) in new[] { (160f, 170f), (24, 170), (136, 230), (48, 226), (92, 260) })
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
            var color = angle % 5 == 0 ? Palette.Moss : Palette.Leaf;
            // Leaflets grow on both sides of a bent stem.
            for (var i = 1; i < 9; i++)
            {
                var t = i / 9f;
                var at = new Vector2(cos * length * t, (sin * length * t) + (40 * t * (1 - t)));
                foreach (var side in new[] { -1, 1 })
                    s.Fill(Shape.Ellipse(new(0, -7, 52 * (1.15f - t), 14)).Transform(Matrix3x2.CreateRotation(float.DegreesToRadians(angle + (side * 62))) * Matrix3x2.CreateTranslation(at)), color);
            }
            s.Line(color.Darker(0.08f), 5, Shape.Draw(o => o.Move(0, 0).Curve(cos * length * 0.5f, (sin * length * 0.5f) + 20, cos * length, sin * length)));
        }
    });

    public static void Eggs(this Scenery s, float x, float y) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, 0, 260);
        s.Oval(0, 24, 230, 62, Palette.Bark);
        foreach (var (left, color) in new[] { (-56, Palette.Mint), (56, Palette.Peach), (0, Palette.Cream) })
        {
            var egg = Shape.Soft(new(left - 46, 14), new(left - 40, 84), new(left, 134), new(left + 40, 84), new(left + 46, 14));
            s.Fill(egg, color);
            s.Circle(left - 12, 58, 8, color.Darker(0.13f));
            s.Circle(left + 14, 78, 6, color.Darker(0.13f));
        }
        s.Fill(Shape.Rounded(20, new(-122, 30), new(-96, -4), new(96, -4), new(122, 30)), Palette.Oak);
        for (var i = 0; i < 7; i++)
            s.Line(Palette.Wood, 6, new(-96 + (i * 30), 26 - (i % 2 * 14)), new(-62 + (i * 26), 8 + (i % 2 * 10)));
    });
}
