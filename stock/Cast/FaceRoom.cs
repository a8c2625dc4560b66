namespace Tovana.Stock;

/// <summary>The largest circle within an outline: there a face has most room.</summary>
internal readonly record struct FaceRoom(Vector2 Middle, float Radius)
{
    private const int Steps = 28, EdgePoints = 120;

    public static FaceRoom In(Shape outline)
    {
        var (area, edge, best) = (outline.Bounds, outline.Edge(EdgePoints), new FaceRoom(outline.Bounds.Center, 0));
        for (var i = 1; i < Steps; i++)
            for (var j = 1; j < Steps; j++)
            {
                var place = new Vector2(area.Left + (area.Width * i / Steps), area.Bottom + (area.Height * j / Steps));
                if (outline.Contains(place) && edge.Min(point => Vector2.Distance(point, place)) is var radius && radius > best.Radius + 1)
                    best = new(place, radius);
            }
        return best;
    }
}
