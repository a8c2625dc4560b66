namespace Tovana.Modules.Maps;

/// <summary>Which numbers stand on a map: the first one, and how they grow to the right and down.</summary>
public sealed record MapNumbers(int First, int Rows, int Columns = 10, int Right = 1, int Down = 10)
{
    public int Count => Rows * Columns;

    public IEnumerable<int> All => Enumerable.Range(0, Count).Select(At);

    /// <summary>The number at a place; places are counted row by row, from 0.</summary>
    public int At(int place) => First + (place % Columns * Right) + (place / Columns * Down);

    public int PlaceOf(int number) => ((number - First) / Down * Columns) + ((number - First) % Down / Right);

    public int RowOf(int number) => PlaceOf(number) / Columns;

    /// <summary>The number so many steps further, unless that is beyond the edge.</summary>
    public int? Beside(int number, int right, int down)
    {
        var place = PlaceOf(number);
        var (column, row) = ((place % Columns) + right, (place / Columns) + down);
        return column >= 0 && column < Columns && row >= 0 && row < Rows ? At((row * Columns) + column) : null;
    }
}
