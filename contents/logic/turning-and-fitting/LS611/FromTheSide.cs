namespace Tovana.Contents.Logic.LS611;

/// <summary>The same things as somebody sees them who stands before them. They stand on their lower edge.</summary>
internal static class FromTheSide
{
    private static readonly Color s_straw = Color.Rgb(0xF2CC74), s_iron = Color.Rgb(0x4A5068);

    public static Picture Cake { get; } = Picture.Draw("cake", 320, 280, static p =>
    {
        p.Solid(Craft.Box(0, -127, 310, 24, 12), Colors.Cream, 6);
        p.Solid(Craft.Box(0, -60, 260, 116, 18), Color.Rgb(0xF7D9A8), 8);
        p.Fill(Craft.Box(0, -18, 260, 46, 18), Color.Rgb(0xFF9DBD));
        for (var x = -104; x <= 104; x += 52)
            p.Fill(Shape.Circle(new(x, -40), 24), Color.Rgb(0xFF9DBD));
        foreach (var x in new[] { -98, -50, 50, 98 })
            p.Fill(Shape.Circle(new(x, 16), 17), Colors.Red);
        p.Fill(Craft.Box(0, 42, 18, 78, 5), Colors.Yellow);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 102), new(24, 42))), Colors.Orange);
    });

    public static Picture Hat { get; } = Picture.Draw("straw hat", 340, 170, static p =>
    {
        p.Solid(Shape.Draw(static o => o.Move(-88, -55).Curve(-92, 70, -60, 76, 0, 76).Curve(60, 76, 92, 70, 88, -55).Close()), s_straw.Lighter(0.2f), 8);
        p.Fill(Craft.Box(0, -34, 176, 40), Colors.Red);
        p.Solid(Shape.Ellipse(Rect.Around(new(0, -62), new(336, 42))), s_straw, 6);
    });

    public static Picture Mug { get; } = Picture.Draw("mug", 280, 210, static p =>
    {
        p.Stroke(Shape.Ellipse(Rect.Around(new(68, 0), new(96, 104))), Colors.Green.Darker(0.12f), 24);
        p.Solid(Craft.Box(-25, 0, 180, 200, 24), Colors.Green, 10);
        p.Glint(Rect.Around(new(-76, 20), new(16, 110)));
    });

    public static Picture Pan { get; } = Picture.Draw("pan", 420, 110, DrawPan);

    /// <summary>Held by its handle, which is in the middle of the picture.</summary>
    public static Picture PanWithPancake { get; } = Picture.Draw("pan with a pancake", 800, 340, static p =>
    {
        p.At(Matrix3x2.CreateScale(-1, 1) * Matrix3x2.CreateTranslation(170, 0), DrawPan);
        p.At(Craft.Turned(256, 120, 10), static p =>
        {
            p.Solid(Shape.Ellipse(Rect.Around(default, new(190, 44))), Color.Rgb(0xF4C064), 6);
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 5), new(150, 24))), Color.Rgb(0xD9903A));
        });
    });

    private static void DrawPan(Painter p)
    {
        p.Solid(Craft.Box(115, 18, 190, 28, 13), Color.Rgb(0xB9793F), 6);
        p.Solid(Shape.Rounded(16, new(-205, 50), new(45, 50), new(20, -50), new(-180, -50)), s_iron, 10);
    }
}
