namespace Tovana.Contents.Exp.E0963;

/// <summary>What lies on the way of the dung, as one sees it on a map.</summary>
internal static class MapPictures
{
    private static readonly Color s_brick = Color.Rgb(0xD9584A), s_cream = Color.Rgb(0xFFF4DC), s_dung = Color.Rgb(0x9A6A42);

    public static Picture Barn { get; } = Picture.Draw("barn on a map", 320, 290, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -128), new(300, 30))), Colors.Shadow);
        p.Solid(Shape.Rounded(8, new(-120, -130), new(-120, 20), new(-72, 92), new(0, 122), new(72, 92), new(120, 20), new(120, -130)), s_brick, 10);
        p.Stroke(Shape.Draw(static o => o.Move(-136, 8).Line(-78, 96).Line(0, 128).Line(78, 96).Line(136, 8)), Color.Rgb(0x8A4A3C), 20);
        p.Fill(Craft.Box(0, -74, 124, 112, 6), s_cream);
        p.Fill(Craft.Box(0, -76, 106, 104, 4), s_brick.Darker(0.12f));
        p.Stroke(Shape.Draw(static o => o.Move(-48, -124).Line(48, -30).Move(48, -124).Line(-48, -30).Move(0, -126).Line(0, -28)), s_cream, 8);
        p.Solid(Shape.Circle(new(0, 40), 24), s_cream, 5);
        p.Fill(Shape.Circle(new(0, 40), 15), Color.Rgb(0x7FC4E8));
    });

    /// <summary>Two round tanks with soft green tops, in which gas gathers.</summary>
    public static Picture GasWorks { get; } = Picture.Draw("gas factory on a map", 380, 300, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -128), new(360, 36))), Colors.Shadow);
        p.Solid(Craft.Box(120, 40, 34, 220, 8), Color.Rgb(0xE3E8EF), 0);
        foreach (var y in new[] { 120f, 60 })
            p.Fill(Craft.Box(120, y, 34, 22), Colors.Red);
        Tank(p, 90, 0.72f);
        Tank(p, -66, 1);
    });

    /// <summary>From above, with its nose to the right.</summary>
    public static Picture Truck { get; } = Picture.Draw("truck full of dung", 270, 156, static p =>
    {
        foreach (var x in new[] { -94, -36, 84 })
            foreach (var side in new[] { -1, 1 })
                p.Solid(Craft.Box(x, side * 62, 46, 24, 8), Color.Rgb(0x3C4154), 4);
        p.Solid(Craft.Box(-46, 0, 168, 118, 14), Color.Rgb(0xFFC07A), 9);
        p.Fill(Craft.Box(-46, 0, 146, 96, 10), Color.Rgb(0x6B4A35));
        for (var i = 0; i < 12; i++)
            p.Solid(Shape.Circle(new(-100 + (i / 3 * 36), -30 + (i % 3 * 30) + (i / 3 % 2 * 4)), 21), i % 4 == 1 ? s_dung.Lighter(0.12f) : s_dung, 6);
        p.Solid(Craft.Box(84, 0, 78, 122, 20), Colors.Orange, 9);
        p.Fill(Craft.Box(100, 0, 22, 96, 9), Color.Rgb(0x35506B));
        p.Fill(Craft.Box(104, 20, 8, 36, 4), Color.White.WithAlpha(0.4f));
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Ellipse(Rect.Around(new(121, side * 44), new(10, 20))), Color.Rgb(0xFFF3B0));
    });

    /// <param name="way">Its middle.</param>
    public static Picture Road(Track way) => Picture.Draw("road on a map", 1500, 1000, p =>
    {
        var line = Shape.Draw(o =>
        {
            var points = way.Between(0, way.Length);
            o.Move(points[0].X, points[0].Y);
            foreach (var point in points)
                o.Line(point.X, point.Y);
        });
        p.Stroke(line, Paving.Soil.Edge, 128);
        p.Stroke(line, Paving.Soil.Surface, 108);
    });

    private static void Tank(Painter p, float x, float size) => p.At(Craft.Turned(x, -126, 0, size), static p =>
    {
        p.Fill(Shape.Pie(new(0, 96), 104, 0, 180), Color.Rgb(0x5DB36A));
        p.Fill(Shape.Pie(new(-20, 100), 70, 60, 60), Color.White.WithAlpha(0.3f));
        p.Solid(Craft.Box(0, 50, 214, 104, 12), Color.Rgb(0xD5DEE8), 12);
        p.Fill(Craft.Box(0, 94, 222, 14, 7), Color.Rgb(0x3F8C55));
        for (var rib = -80; rib <= 80; rib += 40)
            p.Fill(Craft.Box(rib, 46, 6, 84, 3), Color.Rgb(0xB4C1D0));
    });
}
