namespace Tovana.Stock;

/// <summary>The largest circle within an outline: there a face has most room. Where there are several, as in a rectangle, it is the one in the middle.</summary>
internal readonly record struct FaceRoom(Vector2 Middle, float Radius)
{
    private const float Pull = 0.04f;
    private const int Steps = 28, EdgePoints = 120;

    public static FaceRoom In(Shape outline)
    {
        var (area, edge, best, most) = (outline.Bounds, outline.Edge(EdgePoints), new FaceRoom(outline.Bounds.Center, 0), 0f);
        for (var i = 1; i < Steps; i++)
            for (var j = 1; j < Steps; j++)
            {
                var place = new Vector2(area.Left + (area.Width * i / Steps), area.Bottom + (area.Height * j / Steps));
                if (!outline.Contains(place))
                    continue;
                var radius = edge.Min(point => Vector2.Distance(point, place));
                if (radius - (Pull * Vector2.Distance(place, area.Center)) is var worth && worth > most)
                    (best, most) = (new(place, radius), worth);
            }
        return best;
    }
}
