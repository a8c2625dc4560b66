namespace Tovana.Contents.Math.MS415;

/// <summary>Cut stones. One can see which way up they lie.</summary>
internal static class Jewels
{
    public const float Size = 124;

    private const float Half = 56;

    public static IReadOnlyList<Picture> All => field ??=
    [
        Cut(Colors.Red, Shape.Draw(static o => o.Move(0, Half).Curve(Half * 1.2f, -4, 30, -42).Curve(0, -Half - 10, -30, -42).Curve(-Half * 1.2f, -4, 0, Half).Close())),
        Cut(Colors.Blue, Shape.Polygon(new(-34, 40), new(34, 40), new(Half, 8), new(0, -Half), new(-Half, 8))),
        Cut(Colors.Green, Shape.Polygon(new(0, Half), new(Half, -44), new(-Half, -44))),
        Cut(Colors.Purple, Shape.Pie(new(0, -30), Half, 0, 180)),
        Cut(Colors.Orange, Shape.Star(5, Half, 28)),
    ];

    private static Picture Cut(Color color, Shape shape) => Picture.Draw("jewel", Size, Size, p =>
    {
        var middle = shape.Bounds.Center;
        var table = shape.Transform(Matrix3x2.CreateScale(0.52f, middle));
        p.Fill(shape, color);
        p.Within(shape, p =>
        {
            foreach (var (i, corner) in shape.Edge(10).Index())
                if (i % 2 == 0)
                    p.Fill(Shape.Polygon(middle, corner, shape.Edge(10)[i + 1]), color.Lighter(0.22f));
        });
        p.Fill(table, color.Lighter(0.5f));
        p.Stroke(shape, color.Darker(0.25f), 5);
        p.Fill(Shape.Star(4, 13, 4).Move(middle.X - 14, middle.Y + 12), Color.White);
    });
}
