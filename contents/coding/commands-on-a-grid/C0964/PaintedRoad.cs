namespace Tovana.Contents.Coding.C0964;

/// <summary>A road that gets its colour from its start on, cell by cell and round all bends.</summary>
internal sealed class PaintedRoad
{
    private readonly List<RoadFill> _cells = [];

    /// <param name="cells">What lies in each cell, from the start to the goal.</param>
    public PaintedRoad(IReadOnlyList<Node> cells, Way way, float size, Paving paint, int order)
    {
        var from = way.Ends.First.Opposite();
        foreach (var (cell, sides) in cells.Zip(SidesOf(way)))
        {
            // At the goal it only comes in.
            var to = (sides & ~from) is not Sides.None and var exit ? exit : from.Opposite();
            _cells.Add(RoadFill.Add(cell, Things.Road(sides, paint), from, to, size, order));
            from = to.Opposite();
        }
    }

    /// <summary>How far it is painted: 0 in the middle of the first cell, 1 in that of the next one.</summary>
    public float Reach
    {
        get;
        set
        {
            field = value;
            foreach (var (i, cell) in _cells.Index())
                cell.Share = System.Math.Clamp(value - i + 0.5f, 0, 1);
        }
    }

    /// <summary>To which sides it leads in each cell.</summary>
    public static IEnumerable<Sides> SidesOf(Way way) => [way.Ends.First, .. way.Pieces.Select(static piece => piece.Direction), way.Ends.Last.Opposite()];

    /// <summary>The paint goes.</summary>
    public void Fade(float seconds)
    {
        foreach (var cell in _cells.Where(static cell => cell.Share > 0))
            cell.Node.ExFadeActive(false, seconds);
    }

    /// <summary>Paints on, or from the middle of the first cell.</summary>
    public Task PaintTo(float reach, float seconds, CancellationToken token) =>
        Tween.Between(System.Math.Max(0, Reach), reach, seconds, now => Reach = now).On(_cells[0].Node.Parent!).Ease(Ease.Linear).Finished(token);
}
