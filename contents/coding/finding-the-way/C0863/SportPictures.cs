namespace Tovana.Contents.Coding.C0863;

/// <summary>What else stands on a sports ground for dogs.</summary>
internal static class SportPictures
{
    private static readonly Color s_white = Color.Rgb(0xFBF7F2);

    public static Picture Flag { get; } = Picture.Draw("flag of a course", 90, 170, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(-20, -77), new(44, 14))), Colors.Ink.WithAlpha(0.2f));
        p.Solid(Craft.Box(-20, -4, 10, 150, 5), s_white, 4);
        p.Solid(Shape.Rounded(5, new(-14, 66), new(38, 42), new(-14, 18)), Colors.Orange, 5);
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
