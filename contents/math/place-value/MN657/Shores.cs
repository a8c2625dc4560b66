namespace Tovana.Contents.Math.MN657;

/// <summary>What lies between the two banks, and what one can lay over it.</summary>
internal static class Shores
{
    /// <summary>Where the banks end, and how high they are.</summary>
    public const float Left = -490, Right = 410, Ground = -60;

    public static Picture Water(Color grass, Color earth, Color water) => Picture.Draw($"water between two banks {grass}", Backdrop.Width, Backdrop.Height, p =>
    {
        var (half, bottom) = (Backdrop.Width / 2, -Backdrop.Height / 2);
        p.Fill(Shape.Box(Rect.FromEdges(-half, bottom, half, Ground - 30)), water);
        for (var i = 0; i < 26; i++)
        {
            var (x, y) = (Left + 40 + (i * 211 % 960), Ground - 80 - (i * 67 % 400));
            p.Stroke(Shape.Draw(o => o.Move(x - 34, y).Curve(x - 17, y + 12, x, y).Curve(x + 17, y - 12, x + 34, y)), water.Lighter(0.3f), 5);
        }
        foreach (var (edge, side) in new[] { (Left, -1), (Right, 1) })
        {
            var (inner, outer) = (edge, side * half);
            p.Fill(Shape.Draw(o => o.Move(outer, Ground).Line(inner, Ground).Curve(inner + (side * 26), Ground - 160, inner + (side * 60), Ground - 250)
                .Curve(inner + (side * 70), Ground - 400, inner + (side * 130), bottom).Line(outer, bottom).Close()), earth);
            p.Fill(Shape.Draw(o => o.Move(outer, Ground + 10).Line(inner - (side * 8), Ground + 10).Curve(inner - (side * 16), Ground - 44, inner + (side * 34), Ground - 40)
                .Curve(inner + (side * 90), Ground - 74, inner + (side * 150), Ground - 44).Curve(inner + (side * 260), Ground - 84, inner + (side * 360), Ground - 46).Line(outer, Ground - 60).Close()), grass);
        }
    });

    public static readonly Picture Plank = Picture.Draw("plank of a bridge", 196, 112, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -7), new(190, 96)), 16), Color.Rgb(0x8A5A33));
        p.Fill(Shape.Box(Rect.Around(new(0, 5), new(190, 94)), 16), Color.Rgb(0xE0A866));
        foreach (var x in new[] { -80, 80 })
            p.Fill(Shape.Circle(new(x, 34), 6), Color.Rgb(0x8A5A33));
    });

    public static readonly Picture Leaf = Picture.Draw("leaf of a pond", 200, 136, static p =>
    {
        var leaf = Shape.Ellipse(Rect.Around(new(0, 4), new(192, 118))).Cut(Shape.Polygon(new(0, -30), new(24, -80), new(66, -80)));
        p.Fill(leaf.Move(0, -9), Color.Rgb(0x3F8A4A));
        p.Fill(leaf, Color.Rgb(0x7ED071));
        p.Stroke(Shape.Ellipse(Rect.Around(new(0, 6), new(164, 94))), Color.Rgb(0xA5E398), 5);
    });

    /// <summary>A skateboard: who stands on it has its feet at the upper edge.</summary>
    public static readonly Picture Board = Picture.Draw("skateboard from the side", 210, 50, static p =>
    {
        foreach (var x in new[] { -58, 58 })
        {
            p.Fill(Shape.Circle(new(x, -10), 14), Color.Rgb(0xFFD75E));
            p.Fill(Shape.Circle(new(x, -10), 5), Color.Rgb(0x8A5A33));
        }
        p.Stroke(Shape.Draw(static o => o.Move(-92, 18).Curve(-80, 8, -64, 8).Line(64, 8).Curve(80, 8, 92, 18)), Color.Rgb(0x7B5BD0), 13);
    });

    public static readonly Picture House = Draw(isOpen: false), OpenHouse = Draw(isOpen: true);

    private static Picture Draw(bool isOpen) => Picture.Draw($"house {isOpen}", 400, 460, p =>
    {
        p.Fill(Shape.Box(Rect.FromEdges(80, 60, 128, 200), 6), Color.Rgb(0xB5654A));
        p.Fill(Shape.Box(Rect.FromEdges(-160, -230, 160, 50), 10), Color.Rgb(0xFFF0D0));
        p.Fill(Shape.Rounded(18, new(-200, 40), new(0, 215), new(200, 40)), Color.Rgb(0xE8604C));
        p.Fill(Shape.Circle(new(0, 100), 30), Color.Rgb(0xFFF0D0));
        p.Fill(Shape.Circle(new(0, 100), 21), Color.Rgb(0x9FD8F0));
        p.Fill(Shape.Box(Rect.FromEdges(-72, -230, 72, -10), 14), isOpen ? Color.Rgb(0x5A3A3A) : Color.Rgb(0x3F8F7A));
        if (isOpen)
            p.Fill(Shape.Polygon(new(-72, -230), new(-72, -14), new(-118, -34), new(-118, -242)), Color.Rgb(0x3F8F7A));
        else
            p.Fill(Shape.Circle(new(48, -124), 9), Color.Rgb(0xFFD75E));
    });
}
