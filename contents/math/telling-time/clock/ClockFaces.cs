namespace Tovana.Contents.Math.Clocks;

/// <summary>The faces on the dials, in soft colours, since the hands turn before them. Their nose is the cap in the middle.</summary>
internal static class ClockFaces
{
    private const float Soft = 0.55f;

    public static void Cat(Painter p, ClockStyle s)
    {
        Eyes(p, s, 84, 74, 22, 28);
        Mouth(p, s, 34);
        ClockEars.Both(p, static (p, s) =>
        {
            foreach (var (from, to) in new[] { (-14, 6), (-38, -38), (-62, -82) })
                p.Stroke(Shape.Draw(o => o.Move(96, from).Line(172, to)), s.DarkColor.WithAlpha(Soft), 7);
        }, s);
    }

    public static void Bear(Painter p, ClockStyle s)
    {
        p.Fill(Shape.Ellipse(new(-92, -108, 184, 150)), s.FurColor.WithAlpha(0.22f));
        Eyes(p, s, 88, 74, 20, 20);
        Mouth(p, s, 30);
    }

    public static void Lion(Painter p, ClockStyle s)
    {
        ClockEars.Both(p, static (p, s) =>
        {
            p.Fill(Shape.Circle(new(42, -38), 52), s.FurColor.WithAlpha(0.3f));
            foreach (var (x, y) in new[] { (44, -26), (66, -40), (44, -52) })
                p.Fill(Shape.Circle(new(x, y), 5), s.DarkColor.WithAlpha(Soft));
        }, s);
        Eyes(p, s, 88, 76, 20, 24);
        Mouth(p, s, 36);
    }

    /// <summary>Its eyes are on the frame.</summary>
    public static void Frog(Painter p, ClockStyle s)
    {
        ClockEars.Both(p, static (p, s) => p.Fill(Shape.Circle(new(130, 20), 32), Color.Rgb(0xFF9FB8, 0.5f)), s);
        p.Stroke(Shape.Draw(static o => o.Move(-128, -44).Curve(0, -150, 128, -44)), s.DarkColor.WithAlpha(Soft), 11);
    }

    public static void Owl(Painter p, ClockStyle s)
    {
        ClockEars.Both(p, static (p, s) =>
        {
            p.Fill(Shape.Circle(new(82, 62), 74), s.FurColor.WithAlpha(0.32f));
            p.Fill(Shape.Circle(new(82, 62), 54), Color.White);
        }, s);
        Eyes(p, s, 82, 62, 28, 28);
        foreach (var (x, y) in new[] { (-60, -70), (0, -70), (60, -70), (-30, -104), (30, -104) })
            p.Stroke(Shape.Draw(o => o.Move(x - 18, y).Curve(x, y - 26, x + 18, y)), s.DarkColor.WithAlpha(Soft), 7);
    }

    private static void Eyes(Painter p, ClockStyle style, float x, float y, float wide, float high) => ClockEars.Both(p, (p, s) =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(wide * 2, high * 2))), Color.Lerp(Colors.Ink, s.PaleColor, 0.25f));
        p.Fill(Shape.Circle(new(x + (wide * 0.25f), y + (high * 0.35f)), wide * 0.3f), Color.White);
    }, style);

    private static void Mouth(Painter p, ClockStyle s, float wide) =>
        p.Stroke(Shape.Draw(o => o.Move(-wide * 1.6f, -48).Curve(-wide * 0.8f, -92, 0, -50).Curve(wide * 0.8f, -92, wide * 1.6f, -48)), s.DarkColor.WithAlpha(Soft), 9);
}
