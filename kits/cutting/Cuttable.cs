namespace Tovana.Modules.Cutting;

/// <summary>Something to cut, as it is seen from above.</summary>
/// <param name="Outline">Its edge, seen from the middle of the picture.</param>
/// <param name="Inside">What shows where it is cut.</param>
public sealed record Cuttable(Picture Picture, Shape Outline, Color Inside)
{
    private const float Edge = 20;

    /// <summary>One part, with the faces of the cuts that are made, and the middle of the part.</summary>
    internal (Picture Picture, Vector2 Middle) Part(Shape cell, IEnumerable<(Vector2 From, Vector2 To)> cuts)
    {
        var shape = Outline.Common(cell);
        var (area, lines) = (shape.Bounds, cuts.ToArray());
        return (Picture.Draw($"part of {Picture}", area.Width, area.Height, p => p.At(-area.Center.X, -area.Center.Y, p => p.Within(cell, p =>
        {
            p.Draw(Picture, Rect.Around(default, Picture.Size));
            p.Within(shape, p =>
            {
                foreach (var (from, to) in lines)
                {
                    var line = Shape.Draw(outline => outline.Move(from.X, from.Y).Line(to.X, to.Y));
                    p.Stroke(line, Inside.Darker(0.2f), Edge + 8);
                    p.Stroke(line, Inside, Edge);
                }
            });
        }))), area.Center);
    }
}
