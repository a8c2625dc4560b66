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

    /// <summary>They hang from their handles, and point down.</summary>
    public static Picture Scissors { get; } = Picture.Draw("large scissors", 200, 220, static p =>
    {
        p.Draw(Pictures.Get("scissors"), Rect.Around(new(0, -18), new(184)));
        p.Solid(Craft.Box(0, 74, 76, 52, 12), Color.Rgb(0x7A8296), 6);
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
