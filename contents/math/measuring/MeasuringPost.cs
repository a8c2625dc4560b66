namespace Tovana.Contents.Math.Measuring;

/// <summary>A board on wheels, up which a measuring tape runs.</summary>
public static class MeasuringPost
{
    public static Picture Picture { get; } = Picture.Draw("measuring post", 230, 850, static p =>
    {
        p.Solid(Craft.Box(0, 20, 128, 800, 20), Colors.Wood.Sunny(0.35f), 12);
        p.Solid(Craft.Box(0, -374, 214, 42, 16), Colors.Wood, 9);
        foreach (var x in new[] { -78, 78 })
        {
            p.Fill(Shape.Circle(new(x, -400), 24), Colors.Ink.Lighter(0.2f));
            p.Fill(Shape.Circle(new(x, -400), 9), Colors.Steel);
        }
    });
}
