namespace Tovana.Contents.Math.Clocks;

/// <summary>What stands out behind the frame of a clock.</summary>
internal static class ClockEars
{
    public static void Cat(Painter p, ClockStyle s) => Both(p, static (p, s) =>
    {
        p.Solid(Shape.Rounded(26, new(96, 300), new(296, 436), new(330, 190)), s.FurColor, 12);
        p.Fill(Shape.Rounded(18, new(166, 310), new(276, 392), new(296, 250)), Color.Rgb(0xFFB9C9));
    }, s);

    public static void Bear(Painter p, ClockStyle s) => Both(p, static (p, s) =>
    {
        p.Solid(Shape.Circle(new(254, 300), 96), s.FurColor, 12);
        p.Fill(Shape.Circle(new(258, 304), 54), Color.Rgb(0xE2B48C));
    }, s);

    public static void Lion(Painter p, ClockStyle s)
    {
        p.Solid(ClockStyle.Petals(18, 424, 372), Color.Rgb(0xDE7B1E), 14);
        p.Fill(ClockStyle.Petals(18, 398, 366), Color.Rgb(0xEE9427));
    }

    public static void Frog(Painter p, ClockStyle s) => Both(p, static (p, s) =>
    {
        p.Solid(Shape.Circle(new(196, 334), 92), s.FurColor, 12);
        p.Fill(Shape.Circle(new(198, 344), 62), Color.White);
        p.Fill(Shape.Circle(new(190, 340), 36), Colors.Ink);
        p.Fill(Shape.Circle(new(202, 354), 12), Color.White);
    }, s);

    public static void Owl(Painter p, ClockStyle s) => Both(p, static (p, s) =>
    {
        p.Solid(Shape.Rounded(16, new(110, 330), new(330, 428), new(346, 140)), s.FurColor, 12);
        p.Fill(Shape.Rounded(12, new(210, 336), new(310, 398), new(318, 270)), s.DarkColor);
        // The tips of its wings.
        foreach (var (x, y, turn) in new[] { (362, -40, -12), (352, -110, -24), (324, -176, -36) })
            p.At(Craft.Turned(x, y, turn), p => p.Solid(Shape.Ellipse(new(-36, -60, 72, 120)), s.DarkColor, 8));
    }, s);

    /// <summary>The same on both sides.</summary>
    internal static void Both(Painter p, Action<Painter, ClockStyle> draw, ClockStyle style)
    {
        draw(p, style);
        p.At(Matrix3x2.CreateScale(-1, 1), p => draw(p, style));
    }
}
