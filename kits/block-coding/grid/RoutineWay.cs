using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;

/// <summary>
/// A road on which something has to be done here and there, written as it is driven: in "→→*↑→→→*↑→" each star is such a place. It begins at
/// the lowest left place that leaves room for all of it.
/// </summary>
public sealed class RoutineWay
{
    private const string Arrows = "←↑→↓";
    private const char Star = '*';

    private readonly Dictionary<(int X, int Y), Sides> _cells = [];
    private readonly List<((int X, int Y) Cell, Sides Side)> _stops = [];
    private readonly List<(int X, int Y)> _course = [(0, 0)];
    private readonly (int X, int Y) _corner;

    public RoutineWay(IEnumerable<Direction> steps) : this(string.Concat(steps.Select(CodingDirectionArrowGuide.ArrowOf))) { }

    public RoutineWay(string steps)
    {
        var at = (X: 0, Y: 0);
        foreach (var (i, sign) in steps.Index())
        {
            if (sign == Star)
            {
                // Beside the road, not on it.
                _stops.Add((at, steps[i + 1] == '→' ? Sides.Up : Sides.Right));
                continue;
            }
            var side = (Sides)(1 << Arrows.IndexOf(sign));
            Open(at, side);
            at = (at.X + (int)side.Step().X, at.Y + (int)side.Step().Y);
            Open(at, side.Opposite());
            _course.Add(at);
        }
        _corner = (_cells.Keys.Min(static cell => cell.X), _cells.Keys.Min(static cell => cell.Y));
    }

    public (int X, int Y) Start => Course.First();

    /// <summary>Each cell, in the order in which one comes there.</summary>
    public IEnumerable<(int X, int Y)> Course => _course.Select(OnMap);

    /// <summary>Where something has to be done, and at which side of the road it is.</summary>
    public IEnumerable<((int X, int Y) Cell, Sides Side)> Stops => _stops.Select(stop => (OnMap(stop.Cell), stop.Side));

    /// <summary>To which sides the road goes on in each cell, the highest row first; none where there is no road.</summary>
    internal IReadOnlyList<IReadOnlyList<Sides>> Rows
    {
        get
        {
            var (right, top) = (_cells.Keys.Max(static cell => cell.X), _cells.Keys.Max(static cell => cell.Y));
            return [.. Enumerable.Range(0, top - _corner.Y + 1).Select(row => Enumerable.Range(_corner.X, right - _corner.X + 1).Select(x => _cells.GetValueOrDefault((x, top - row))).ToArray())];
        }
    }

    private (int X, int Y) OnMap((int X, int Y) cell) => (cell.X - _corner.X, cell.Y - _corner.Y);

    private void Open((int X, int Y) cell, Sides side) => _cells[cell] = _cells.GetValueOrDefault(cell) | side;
}
