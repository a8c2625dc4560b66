namespace Tovana.Contents.Math.MN442;

/// <summary>The machine, and what it fills.</summary>
internal static class Vessels
{
    public const float Height = 270;

    private const float Scoop = 25, Portion = 44;

    private static readonly Color s_rack = Color.Rgb(0x9B6BC9);

    public static Picture Machine { get; } = Picture.Draw("drink machine", 300, 300, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, 110), new(40, 90))), Color.Rgb(0x8A93A8));
        p.Fill(Shape.Box(Rect.Around(new(0, 30), new(270, 150)), 40), Color.Rgb(0xC9472F));
        p.Fill(Shape.Box(Rect.Around(new(0, 38), new(270, 142)), 40), Color.Rgb(0xEF6A4C));
        p.Fill(Shape.Box(Rect.Around(new(0, 48), new(190, 64)), 24), Color.Rgb(0xFFF3D6));
        foreach (var (x, color) in new[] { (-56, 0xF2A22Eu), (0, 0x5DB84Eu), (56, 0x4B8FE0u) })
            p.Fill(Shape.Circle(new(x, 48), 20), Color.Rgb(color));
        p.Fill(Shape.Draw(static o => o.Move(-60, -40).Line(60, -40).Line(28, -110).Line(-28, -110).Close()), Color.Rgb(0xDDE3EC));
        p.Fill(Shape.Box(Rect.Around(new(0, -116), new(72, 22)), 8), Color.Rgb(0x8A93A8));
    });

    /// <summary>A cup or a cone, empty or with so many portions of juice or ice cream: what is one more is one portion higher.</summary>
    public static Picture Make(bool isCone, Color filling, int portions) => Picture.Draw($"vessel {isCone} {filling} {portions}", 210, Height, p =>
    {
        if (isCone)
        {
            for (var i = 0; i < portions; i++)
            {
                var (y, width) = (12 + (i * Scoop), 146 - (i * 8));
                p.Fill(Shape.Ellipse(Rect.Around(new(0, y - 4), new(width, 48))), filling.Darker(0.22f));
                p.Fill(Shape.Ellipse(Rect.Around(new(0, y), new(width, 44))), filling);
            }
            var cone = Shape.Draw(static o => o.Move(-78, 4).Line(78, 4).Line(0, -130).Close());
            p.Fill(cone, Color.Rgb(0xE0A45A));
            p.Within(cone, static p =>
            {
                for (var i = -5; i <= 5; i++)
                {
                    p.Stroke(Shape.Draw(o => o.Move((i * 34) - 60, 10).Line((i * 34) + 60, -140)), Color.Rgb(0xB97D3C), 5);
                    p.Stroke(Shape.Draw(o => o.Move((i * 34) + 60, 10).Line((i * 34) - 60, -140)), Color.Rgb(0xB97D3C), 5);
                }
            });
            // It stands in a rack.
            foreach (var side in new[] { -1, 1 })
                p.Stroke(Shape.Draw(o => o.Move(side * 62, -52).Line(side * 70, -130)), s_rack, 13);
            p.Fill(Shape.Box(Rect.Around(new(0, -52), new(152, 20)), 10), s_rack);
            return;
        }
        var glass = Shape.Draw(static o => o.Move(-88, 110).Line(88, 110).Line(64, -130).Line(-64, -130).Close());
        p.Fill(glass, Color.White.WithAlpha(0.75f));
        p.Within(glass, p =>
        {
            for (var i = 0; i < portions; i++)
            {
                var bottom = -130 + (i * Portion);
                p.Fill(Shape.Box(Rect.FromEdges(-100, bottom, 100, bottom + Portion)), filling);
                p.Fill(Shape.Box(Rect.FromEdges(-100, bottom + Portion - 5, 100, bottom + Portion)), filling.Lighter(0.45f));
            }
        });
        p.Stroke(glass, Color.Rgb(0xB9D3E6), 9);
    });
}
