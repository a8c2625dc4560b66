namespace Tovana.Contents.Math.SortingAndGraphs;

/// <summary>How many there are of a kind: its picture, as many tally marks, and the number. They go up and down together.</summary>
public sealed class CountRow : Component
{
    private const float Apart = 0.2f, MarkSize = 0.62f, NumberSize = 0.85f;

    private Numeral _number = null!;
    private SpriteRenderer? _marks;
    private float _left, _height;

    public int Count { get; private set; }

    /// <summary>Shows the kind: what is counted flies there.</summary>
    public Node Icon { get; private set; } = null!;

    /// <summary>The last mark, or the number where there are no marks.</summary>
    public Vector3 Last => _marks is { } marks && Count > 0
        ? Node.ToWorld(new Vector3(_left + (Things.TallyMark(Count - 1) * MarkSize * _height / TallyHeight), 0, 0))
        : _number.Node.Position;

    private static float TallyHeight => Things.Tally(1).Size.Y;

    /// <summary>Adds an empty row, held by its middle.</summary>
    /// <param name="most">How many marks it has room for; none: it only shows the number.</param>
    public static CountRow Add(Node parent, Picture icon, Vector2 at, float height, int most, int order)
    {
        var marks = MarksWidth(most, height);
        var width = WidthOf(height, most);
        var row = new Node($"row of {icon.Name}", parent) { LocalPosition = new(at, 0) }.Add<CountRow>();
        row.Icon = row.Node.Picture(icon, new((height - width) / 2, 0), height, order).Node;
        (row._left, row._height) = ((-width / 2) + (height * (1 + Apart)), height);
        if (most > 0)
            row._marks = row.Node.Picture(Things.Tally(0), default, height * MarkSize, order);
        row._number = row.Node.Numeral(0, new(row._left + marks + (height * 0.4f), 0), height * NumberSize, Colors.Ink, order);
        return row;
    }

    /// <summary>How wide a row is.</summary>
    public static float WidthOf(float height, int most) => (height * (1.8f + Apart)) + MarksWidth(most, height);

    /// <summary>Shows a number at once.</summary>
    public void Show(int count)
    {
        _number.Show(count);
        ShowMarks(count);
    }

    /// <summary>One more, or one less.</summary>
    public void Change(int by)
    {
        ShowMarks(Count + by);
        _number.Roll(Count).Forget();
    }

    private static float MarksWidth(int marks, float height) => marks > 0 ? Things.Tally(marks).Size.X * MarkSize * height / TallyHeight : 0;

    private void ShowMarks(int count)
    {
        Count = count;
        if (_marks is null)
            return;
        var picture = Things.Tally(count);
        _marks.Sprite = new Sprite(picture) { PixelsPerUnit = picture.Size.Y / (_height * MarkSize) };
        _marks.Node.LocalPosition = new(_left + (MarksWidth(System.Math.Max(1, count), _height) / 2), 0, 0);
    }
}
