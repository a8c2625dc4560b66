namespace Tovana.Contents.Math.MS401;

/// <summary>A sky without clouds of its own, and clouds that look like things.</summary>
internal static class SkyShapes
{
    private const float Softness = 0.018f, Margin = 40;

    public static Picture Sky(params Color[] colors) => Picture.Draw($"plain sky {string.Join(' ', colors)}", Backdrop.Width, Backdrop.Height, p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), Paint.Linear(new(0, Backdrop.Height / 2), new(0, -Backdrop.Height / 2), colors));
        foreach (var (height, alpha) in new[] { (-330, 0.5f), (-420, 0.8f) })
            for (var x = -1200; x <= 1200; x += 150)
                p.Fill(Shape.Circle(new(x + (height % 4 * 40), height - 80), 150 + (x % 4 * 8)), Color.White.WithAlpha(alpha));
    });

    /// <summary>A little cloud for something to stand on.</summary>
    public static Picture Puffs { get; } = Picture.Draw("little cloud", 340, 110, static p =>
    {
        foreach (var (drop, color) in new[] { (-5, Color.Rgb(0xCADCEF)), (0, Color.White) })
        {
            p.Fill(Shape.Box(Rect.Around(new(0, drop - 14), new(310, 62)), 31), color);
            foreach (var (x, radius) in new[] { (-84, 38), (-14, 46), (66, 40) })
                p.Fill(Shape.Circle(new(x, drop + 4), radius), color);
        }
    });

    /// <summary>What is left of the cloud around a thing that has its colour.</summary>
    public static Picture Line(Picture thing) => Picture.Draw($"line around {thing.Name}", thing.Size.X + Margin, thing.Size.Y + Margin, p =>
        p.Filtered(PictureFilter.Halo(Color.White, thing.Size.Y * Softness), thing.Draw));

    /// <summary>A cloud with the outline of a thing.</summary>
    public static Picture Cloud(Picture thing) => Picture.Draw($"cloud like {thing.Name}", thing.Size.X + Margin, thing.Size.Y + Margin, p =>
    {
        var soft = thing.Size.Y * Softness;
        p.At(0, -soft, p => p.Filtered(PictureFilter.Halo(Color.Rgb(0xCADCEF), soft), thing.Draw));
        p.Filtered(PictureFilter.Halo(Color.White, soft), thing.Draw);
    });
}
