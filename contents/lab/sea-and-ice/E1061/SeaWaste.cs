namespace Tovana.Contents.Exp.E1061;

/// <summary>What animals get caught in.</summary>
internal static class SeaWaste
{
    /// <summary>Thin plastic, through which one sees who is in it.</summary>
    public static Picture Wrap { get; } = Picture.Draw("plastic wrap", 300, 200, static p =>
    {
        var wrap = Shape.Soft(new(-140, -20), new(-112, 56), new(-50, 84), new(20, 88), new(90, 66), new(138, 20), new(120, -50), new(54, -82), new(-40, -78), new(-112, -66));
        p.Fill(wrap, Color.Rgb(0xDDF2FF, 0.6f));
        p.Within(wrap, static p =>
        {
            foreach (var (x, bend) in new[] { (-96f, 34f), (-30, -26), (40, 30), (104, -24) })
                p.Stroke(Shape.Draw(o => o.Move(x - 20, 100).Curve(x + bend, 0, x + 16, -100)), Color.White.WithAlpha(0.85f), 8);
            p.Stroke(Shape.Draw(static o => o.Move(-150, 30).Curve(0, 70, 150, 10)), Color.Rgb(0x9CCBE8, 0.7f), 6);
            p.Stroke(Shape.Draw(static o => o.Move(-150, -30).Curve(10, 10, 150, -40)), Color.Rgb(0x9CCBE8, 0.7f), 6);
        });
        p.Stroke(wrap, Color.White, 6);
    });

    /// <summary>The ring of a bottle, seen from its side.</summary>
    public static Picture Ring { get; } = Picture.Draw("plastic ring", 90, 170, static p =>
    {
        var ring = Shape.Ellipse(Rect.Around(default, new(46, 136)));
        p.Stroke(ring, Colors.Red.Darker(0.2f), 24);
        p.Stroke(ring, Colors.Red, 16);
        p.Stroke(Shape.Draw(static o => o.Move(-22, 30).Curve(-28, 0, -22, -30)), Color.White.WithAlpha(0.7f), 6);
    });

    /// <summary>A piece of an old fishing net.</summary>
    public static Picture Net { get; } = Picture.Draw("old fishing net", 380, 230, static p =>
    {
        var (rope, net) = (Color.Rgb(0x3F7A5C), Shape.Soft(new(-176, 0), new(-120, 84), new(0, 100), new(110, 84), new(176, 6), new(120, -84), new(0, -98), new(-120, -84)));
        p.Within(net, p =>
        {
            for (var x = -380; x <= 380; x += 48)
                foreach (var slant in new[] { -130, 130 })
                    p.Stroke(Shape.Draw(o => o.Move(x - slant, 115).Line(x + slant, -115)), rope, 7);
        });
        p.Stroke(net, rope.Darker(0.15f), 12);
        foreach (var (x, y) in new[] { (-120f, 84f), (0, 100), (110, 84) })
            p.Solid(Shape.Circle(new(x, y), 15), Colors.Orange, 5);
    });
}
