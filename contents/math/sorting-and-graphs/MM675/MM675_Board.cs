namespace Tovana.Contents.Math.MM675;

/// <summary>A board with a row for each kind of animal, and the number of them all. What leaves a row goes into the graph.</summary>
public sealed class MM675_Board : Component
{
    private const float RowHeight = 136, RowsApart = 164, HeadHeight = 100, Margin = 34;

    private Numeral _total = null!;

    public IReadOnlyList<CountRow> Rows { get; private set; } = [];

    /// <summary>The first row that isn't empty.</summary>
    public CountRow? FirstItem => Rows.FirstOrDefault(static row => row.Count > 0);

    /// <param name="marks">How many tally marks a row has room for.</param>
    public static MM675_Board Add(Node parent, Vector2 at, IReadOnlyList<Herd> herds, int marks)
    {
        var width = CountRow.WidthOf(RowHeight, marks) + (2 * Margin);
        var height = (herds.Count * RowsApart) + HeadHeight + Margin;
        var board = parent.Picture(Look(width, height, herds.Count), at, height, order: 10).OnPosts().Node;
        return board.Add<MM675_Board>(own =>
        {
            var top = (height / 2) - HeadHeight - (RowsApart / 2);
            own.Rows = [.. herds.Select((herd, i) => CountRow.Add(board, herd.Icon, new(0, top - (i * RowsApart)), RowHeight, marks, order: 12))];
            foreach (var row in own.Rows)
                row.Node.Area(new(width, RowsApart - 6));
            var head = (height - HeadHeight) / 2;
            board.Picture(Pictures.Get("paw prints"), new(-60, head), 62, order: 12);
            own._total = board.Numeral(0, new(40, head), 74, Colors.Ink, order: 12);
        });
    }

    /// <summary>All animals are on the board already.</summary>
    public void SetFull(IReadOnlyList<Herd> herds)
    {
        foreach (var (row, herd) in Rows.Zip(herds))
            row.Show(herd.Count);
        _total.Show(herds.Sum(static herd => herd.Count));
    }

    /// <summary>One animal more in a row, or one less.</summary>
    public void Change(CountRow row, int by)
    {
        row.Change(by);
        _total.Roll(Rows.Sum(static row => row.Count)).Forget();
    }

    private static Picture Look(float width, float height, int rows) => Picture.Draw($"count board {width} {height}", width, height, p =>
    {
        p.Solid(Craft.Box(0, 0, width, height, 34), Color.Rgb(0x3F8F6B), 10);
        p.Fill(Craft.Box(0, (height - HeadHeight) / 2, 230, HeadHeight - 20, 38), Color.Rgb(0xFFE9A8));
        for (var i = 0; i < rows; i++)
            p.Fill(Craft.Box(0, (height / 2) - HeadHeight - ((i + 0.5f) * RowsApart), width - 28, RowsApart - 12, 22), Color.Rgb(0xFFFDF6));
    });
}
