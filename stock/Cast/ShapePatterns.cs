namespace Tovana.Stock;

/// <summary>Draws what living shapes have on their skin, and cloth and paper, too.</summary>
public static class ShapePatterns
{
    private const float Apart = 54, Brightest = 0.9f;

    /// <summary>Fills a shape with a colour and a pattern that can be seen on it.</summary>
    /// <param name="size">How large the pattern is; 1 fits shapes of 300 units.</param>
    public static void Fill(this Painter p, Shape shape, Color color, ShapePattern pattern, float size = 1)
    {
        p.Fill(shape, color);
        var ink = MathF.Min(color.R, MathF.Min(color.G, color.B)) > Brightest ? color.Darker(0.5f) : color.Lighter(0.4f);
        p.Within(shape, p => Draw(p, pattern, shape.Bounds, ink, size));
    }

    /// <param name="p">Draws within the shape only.</param>
    /// <param name="pattern">What is drawn.</param>
    /// <param name="area">What it has to fill.</param>
    /// <param name="color">Of dots and lines.</param>
    /// <param name="size">How large they are.</param>
    private static void Draw(Painter p, ShapePattern pattern, Rect area, Color color, float size)
    {
        if (pattern == ShapePattern.Plain)
            return;
        var step = Apart * size;
        for (var (row, y) = (0, area.Bottom); y < area.Top + step; (row, y) = (row + 1, y + step))
            switch (pattern)
            {
                case ShapePattern.Dots:
                    for (var x = area.Left + (row % 2 * step / 2); x < area.Right + step; x += step)
                        p.Fill(Shape.Circle(new(x, y), step * 0.17f), color);
                    break;
                case ShapePattern.Stripes:
                    p.Fill(Shape.Box(new(area.Left, y, area.Width, step * 0.4f)), color);
                    break;
                default:
                    p.Stroke(Shape.Draw(o =>
                    {
                        o.Move(area.Left, y);
                        for (var (i, x) = (1, area.Left + (step / 2)); x < area.Right + step; (i, x) = (i + 1, x + (step / 2)))
                            o.Line(x, y + (i % 2 * step * 0.4f));
                    }), color, step * 0.16f);
                    break;
            }
    }
}
