namespace Tovana.Modules.Common.Plavo.Lecture.Coding.Columns;

/// <summary>Columns that fill from below, piece by piece. They stand around the middle of their node.</summary>
public sealed class PieceColumns : Component
{
    private IReadOnlyList<List<Node>> _pieces = [];

    /// <summary>How many pieces lie in each column from the beginning.</summary>
    public IReadOnlyList<int> heights = [];

    /// <summary>How many fit into a column.</summary>
    public int rows;

    /// <summary>How large a piece is.</summary>
    public Vector2 cell;

    /// <summary>All that lie there, from the left and from below.</summary>
    public IEnumerable<Node> Pieces => _pieces.SelectMany(static column => column);

    /// <summary>How many pieces are still missing.</summary>
    public int Gaps => (heights.Count * rows) - _pieces.Sum(static column => column.Count);

    public bool HasRoom(int column) => _pieces[column].Count < rows;

    /// <summary>Whether pieces have come to a column since the beginning.</summary>
    public bool HasGrown(int column) => _pieces[column].Count > heights[column];

    /// <summary>Where the next piece comes to lie; in a full column, where the highest one lies.</summary>
    public Vector3 NextPlace(int column) => PlaceOf(column, Math.Min(_pieces[column].Count, rows - 1));

    /// <summary>A piece has come to lie in a column.</summary>
    public void Add(int column, Node piece) => _pieces[column].Add(piece);

    /// <summary>Lays those pieces that are there from the beginning.</summary>
    public void Fill(Func<Node> make)
    {
        _pieces = [.. heights.Select(static _ => new List<Node>())];
        for (var column = 0; column < heights.Count; column++)
            for (var row = 0; row < heights[column]; row++)
            {
                var piece = make();
                piece.Position = PlaceOf(column, row);
                Add(column, piece);
            }
    }

    /// <summary>Takes out again what came later.</summary>
    public IReadOnlyList<Node> Empty()
    {
        Node[] late = [.. _pieces.SelectMany((column, i) => column.Skip(heights[i]))];
        foreach (var (i, column) in _pieces.Index())
            column.RemoveRange(heights[i], column.Count - heights[i]);
        return late;
    }

    private Vector3 PlaceOf(int column, int row) =>
        Node.Position + new Vector3((column - ((heights.Count - 1) / 2f)) * cell.X, (row - ((rows - 1) / 2f)) * cell.Y, 0);
}
