namespace Tovana.Contents.Logic.LD410;

/// <summary>Green soap in the shapes that children like.</summary>
internal static class Soap
{
    private const float Size = 200;

    public static Picture Flower { get; } = Draw("flower soap", Enumerable.Range(0, 5).Aggregate(Shape.Circle(44), static (flower, i) =>
        flower.Add(Shape.Circle(new(MathF.Sin(i * MathF.Tau / 5) * 50, MathF.Cos(i * MathF.Tau / 5) * 50), 36))));

    public static Picture Star { get; } = Draw("star soap", Shape.Star(5, 92, 44));

    public static Picture Heart { get; } = Draw("heart soap", Shape.Draw(static o => o.Move(0, -80).Curve(-100, -6, -92, 38).Curve(-80, 84, -38, 78).Curve(-10, 72, 0, 44).Curve(10, 72, 38, 78).Curve(80, 84, 92, 38).Curve(100, -6, 0, -80).Close()));

    private static Picture Draw(string name, Shape shape) => Picture.Draw(name, Size, Size, p =>
    {
        p.Solid(shape, Colors.Green.Lighter(0.1f), 12);
        p.Within(shape, p => p.Stroke(shape, Colors.Green.Lighter(0.45f), 20));
        foreach (var (x, y, size) in new[] { (62, -64, 20), (84, -40, 12), (-70, -66, 14), (-76, 66, 16) })
        {
            p.Fill(Shape.Circle(new(x, y), size), Color.White.WithAlpha(0.9f));
            p.Fill(Shape.Circle(new(x, y), size * 0.7f), Color.Rgb(0xDDF3FF));
        }
    });
}
