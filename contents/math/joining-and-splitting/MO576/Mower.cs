namespace Tovana.Contents.Math.MO576;

/// <summary>A little garden robot that mows and finds its way by itself, seen from above.</summary>
internal static class Mower
{
    public static Picture Draw(Color color) => Picture.Draw($"mower {color}", 150, 170, p =>
    {
        foreach (var x in new[] { -58, 58 })
            p.Fill(Craft.Box(x, -34, 26, 62, 12), Colors.Ink);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 0), new(120, 156))), color.Darker(0.25f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 4), new(108, 140))), color);
        p.Fill(Craft.Box(0, -28, 56, 46, 16), color.Lighter(0.35f));
        foreach (var x in new[] { -24, 24 })
        {
            p.Fill(Shape.Circle(new(x, 38), 19), Color.White);
            p.Fill(Shape.Circle(new(x, 44), 9), Colors.Ink);
        }
    });
}
