namespace Tovana.Contents.Social.SE414;

/// <summary>What friends share. All parts are alike, so that nobody gets the better one.</summary>
internal static class Foods
{
    private static readonly Color s_bread = Color.Rgb(0xFFE7B8), s_crust = Color.Rgb(0xD2924C);

    public static Cuttable Apple { get; } = Make("apple", Shape.Draw(static o => o.Move(0, 130).Curve(60, 176, 190, 150, 190, 20).Curve(190, -110, 100, -184, 46, -172).Curve(20, -164, -20, -164, -46, -172)
        .Curve(-100, -184, -190, -110, -190, 20).Curve(-190, 150, -60, 176, 0, 130).Close()), Color.Rgb(0xFFF3CF), static (p, outline) =>
    {
        p.Solid(outline, Colors.Red, 12);
        p.Fill(Craft.Box(0, 154, 18, 58, 8), Color.Rgb(0x7A5232));
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 112, 66), new(56, 84))), Color.White.WithAlpha(0.35f));
    });

    public static Cuttable Sandwich { get; } = Make("sandwich", Craft.Box(0, 0, 420, 340, 50), Color.Rgb(0xFFD766), static (p, outline) =>
    {
        p.Solid(outline, s_crust, 14);
        p.Fill(Craft.Box(0, 6, 376, 288, 36), s_bread);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 98, 6), new(150, 210))), Color.Rgb(0x6CC35A));
            p.Fill(Shape.Circle(new(side * 98, 46), 52), Colors.Red);
            p.Fill(Shape.Circle(new(side * 98, 46), 38), Color.Rgb(0xFF9A86));
            p.Fill(Craft.Box(side * 98, -48, 96, 62, 14), Color.Rgb(0xFFD766));
        }
    });

    public static Cuttable Pizza { get; } = Make("pizza for four", Shape.Circle(195), Color.Rgb(0xFFE9B0), static (p, outline) =>
    {
        p.Solid(outline, Color.Rgb(0xE0A052), 12);
        p.Fill(Shape.Circle(170), Color.Rgb(0xE5533D));
        p.Fill(Shape.Circle(160), Color.Rgb(0xFFD766));
        for (var quarter = 0; quarter < 4; quarter++)
            p.At(Craft.Turned(0, 0, quarter * 90), static p =>
            {
                foreach (var (x, y) in new[] { (46, 110), (110, 46) })
                    p.Solid(Shape.Circle(new(x, y), 27), Color.Rgb(0xE05A48), 5);
                p.Fill(Shape.Ellipse(Rect.Around(new(50, 50), new(34, 20))), Color.Rgb(0x57A84A));
            });
    });

    private static Cuttable Make(string name, Shape outline, Color inside, Action<Painter, Shape> draw) => new(Picture.Draw(name, 460, 420, p =>
    {
        p.Lift(outline);
        draw(p, outline);
    }), outline, inside);
}
