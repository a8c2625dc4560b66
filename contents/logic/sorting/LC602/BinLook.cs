namespace Tovana.Contents.Logic.LC602;

/// <summary>How a colour bin is drawn: its parts, seen from the middle of its opening.</summary>
internal static class BinLook
{
    /// <summary>How high the opening is above the ground, and how wide the bin is there.</summary>
    public const float Height = 290, Width = 236;

    private const float Depth = 25;

    public static Picture Inside(Color color) => Picture.Draw($"inside of a bin {color}", Width, 2 * Depth, p => p.Fill(Shape.Ellipse(Rect.Around(default, new(Width, 2 * Depth))), color.Darker(0.55f)));

    /// <summary>It smiles, or has tasted something that it doesn't like.</summary>
    public static Picture Mouth(bool isGlad) => Picture.Draw(isGlad ? "smile of a bin" : "frown of a bin", 80, 50, p =>
        p.Stroke(Shape.Draw(o => o.Move(-30, isGlad ? 12 : -12).Curve(-18, isGlad ? -20 : 20, 18, isGlad ? -20 : 20, 30, isGlad ? 12 : -12)), Colors.Ink, 9));

    /// <summary>The front with its cheeks; its upper edge bends around the opening.</summary>
    public static Picture Front(Color color) => Picture.Draw($"colour bin {color}", Width + 20, 2 * Height, p =>
    {
        const float Half = Width / 2, Foot = -Height + 34;
        var body = Shape.Draw(static o => o.Move(-Half, 0).Line(-Half + 22, Foot + 22).Curve(-Half + 24, Foot, -Half + 46, Foot).Line(Half - 46, Foot).Curve(Half - 24, Foot, Half - 22, Foot + 22).Line(Half, 0).Curve(Half * 0.55f, -Depth * 1.33f, -Half * 0.55f, -Depth * 1.33f, -Half, 0).Close());
        p.Solid(body, color, 12);
        p.Within(body, p =>
        {
            foreach (var x in new[] { -84, 84 })
                p.Fill(Craft.Box(x, -150, 13, 400, 6), color.Darker(0.1f));
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Ellipse(Rect.Around(new(side * 74, -138), new(38, 24))), Color.Rgb(0xFF8FA8, 0.75f));
        });
        var rim = Shape.Draw(static o => o.Move(-Half, 0).Curve(-Half * 0.55f, -Depth * 1.33f, Half * 0.55f, -Depth * 1.33f, Half, 0));
        p.Stroke(rim, color.Lighter(0.35f), 15);
    });

    /// <summary>Held by its left edge, where its hinge is.</summary>
    public static Picture Lid(Color color) => Picture.Draw($"lid of a bin {color}", (2 * Width) + 60, 180, p =>
    {
        const float Half = (Width / 2) + 10;
        var dome = Shape.Draw(static o => o.Move(-Half, 0).Curve(-Half * 0.8f, 74, Half * 0.8f, 74, Half, 0).Curve(Half * 0.55f, -Depth * 1.4f, -Half * 0.55f, -Depth * 1.4f, -Half, 0).Close()).Move(Half, 0);
        p.Stroke(Shape.Draw(static o => o.Move(-26, 50).Curve(-24, 84, 24, 84, 26, 50)).Move(Half, 0), color.Darker(0.3f), 12);
        p.Solid(dome, color.Lighter(0.16f), 9);
    });

    public static Picture Wheel(Color color) => Picture.Draw($"wheel of a bin {color}", 70, 70, p =>
    {
        p.Fill(Shape.Circle(34), Colors.Ink);
        p.Fill(Shape.Circle(19), Colors.Cream);
        p.Fill(Craft.Box(0, 0, 34, 8, 3), color.Darker(0.2f));
        p.Fill(Craft.Box(0, 0, 8, 34, 3), color.Darker(0.2f));
    });
}
