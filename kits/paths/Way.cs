namespace Tovana.Modules.MakePath;

/// <summary>A way over the map, from cell to cell. Its pieces are missing: the child lays them.</summary>
public sealed class Way
{
    private const string Arrows = "←↑→↓";

    private readonly Sides[] _steps;
    private readonly Vector2[] _cells;

    /// <param name="arrows">The steps from the start to the goal, as in "→→↓→".</param>
    /// <param name="strays">Pieces that lie among the others and fit nowhere.</param>
    public Way(string arrows, params IReadOnlyList<RoadTile> strays) : this(arrows, isOneWay: false, strays) { }

    private Way(string arrows, bool isOneWay, IReadOnlyList<RoadTile> strays)
    {
        _steps = [.. arrows.Select(static arrow => (Sides)(1 << Arrows.IndexOf(arrow)))];
        var cells = new List<Vector2> { Vector2.Zero };
        foreach (var step in _steps)
            cells.Add(cells[^1] + step.Step());
        // Else other pieces would lead to the goal, too, by a short cut.
        foreach (var (i, cell) in cells.Index())
            if (cells.Skip(i + 2).Any(other => Vector2.Distance(cell, other) <= 1))
                throw new ArgumentException($"The way {arrows} passes its own side.");
        var middle = (cells.Aggregate(Vector2.Min) + cells.Aggregate(Vector2.Max)) / 2;
        _cells = [.. cells.Select(cell => cell - middle)];
        var turns = _steps.Zip(_steps.Skip(1), static (came, goes) => (Entry: came.Opposite(), Exit: goes)).ToArray();
        Pieces = [.. turns.Select(turn => isOneWay ? RoadTile.OneWay(turn.Entry, turn.Exit) : turn.Entry | turn.Exit)];
        Strays = strays.Any(stray => BitOperations.PopCount((uint)stray.Direction) != 2 || turns.Any(turn => stray.GetOutputDirection(turn.Entry) == turn.Exit)) ? throw new ArgumentException($"A stray piece leads from one side to another, and fits nowhere in the way {arrows}.") : strays;
    }

    /// <summary>The same of pieces that can be driven one way only. A stray one may look like a right one then, but for its arrow.</summary>
    public static Way OneWay(string arrows, params IReadOnlyList<RoadTile> strays) => new(arrows, isOneWay: true, strays);

    /// <summary>The cells between start and goal, seen from the middle of the map.</summary>
    public IReadOnlyList<Vector2> Cells => _cells[1..^1];

    /// <summary>The piece that belongs into each cell.</summary>
    public IReadOnlyList<RoadTile> Pieces { get; }

    public IReadOnlyList<RoadTile> Strays { get; }

    public Vector2 Start => _cells[0];
    public Vector2 Goal => _cells[^1];

    /// <summary>The first step and the last one.</summary>
    public (Sides First, Sides Last) Ends => (_steps[0], _steps[^1]);

    /// <summary>Where one gets on these pieces: the side by which one leaves the start, and then each piece that lets one in.</summary>
    public IReadOnlyList<Sides> Follow(IReadOnlyList<RoadTile> laid)
    {
        var steps = new List<Sides> { _steps[0] };
        for (var at = Start + _steps[0].Step(); ; at += steps[^1].Step())
        {
            var (cell, entry) = (Cells.IndexOf(at), steps[^1].Opposite());
            var exit = cell < 0 ? Sides.None : laid[cell].GetOutputDirection(entry);
            if (exit == Sides.None)
                return steps;
            steps.Add(exit);
        }
    }
}
