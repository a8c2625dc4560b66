namespace Tovana.Contents.Coding.C0462;

/// <summary>A bed of soil behind the belt, and the scissors of the harvest machine.</summary>
internal static class FieldPictures
{
    public const float BedHeight = 220;

    private static readonly Color s_soil = Color.Rgb(0x9A6744);

    public static Picture Bed { get; } = Picture.Draw("bed of soil", 2400, BedHeight, static p =>
    {
        var bed = Craft.Box(0, -16, 2440, BedHeight - 32);
        for (var x = -1180; x < 1200; x += 118)
            bed = bed.Add(Shape.Ellipse(Rect.Around(new(x, 78), new(150, 44))));
        p.Solid(bed, s_soil, 0);
        for (var x = -1150; x < 1200; x += 118)
            p.Fill(Shape.Ellipse(Rect.Around(new(x, 34 - (MathF.Abs(x * 7) % 40)), new(26, 12))), s_soil.Lighter(0.18f));
        for (var x = -1090; x < 1200; x += 236)
            p.Fill(Shape.Ellipse(Rect.Around(new(x, 6), new(40, 14))), s_soil.Darker(0.14f));
    });

    /// <summary>They hang from their joint, and point down.</summary>
    public static Picture Scissors { get; } = Picture.Draw("large scissors", 200, 220, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.At(Craft.Turned(0, 24, side * 24), p =>
            {
                p.Solid(Shape.Rounded(6, new(-20, 10), new(20, 10), new(side * 8, -122)), Color.Rgb(0x6C7A94), 6);
                p.Fill(Craft.Box(side * -4, -36, 7, 60, 3), Color.White.WithAlpha(0.5f));
                p.Solid(Craft.Box(0, 30, 42, 48, 14), Colors.Red, 7);
            });
        p.Solid(Craft.Box(0, 72, 70, 44, 12), Color.Rgb(0x7A8296), 6);
        p.Fill(Shape.Circle(new(0, 24), 15), Colors.Ink);
    });

    public static Picture Shovel { get; } = Picture.Draw("shovel of the machine", 200, 200, static p =>
    {
        p.Solid(Craft.Box(0, 74, 44, 40, 8), Colors.Yellow, 6);
        var shovel = Shape.Draw(static o => o.Move(-66, 54).Line(66, 54).Curve(76, -20, 50, -50).Line(-50, -50).Curve(-76, -20, -66, 54).Close());
        foreach (var x in new[] { -36, 0, 36 })
            p.Fill(Shape.Polygon([new(x - 13, -46), new(x + 13, -46), new(x, -84)]), Colors.Steel.Darker(0.25f));
        p.Solid(shovel, Color.Rgb(0x7A8296), 12);
        p.Fill(Craft.Box(-36, 10, 12, 52, 6), Color.White.WithAlpha(0.35f));
    });
}
