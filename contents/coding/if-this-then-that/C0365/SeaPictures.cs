namespace Tovana.Contents.Coding.C0365;

/// <summary>The bottom of the sea, who lives there, and what doesn't belong there.</summary>
internal static class SeaPictures
{
    private const float FloorHeight = 420;

    private static readonly Color s_iron = Color.Rgb(0x7A8296), s_rope = Color.Rgb(0x4B4F66);

    /// <summary>A sheet of light below the lamp.</summary>
    public static Picture Light { get; } = Picture.Draw("green light", 190, 190, static p =>
    {
        p.Fill(Shape.Polygon([new(-20, 94), new(20, 94), new(92, -94), new(-92, -94)]), Color.Rgb(0x9CF7B4, 0.5f));
        p.Fill(Shape.Polygon([new(-10, 94), new(10, 94), new(48, -94), new(-48, -94)]), Color.Rgb(0xE8FFE9, 0.5f));
    });

    /// <summary>Its open side looks down.</summary>
    public static Picture Claw { get; } = Picture.Draw("claw", 120, 110, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(side * 12, 12).Curve(side * 58, 2, side * 54, -36, side * 18, -46)), s_iron, 14);
        p.Solid(Craft.Box(0, 22, 50, 34, 11), Colors.Red, 8);
    });

    public static Picture Rope { get; } = Picture.Draw("rope of the claw", 10, 100, static p => p.Fill(Craft.Box(0, 0, 9, 100), s_rope));

    /// <summary>How the lamp looks on a block.</summary>
    public static Picture ScanSign { get; } = Picture.Draw("scan sign", 200, 200, static p =>
    {
        p.Draw(Light, Rect.Around(new(0, -28), new(150, 136)));
        p.Solid(Craft.Box(0, 62, 92, 50, 18), Colors.Green, 9);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 40), new(60, 16))), Color.Rgb(0xE8FFE9));
    });

    public static Picture GrabSign { get; } = Picture.Draw("grab sign", 200, 200, static p =>
    {
        p.Fill(Craft.Box(0, 76, 16, 50), s_rope);
        p.Solid(Craft.Box(0, 44, 82, 46, 14), Colors.Red, 9);
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(side * 22, 26).Curve(side * 88, 10, side * 84, -52, side * 22, -70)), s_iron, 22);
    });

    public static Picture Anemone(Color color, bool isOpen) => Picture.Draw($"anemone {color} {isOpen}", 190, 130, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -54), new(130, 18))), Colors.Shadow);
        for (var i = -4; i <= 4; i++)
        {
            var (x, y) = isOpen ? (i * 20f, 52 - (i * i * 3.4f)) : (i * 8f, 40 - (i * i * 1.4f));
            p.Stroke(Shape.Draw(o => o.Move(i * 9, -20).Curve(i * (isOpen ? 18 : 15), 8, x, 14, x, y)), i % 2 == 0 ? color.Lighter(0.35f) : color.Lighter(0.15f), 15);
        }
        p.Solid(Shape.Soft(new(-48, -56), new(-40, -14), new(0, -6), new(40, -14), new(48, -56), new(0, -60)), color, 12);
    });

    /// <summary>Things that people have thrown away.</summary>
    public static IReadOnlyList<Picture> Rubbish => field ??=
    [
        Pictures.Get("canned food"),
        Pictures.Get("hiking boot"),
        Bottle,
        Tyre,
    ];

    private static Picture Tyre { get; } = Picture.Draw("old tyre", 200, 200, static p =>
    {
        p.Fill(Shape.Circle(92), Color.Rgb(0x3D4156));
        p.Fill(Shape.Circle(new(0, 6), 80), Color.Rgb(0x4F546C));
        p.Fill(Shape.Circle(46), Color.Rgb(0x2C3044));
        p.Fill(Shape.Circle(38), Color.Rgb(0x7FA9B8));
    });

    private static Picture Bottle { get; } = Picture.Draw("old bottle", 200, 200, static p => p.At(Craft.Turned(0, -30, -68), static p =>
    {
        p.Solid(Shape.Rounded(14, new(-36, -96), new(36, -96), new(36, 30), new(14, 62), new(14, 96), new(-14, 96), new(-14, 62), new(-36, 30)), Color.Rgb(0x63C08E), 10);
        p.Fill(Craft.Box(0, 98, 38, 20, 6), Colors.Red);
        p.Fill(Craft.Box(0, -30, 72, 52), Colors.Cream);
        p.Glint(new(-26, -84, 10, 104));
    }));

    /// <summary>Sand with ripples. Its upper edge is that of the picture.</summary>
    public static Picture Floor(Color sand) => Picture.Draw($"sea floor {sand}", Backdrop.Width, FloorHeight, p =>
    {
        const float Top = FloorHeight / 2;
        var floor = Shape.Soft([new(-1300, Top - 14), .. Enumerable.Range(-5, 11).Select(static i => new Vector2(i * 230, Top - 10 - (MathF.Abs(i) % 2 * 12))), new(1300, Top - 14), new(1300, -Top - 60), new(-1300, -Top - 60)]);
        p.Fill(floor, sand);
        p.Within(floor, p =>
        {
            for (var i = 0; i < 34; i++)
            {
                var (x, y) = (-1180 + (i * 71f), Top - 56 - (i * 53 % 150));
                p.Stroke(Shape.Draw(o => o.Move(x - 34, y).Curve(x - 12, y + 10, x + 12, y + 10, x + 34, y)), sand.Darker(0.09f), 6);
            }
            foreach (var (i, thing) in new[] { "spiral shell", "rock", "spiral shell", "rock" }.Index())
                p.Draw(Pictures.Get(thing), Rect.Around(new(-900 + (i * 590), Top - 80 - (i % 2 * 20)), new(54)));
        });
    });
}
