namespace Tovana.Contents.Exp;

/// <summary>Draws the roofs of sunshades, seen a little from above. The mast is in the middle.</summary>
internal static class ShadeRoofs
{
    private const float Flat = 0.42f, Thick = 20;

    public static void Draw(Painter p, ShadeShape shape)
    {
        switch (shape)
        {
            case ShadeShape.Butterfly:
                Butterfly(p);
                break;
            case ShadeShape.Flower:
                Flower(p);
                break;
            case ShadeShape.Leaf:
                Leaf(p);
                break;
            default:
                Pizza(p);
                break;
        }
    }

    private static void Butterfly(Painter p)
    {
        var color = Color.Rgb(0xF7963E);
        foreach (var side in new[] { -1, 1 })
        {
            var lower = Shape.Draw(o => o.Move(0, 10).Curve(side * 120, -30, side * 330, -40, side * 300, -112).Curve(side * 250, -176, side * 60, -120, 0, -34).Close());
            var upper = Shape.Draw(o => o.Move(0, -20).Curve(side * 90, 190, side * 380, 196, side * 404, 110).Curve(side * 420, 10, side * 220, -44, 0, -20).Close());
            p.Solid(lower, Color.Rgb(0xE8609A), Thick);
            p.Fill(Oval(side * 214, -92, 96, 44), Color.Rgb(0xFFD9EA));
            p.Solid(upper, color, Thick);
            p.Fill(Oval(side * 266, 92, 150, 74), Color.Rgb(0xFFE27A));
            p.Fill(Oval(side * 270, 94, 78, 38), Color.Rgb(0x7B5EA7));
            p.Fill(Oval(side * 124, 42, 62, 34), Color.Rgb(0xFFE27A));
            p.Stroke(Shape.Draw(o => o.Move(side * 6, 80).Curve(side * 24, 140, side * 66, 158)), Color.Rgb(0x5A4636), 9);
            p.Fill(Shape.Circle(new(side * 68, 158), 11), Color.Rgb(0x5A4636));
        }
        p.Solid(Oval(0, 0, 62, 190), Color.Rgb(0x7A5C44), 8);
    }

    private static void Flower(Painter p)
    {
        const int Petals = 10;
        // Those behind come first.
        foreach (var i in Enumerable.Range(0, Petals).OrderByDescending(static i => MathF.Sin(Angle(i))))
        {
            var (sin, cos) = MathF.SinCos(Angle(i));
            var petal = Shape.Ellipse(Rect.Around(new(230, 0), new(340, 176))).Transform(Matrix3x2.CreateRotation(Angle(i)) * Matrix3x2.CreateScale(1, Flat));
            p.Solid(petal, i % 2 == 0 ? Color.Rgb(0xFF8FB6) : Color.Rgb(0xFFB3CF), Thick);
            p.Stroke(Shape.Draw(o => o.Move(cos * 130, sin * 130 * Flat).Line(cos * 290, sin * 290 * Flat)), Color.White.WithAlpha(0.5f), 8);
        }
        p.Solid(Oval(0, 4, 230, 104), Color.Rgb(0xFFCE3D), 14);
        for (var i = 0; i < 9; i++)
            p.Fill(Oval(MathF.Cos(i * 2.4f) * 26 * MathF.Sqrt(i), 8 + (MathF.Sin(i * 2.4f) * 26 * Flat * MathF.Sqrt(i)), 17, 9), Color.Rgb(0xE89A1F));

        static float Angle(int i) => (i + 0.5f) * MathF.Tau / Petals;
    }

    private static void Leaf(Painter p)
    {
        var color = Color.Rgb(0x63B84A);
        p.Stroke(Shape.Draw(static o => o.Move(-330, -6).Curve(-376, -10, -398, -44)), color.Darker(0.25f), 18);
        var leaf = Shape.Draw(static o => o.Move(-366, 0).Curve(-300, 130, -120, 186, 60, 168).Curve(240, 150, 340, 70, 406, 12).Curve(310, -40, 230, -140, 20, -158).Curve(-170, -172, -310, -110, -366, 0).Close());
        p.Solid(leaf, color, Thick);
        p.Within(leaf, p =>
        {
            var vein = color.Lighter(0.38f);
            p.Stroke(Shape.Draw(static o => o.Move(-366, 0).Curve(0, 24, 406, 12)), vein, 11);
            for (var x = -250; x <= 230; x += 96)
                foreach (var side in new[] { -1, 1 })
                    p.Stroke(Shape.Draw(o => o.Move(x, 12).Curve(x + 60, side * 70, x + 130, side * 168)), vein, 7);
        });
    }

    private static void Pizza(Painter p)
    {
        p.Solid(Oval(0, 0, 800, 800 * Flat), Color.Rgb(0xD9923F), Thick + 6);
        p.Fill(Oval(0, 8, 704, 690 * Flat), Color.Rgb(0xE5533D));
        p.Fill(Oval(0, 12, 672, 656 * Flat), Color.Rgb(0xFFD466));
        foreach (var (x, y) in new[] { (-228f, 18f), (-110, 94), (72, 104), (236, 46), (176, -66), (-24, -82), (-190, -66) })
        {
            p.Fill(Oval(x, y - 4, 108, 50), Color.Rgb(0xA92F2A));
            p.Fill(Oval(x, y, 104, 46), Color.Rgb(0xD9483B));
            p.Fill(Oval(x - 18, y + 5, 26, 10), Color.Rgb(0xF08A72));
        }
        foreach (var (x, y, turn) in new[] { (-148f, 24f, 20f), (138, 22, -30), (78, -34, 50), (-84, -26, -20), (-20, 62, 10), (284, -8, 70) })
            p.At(Craft.Turned(x, y, turn), static p => p.Fill(Shape.Soft(new(-30, 0), new(0, 13), new(30, 0), new(0, -13)), Color.Rgb(0x4E9A3D)));
    }

    private static Shape Oval(float x, float y, float width, float height) => Shape.Ellipse(Rect.Around(new(x, y), new(width, height)));
}
