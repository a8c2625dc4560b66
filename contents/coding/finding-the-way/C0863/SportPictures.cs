namespace Tovana.Contents.Coding.C0863;

/// <summary>What stands on a dog's course. Each stands on the lower edge of its picture.</summary>
internal static class SportPictures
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

    public static Picture Flag { get; } = Picture.Draw("flag of a course", 90, 170, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(-20, -77), new(44, 14))), Colors.Ink.WithAlpha(0.2f));
        p.Solid(Craft.Box(-20, -4, 10, 150, 5), s_white, 4);
        p.Solid(Shape.Rounded(5, new(-14, 66), new(38, 42), new(-14, 18)), Colors.Orange, 5);
    });

    public static Picture Pole { get; } = Picture.Draw("pole of a slalom", 60, 260, static p =>
    {
        p.Solid(Shape.Ellipse(Rect.Around(new(0, -118), new(54, 22))), Colors.Ink.Lighter(0.3f), 5);
        p.Solid(Craft.Box(0, 4, 18, 242, 9), s_white, 5);
        for (var y = -80; y <= 100; y += 60)
            p.Fill(Craft.Box(0, y, 18, 28), Colors.Red);
    });

    /// <summary>Cloth over hoops. Whoever runs behind the front wall is in it.</summary>
    public static Picture Tunnel { get; } = Picture.Draw("tunnel for dogs", 620, 270, static p =>
    {
        p.Solid(Craft.Box(0, 0, 596, 262, 60), Colors.Blue, 12);
        p.Within(Craft.Box(0, 0, 596, 262, 60), static p =>
        {
            for (var x = -260; x <= 260; x += 104)
                p.Fill(Craft.Box(x, 0, 44, 270), Colors.Yellow);
            p.Fill(Craft.Box(0, 92, 600, 18, 9), Color.White.WithAlpha(0.3f));
            p.Fill(Craft.Box(0, -112, 600, 40), Colors.Ink.WithAlpha(0.14f));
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

    /// <summary>Tells on the map what is there.</summary>
    public static Picture Sign(Picture thing) => Picture.Draw($"sign of {thing}", 150, 150, p =>
    {
        const float Room = 118;
        p.Solid(Craft.Box(0, 0, 142, 142, 26), s_white, 8);
        p.Draw(thing, Rect.Around(new(0, 4), thing.Size * (Room / MathF.Max(thing.Size.X, thing.Size.Y))));
    });

    public static Picture Loudspeaker { get; } = Picture.Draw("loudspeakers on a pole", 210, 420, static p =>
    {
        p.Solid(Craft.Box(0, -60, 18, 300, 6), Colors.Ink.Lighter(0.35f), 5);
        foreach (var side in new[] { -1, 1 })
        {
            p.Solid(Craft.Box(side * 50, 120, 92, 168, 16), Colors.Ink.Lighter(0.18f), 8);
            foreach (var (y, radius) in new[] { (88, 34), (166, 20) })
            {
                p.Fill(Shape.Circle(new(side * 50, y), radius), Colors.Ink);
                p.Fill(Shape.Circle(new(side * 50, y), radius * 0.7f), Colors.Ink.Lighter(0.45f));
                p.Fill(Shape.Circle(new(side * 50, y), radius * 0.3f), Colors.Ink);
            }
        }
    });

    /// <summary>Where a winner stands: the first one highest.</summary>
    public static Picture Rostrum(int place) => Picture.Draw($"rostrum {place}", 270, 210 - (place * 40), p =>
    {
        var height = 210 - (place * 40);
        p.Solid(Craft.Box(0, 0, 262, height - 4, 16), Colors.Blue, 10);
        p.Fill(Craft.Box(0, (height / 2f) - 16, 262, 28, 12), s_white);
        p.Fill(Shape.Circle(new(0, -14), 34), Colors.Yellow);
        p.Draw(Things.Numeral($"{place}", Colors.Ink), Rect.Around(new(0, -14), new(46)));
    });
}
