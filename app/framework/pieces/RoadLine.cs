namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>The middle of a road over square cells that is seen from above: it goes round all bends.</summary>
public static class RoadLine
{
    /// <summary>How far the ends of a quarter of a circle pull at it.</summary>
    private const float Roundness = 0.5523f;

    /// <summary>
    /// Leads from one edge to another. The first edge lies between the first two cells, the last one in the middle of the last cell, and edge 0 in
    /// the middle of the first.
    /// </summary>
    /// <param name="cells">Their middles, in the order of the road.</param>
    public static Track Between(IReadOnlyList<Vector3> cells, int from, int to)
    {
        var points = new List<Vector3>();
        for (var edge = from + 1; edge <= to; edge++)
        {
            var (start, middle, end) = (Edge(cells, edge - 1), cells[edge - 1], Edge(cells, edge));
            points.AddRange([end, Vector3.Lerp(start, middle, Roundness), Vector3.Lerp(end, middle, Roundness)]);
        }
        return Route.Bent(points).From(Edge(cells, from));
    }

    /// <summary>Leads into a cell, as far as half of its road, from the same place in the one before it.</summary>
    public static Track Into(IReadOnlyList<Vector3> cells, int cell)
    {
        var both = Between(cells, cell - 1, cell + 1);
        var border = both.Points[0];
        // In the first cell and in the last one the road is only half as long.
        var places = both.Between(cell == 1 ? 0 : border / 2, cell == cells.Count - 1 ? both.Length : (border + both.Length) / 2);
        return Route.Straight([.. places.Skip(1)]).From(places[0]);
    }

    private static Vector3 Edge(IReadOnlyList<Vector3> cells, int edge) => edge == 0 ? cells[0]
        : edge == cells.Count ? cells[^1]
        : (cells[edge - 1] + cells[edge]) / 2;
}
