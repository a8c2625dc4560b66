namespace Tovana.Contents.Logic.LD401;

/// <summary>A bagel that nobody has cut open: one sees at once that it is a ring.</summary>
internal static class Bagel
{
    private const float Radius = 39, Thickness = 42;
    private const int Seeds = 22;

    private static readonly Color s_crust = Color.Rgb(0xD98B3F);

    public static Picture Whole { get; } = Picture.Draw("bagel", 128, 128, static p =>
    {
        p.Stroke(Shape.Circle(new(0, -4), Radius), s_crust.Darker(0.25f), Thickness);
        p.Stroke(Shape.Circle(new(0, 1), Radius), s_crust, Thickness - 2);
        p.Stroke(Shape.Circle(new(0, 4), Radius), s_crust.Lighter(0.22f), Thickness / 2);
        for (var i = 0; i < Seeds; i++)
        {
            var (angle, far) = (i * MathF.Tau / Seeds, Radius + ((i % 3 - 1) * 10));
            p.Fill(Shape.Ellipse(Rect.Around(new(far * MathF.Cos(angle), 3 + (far * MathF.Sin(angle))), i % 2 == 0 ? new(8, 5) : new(5, 8))), Color.Rgb(0xFFF3D6));
        }
    });
}
