namespace Tovana.Contents.Exp.E1763;

/// <summary>A card with a line for each thing that is known about a whale shark.</summary>
public sealed class E1763_SharkCard : Component
{
    private const float Width = 520, Step = 70, IconX = -204, TextX = 42, TextSize = 34, WriteSeconds = 0.5f;
    private const int Lines = 5;

    private readonly List<Node> _written = [];
    private Node _unknown = null!;
    private int _order;

    public static E1763_SharkCard Add(Node parent, Vector2 at, int order)
    {
        var card = parent.Picture(Things.Card("", Colors.Blue, Width, (Lines * Step) + 50), at, order: order).Node;
        return card.Add<E1763_SharkCard>(own =>
        {
            own._order = order + 1;
            own._unknown = card.Words("?", default, 220, Colors.Blue.WithAlpha(0.3f), order + 1).Node;
        });
    }

    /// <summary>Nothing is known yet.</summary>
    public void Clear()
    {
        foreach (var line in _written)
            line.Destroy();
        _written.Clear();
        _unknown.IsSwitchedOn = true;
    }

    /// <summary>Writes one of the lines.</summary>
    public void Write(SerchData data, int line)
    {
        _unknown.IsSwitchedOn = false;
        var (icon, text) = data.Lines[line];
        var row = new Node("line", Node) { LocalPosition = new(0, (((Lines - 1) / 2f) - line) * Step, 0) };
        row.Picture(icon, new(IconX, 0), 54, _order).Node.PopUp();
        var words = row.Words("", new(TextX, 0), TextSize, Colors.Ink, _order);
        (words.Area, words.Style) = (new(400, Step), words.Style with { Align = new(0, 0.5f), Shrinks = true });
        words.TypeTo(text, WriteSeconds);
        _written.Add(row);
    }

    public void WriteAll(SerchData data)
    {
        Clear();
        for (var line = 0; line < Lines; line++)
            Write(data, line);
    }
}
