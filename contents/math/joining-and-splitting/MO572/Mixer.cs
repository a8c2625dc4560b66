namespace Tovana.Contents.Math.MO572;

/// <summary>A mixer: first its jug is empty, then full of juice.</summary>
internal static class Mixer
{
    private static readonly Vector2[] s_spots = [new(-46, -34), new(46, -30), new(0, 36), new(-64, 94), new(64, 98)];

    /// <summary>Where the first, the second, the third thing lies in the jug.</summary>
    public static Vector2 Spot(int index) => s_spots[index];

    /// <summary>It lies on the jug while things are mixed, and covers as much as the whole mixer.</summary>
    public static Picture Lid(Color color) => Picture.Draw($"lid {color}", 420, 420, p => DrawLid(p, color));

    public static Picture Empty(Color color) => Draw(color, juice: null);

    public static Picture Full(Color color, Color juice) => Draw(color, juice);

    private static void DrawLid(Painter p, Color color) => p.Solid(Craft.Box(0, 182, 290, 34, 14), color, 8);

    private static Picture Draw(Color color, Color? juice) => Picture.Draw($"mixer {color} {juice}", 420, 420, p =>
    {
        var jug = Shape.Rounded(22, new(-136, 176), new(-96, -76), new(96, -76), new(136, 176));
        p.Stroke(Shape.Draw(static o => o.Move(122, 120).Curve(206, 110, 196, -20).Line(108, -30)), color.Darker(0.1f), 22);
        p.Fill(jug, Color.Rgb(0xEAF6FF, 0.82f));
        if (juice is { } drink)
        {
            p.Within(jug, p =>
            {
                p.Fill(Craft.Box(0, 10, 300, 220), drink);
                p.Fill(Shape.Ellipse(Rect.Around(new(0, 120), new(256, 34))), drink.Lighter(0.35f));
            });
            foreach (var (x, y, size) in new[] { (-50, 60, 11), (30, 20, 15), (60, 80, 9), (-20, -30, 12) })
                p.Fill(Shape.Circle(new(x, y), size), Color.White.WithAlpha(0.4f));
            DrawLid(p, color);
        }
        p.Fill(Craft.Box(-84, 60, 15, 170, 7), Color.White.WithAlpha(0.65f));
        p.Solid(Shape.Rounded(22, new(-104, -72), new(-132, -196), new(132, -196), new(104, -72)), color, 12);
        p.Solid(Shape.Circle(new(0, -134), 30), Colors.Cream, 7);
    });
}
