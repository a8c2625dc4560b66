namespace Tovana.Contents.Exp.E0862;

/// <summary>
/// Wires that lead round from a battery to a lamp and back, written as they look: B is the battery, L the lamp, and a thick sign is a gap in which this
/// piece is missing. The power leaves the battery on its left.
/// </summary>
internal sealed class WirePlan
{
    private static readonly string[] s_signs = ["─━BL", "│┃", "┌┏", "┐┓", "└┗", "┘┛"];

    private static readonly Sides[] s_sides =
        [Sides.Left | Sides.Right, Sides.Up | Sides.Down, Sides.Right | Sides.Down, Sides.Left | Sides.Down, Sides.Up | Sides.Right, Sides.Up | Sides.Left];

    private readonly string[] _rows;

    public WirePlan(params string[] rows)
    {
        _rows = rows;
        var at = Battery = Find('B');
        var way = Sides.Left;
        var cells = new List<WireCell>();
        for (at += way.Step(); at != Battery; at += way.Step())
        {
            var (sign, from) = (SignAt(at), way.Opposite());
            var sides = SidesOf(sign);
            way = sides & ~from;
            cells.Add(new(at, sides, from, IsGap: s_signs.Any(signs => signs[1] == sign)));
        }
        Cells = cells;
        Lamp = Find('L');
    }

    public int Columns => _rows[0].Length;
    public int Rows => _rows.Length;
    public Vector2 Battery { get; }
    public Vector2 Lamp { get; }

    /// <summary>In the order in which power passes them, with that of the lamp.</summary>
    public IReadOnlyList<WireCell> Cells { get; }

    /// <summary>Cells are counted from the middle of the plan, upwards and to the right.</summary>
    private Vector2 Find(char sign)
    {
        var row = Array.FindIndex(_rows, row => row.Contains(sign));
        return new(_rows[row].IndexOf(sign) - ((Columns - 1) / 2f), ((Rows - 1) / 2f) - row);
    }

    private char SignAt(Vector2 cell) => _rows[(int)(((Rows - 1) / 2f) - cell.Y)][(int)(cell.X + ((Columns - 1) / 2f))];

    private static Sides SidesOf(char sign) => s_sides[Array.FindIndex(s_signs, signs => signs.Contains(sign))];
}
