namespace Tovana.Contents.Logic.LR405;

/// <summary>What is drawn for the garden: the cloud and the bed.</summary>
internal static class Garden
{
    public const float BedHeight = 100;

    public static Picture Cloud { get; } = Picture.Draw("little cloud", 300, 190, static p =>
    {
        var cloud = Shape.Circle(new(-84, -22), 52).Add(Shape.Circle(new(-24, 22), 68)).Add(Shape.Circle(new(58, 6), 58)).Add(Shape.Box(new(-126, -74, 236, 70), 35)).Add(Shape.Circle(new(92, -28), 46));
        p.Solid(cloud, Color.White, 12);
        foreach (var x in new[] { -38, 32 })
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(x, 2), new(17, 24))), Colors.Ink);
            p.Fill(Shape.Circle(new(x + 3, 8), 4), Color.White);
            p.Fill(Shape.Ellipse(Rect.Around(new(x * 1.9f, -20), new(32, 19))), Color.Rgb(0xFFB3C8));
        }
        p.Stroke(Shape.Draw(static o => o.Move(-17, -16).Curve(-10, -32, 6, -32, 13, -16)), Colors.Ink, 6);
    });

    public static Picture Bed(float width) => Picture.Draw($"bed {width}", width, BedHeight + 30, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 34), new(width - 20, 60))), Color.Rgb(0x7A4F31));
        p.Solid(Craft.Box(0, -14, width, BedHeight, 22), Color.Rgb(0xC98A52), 12);
        for (var x = (-width / 2) + 120; x < (width / 2) - 60; x += 120)
            p.Fill(Craft.Box(x, -14, 6, BedHeight - 30, 3), Color.Rgb(0xA86C38));
    });
}
