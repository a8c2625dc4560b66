namespace Tovana.Contents.Math.MN408;

/// <summary>What nobody eats: a core, a peel, a rind, a bit of green. So a child sees that the fruit is gone.</summary>
internal static class Leftovers
{
    public static Picture Of(string food) => Picture.Draw($"leftover {food}", 170, 170, food switch
    {
        "red apple" => static p => Core(p, Color.Rgb(0xE8402E)),
        "pear" => static p => Core(p, Color.Rgb(0xA6CE39)),
        "carrot" => static p => p.At(Matrix3x2.CreateTranslation(0, -14), Greens),
        "tangerine" => Peel,
        "strawberry" => Star,
        "banana" => Skin,
        _ => Rind,
    });

    private static void Core(Painter p, Color skin)
    {
        p.Stroke(Shape.Draw(static o => o.Move(0, 52).Curve(2, 68, 10, 74, 16, 78)), Color.Rgb(0x7A5234), 8);
        p.Fill(Shape.Draw(static o => o.Move(-44, 50).Curve(-12, 6, -12, -16, -40, -62).Line(40, -62).Curve(12, -16, 12, 6, 44, 50).Close()), Color.Rgb(0xFFF0C9));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 48), new(88, 32))), skin);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -60), new(80, 30))), skin);
        foreach (var x in new[] { -7, 7 })
            p.Fill(Shape.Ellipse(Rect.Around(new(x, -6), new(9, 18))), Color.Rgb(0x7A4A2A));
    }

    private static void Greens(Painter p)
    {
        foreach (var x in new[] { -46, 0, 46 })
            p.Stroke(Shape.Draw(o => o.Move(0, -44).Curve(x * 0.3f, 0, x, 10, x, 44)), Color.Rgb(x == 0 ? 0x4FA65Cu : 0x63BF6Eu), 20);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -52), new(58, 40))), Color.Rgb(0xF08A3C));
    }

    /// <summary>It lies open like a flower.</summary>
    private static void Peel(Painter p)
    {
        for (var i = 0; i < 5; i++)
            p.At(Matrix3x2.CreateRotation(i * MathF.Tau / 5) * Matrix3x2.CreateScale(1, 0.6f) * Matrix3x2.CreateTranslation(0, -30), static p =>
            {
                p.Fill(Shape.Ellipse(Rect.Around(new(0, 42), new(54, 76))), Color.Rgb(0xFF9A2E));
                p.Fill(Shape.Ellipse(Rect.Around(new(0, 38), new(34, 56))), Color.Rgb(0xFFE9C4));
            });
    }

    private static void Star(Painter p)
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -44), new(44, 30))), Color.Rgb(0xF2687E));
        for (var i = -2; i <= 2; i++)
            p.At(Matrix3x2.CreateRotation(i * -0.62f) * Matrix3x2.CreateTranslation(0, -36), static p => p.Fill(Shape.Ellipse(Rect.Around(new(0, 26), new(24, 60))), Color.Rgb(0x4FA65C)));
    }

    /// <summary>It sits on the table like a skirt, with nothing in it.</summary>
    private static void Skin(Painter p)
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -26), new(84, 44))), Color.Rgb(0xFFF3C4));
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Draw(o => o.Move(side * -4, 26).Curve(side * 46, 26, side * 70, -14, side * 84, -60).Curve(side * 52, -52, side * 30, -34, side * 18, -8).Close()), Color.Rgb(0xF0B928));
        p.Fill(Shape.Draw(static o => o.Move(-20, 18).Curve(-30, -24, -14, -56, 0, -78).Curve(14, -56, 30, -24, 20, 18).Close()), Color.Rgb(0xFFD23C));
        p.Stroke(Shape.Draw(static o => o.Move(0, 20).Line(4, 40)), Color.Rgb(0xE3AE20), 24);
        p.Stroke(Shape.Draw(static o => o.Move(4, 42).Line(5, 46)), Color.Rgb(0x8A6428), 22);
    }

    private static void Rind(Painter p)
    {
        var bow = Shape.Draw(static o => o.Move(-70, 10).Curve(-50, -80, 50, -80, 70, 10));
        p.Stroke(bow, Color.Rgb(0x3CA86B), 34);
        p.Stroke(Shape.Draw(static o => o.Move(-62, 12).Curve(-44, -66, 44, -66, 62, 12)), Color.Rgb(0xEAF7D8), 14);
    }
}
