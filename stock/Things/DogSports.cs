namespace Tovana.Stock;

/// <summary>What stands on a dog's course. Each stands on the lower edge of its picture.</summary>
public static class DogSports
{
    private static readonly Color s_white = Color.Rgb(0xFBF7F2);

    public static Picture Hurdle { get; } = Picture.Draw("hurdle for dogs", 150, 150, static p =>
    {
        foreach (var (y, color) in new[] { (34, Colors.Red), (-8, Colors.Blue) })
        {
            p.Solid(Craft.Box(0, y, 124, 20, 9), s_white, 5);
            for (var x = -36; x <= 40; x += 36)
                p.Fill(Craft.Box(x, y, 18, 20), color);
        }
        foreach (var side in new[] { -1, 1 })
        {
            p.Solid(Craft.Box(side * 62, -2, 18, 140, 8), Colors.Yellow, 6);
            p.Solid(Craft.Box(side * 58, -68, 32, 12, 5), Colors.Yellow.Darker(0.2f), 4);
        }
    });

    /// <summary>One of several around which a dog runs in and out.</summary>
    public static Picture Pole { get; } = Picture.Draw("pole of a slalom", 60, 260, static p =>
    {
        p.Solid(Shape.Ellipse(Rect.Around(new(0, -118), new(54, 22))), Colors.Ink.Lighter(0.3f), 5);
        p.Solid(Craft.Box(0, 4, 18, 242, 9), s_white, 5);
        for (var y = -80; y <= 100; y += 60)
            p.Fill(Craft.Box(0, y, 18, 28), Colors.Red);
    });

    /// <summary>Cloth over hoops, seen a little from its left end. Whoever runs between its back and its front is in it.</summary>
    public static Picture Tunnel(Depth depth = Depth.Whole) => Picture.Draw($"tunnel for dogs {depth}", 620, 270, p =>
    {
        const float Left = -236, Right = 236, Half = 126, Bend = 58;
        if (depth != Depth.Front)
        {
            var mouth = Shape.Ellipse(Rect.Around(new(Left, 0), new(2 * Bend, 2 * Half)));
            p.Fill(mouth, Color.Rgb(0x2C4A7C));
            p.Stroke(mouth, Colors.Yellow.Darker(0.1f), 12);
        }
        if (depth == Depth.Back)
            return;
        var cloth = Shape.Draw(static o => o.Move(Left, Half).Line(Right, Half).Curve(Right + (Bend * 1.33f), Half, Right + (Bend * 1.33f), -Half, Right, -Half).Line(Left, -Half).Curve(Left + (Bend * 1.33f), -Half, Left + (Bend * 1.33f), Half, Left, Half).Close());
        p.Fill(cloth, Colors.Blue);
        p.Within(cloth, static p =>
        {
            for (var x = Left; x <= Right; x += 118)
                p.Stroke(Shape.Draw(o => o.Move(x, Half).Curve(x + (Bend * 1.33f), Half, x + (Bend * 1.33f), -Half, x, -Half)), Colors.Yellow, 40);
            p.Fill(Craft.Box(30, 88, 640, 20, 10), Color.White.WithAlpha(0.3f));
            p.Fill(Craft.Box(0, -108, 640, 44), Colors.Ink.WithAlpha(0.16f));
        });
    });

    /// <summary>Up, across and down.</summary>
    /// <param name="half">Of the way across.</param>
    public static Picture Bridge(float half) => Picture.Draw($"bridge for dogs {half}", (half + 260) * 2, 230, p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * (half - 20), -20, 26, 180, 8), Colors.Blue, 6);
        var foot = half + 256;
        p.Solid(Shape.Draw(o => o.Move(-foot, -113).Line(-half, 108).Line(half, 108).Line(foot, -113).Line(foot - 50, -113).Line(half - 20, 78).Line(20 - half, 78).Line(50 - foot, -113).Close()), Colors.Yellow, 8);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 5; i++)
                p.Fill(Craft.Box(side * (foot - 46 - (i * 46)), -84 + (i * 40), 34, 10, 4), Colors.Red);
    });

    /// <summary>The stand into which <see cref="Things.Hoop"/> is put for a dog that jumps through it.</summary>
    public static Picture HoopStand { get; } = Picture.Draw("stand of a hoop", 120, 130, static p =>
    {
        p.Solid(Craft.Box(0, 0, 20, 126, 6), Colors.Ink.Lighter(0.35f), 5);
        p.Solid(Craft.Box(0, -56, 112, 16, 7), Colors.Ink.Lighter(0.3f), 5);
    });
}
