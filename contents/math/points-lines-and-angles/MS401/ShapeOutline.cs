/*
 * Draws a faint fill, a line and dots along the silhouette of a given picture, on a canvas 12
 * wider on each side.
 */
namespace Tovana.Contents.Math.MS401;

/// <summary>A shape as the rain draws it: dots, and a line through them.</summary>
internal static class ShapeOutline
{
    private const float DotsApart = 30, DotRadius = 8, LineWidth = 7, Margin = 24;

    public static Picture Of(Picture shape, Color color) => Picture.Draw($"outline of {shape.Name} {color}", shape.Size.X + Margin, shape.Size.Y + Margin, p =>
    {
        var outline = Shape.Polygon(Silhouette.Of(shape));
        p.Fill(outline, color.WithAlpha(0.25f));
        p.Stroke(outline, color, LineWidth);
        // The bounding box stands in for the edge's length: 300 by 200 gives 1000, and so 33 dots.
        var around = 2 * (outline.Bounds.Width + outline.Bounds.Height);
        foreach (var dot in outline.Edge((int)(around / DotsApart)))
            p.Fill(Shape.Circle(dot, DotRadius), color);
    });
}
