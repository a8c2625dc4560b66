namespace Tovana.Modules.Charts;

/// <summary>
/// A bar of a graph: cells that are filled one by one, and on request a bar over them. Its node is at its foot, so it swells from there.
/// </summary>
public sealed class GraphBar : Component
{
    private const float StampSeconds = 0.3f, LineWidth = 12;

    private readonly Dictionary<int, SpriteRenderer> _stamps = [];
    private GraphLook _look = null!;
    private SpriteRenderer _outline = null!;
    private Node _icon = null!;
    private Node? _grown;
    private int _order, _reserved;

    public GraphKind Kind { get; private set; } = null!;

    /// <summary>How many cells are filled.</summary>
    public int Count => _stamps.Count;

    public bool IsFull => Count == Kind.Room;

    /// <summary>The end of what is filled.</summary>
    public Vector3 Head => Node.ToWorld(new Vector3(_look.Along * Count * _look.Cell, 0));

    /// <summary>What is in its filled cells, from its foot on.</summary>
    public IEnumerable<Node> Filled => _stamps.OrderBy(static stamp => stamp.Key).Select(static stamp => stamp.Value.Node);

    /// <summary>Whether it asks to be touched.</summary>
    public bool IsOutlined { set => _outline.Enabled = value; }

    internal static GraphBar Add(Node graph, GraphKind kind, GraphLook look, int cells, Vector2 foot, int order)
    {
        var node = new Node(kind.Icon.Name, graph) { LocalPosition = new(foot, 0) };
        var length = cells * look.Cell;
        // It can be touched at its icon, too.
        node.Area(look.Size(length + look.Icon, look.Pitch), look.Along * (length - look.Icon) / 2);
        // What shines around a bar is behind its icon.
        var icon = node.Picture(kind.Icon, look.Along * -look.Icon * 0.52f, look.Icon * 0.94f, order + 5).Node;
        for (var i = 0; i < cells; i++)
            node.Picture(Cell(kind.Color.Lighter(0.82f), look.Cell), look.Along * (i + 0.5f) * look.Cell, look.Cell, order);
        return node.Add<GraphBar>(bar =>
        {
            (bar.Kind, bar._look, bar._order, bar._icon) = (kind, look, order, icon);
            var around = look.Size(length, look.Cell) + new Vector2(4 * LineWidth);
            bar._outline = node.Picture(Outline(around), look.Along * length / 2, around.Y, order + 4);
            bar._outline.Enabled = false;
        });
    }

    /// <summary>The middle of a cell in the world.</summary>
    public Vector3 CellAt(int cell) => Node.ToWorld(new Vector3(MiddleOf(cell), 0));

    /// <summary>Keeps the next cell for something that is still on its way.</summary>
    public int Reserve() => _reserved++;

    /// <summary>Fills a cell; once is enough.</summary>
    public void Fill(int cell)
    {
        if (cell >= Kind.Room || _stamps.ContainsKey(cell))
            return;
        var picture = _look.HasPictures ? Kind.ThingAt(cell) : Cell(Kind.Color, _look.Cell);
        var stamp = _stamps[cell] = Node.Picture(picture, MiddleOf(cell), _look.Cell * (_look.HasPictures ? 0.86f : 1), _order + 2);
        stamp.FadeTo(1, StampSeconds).From(0);
        stamp.Node.Pulse(1.2f, StampSeconds);
    }

    /// <summary>One more of its kind has arrived.</summary>
    public void Take(int cell)
    {
        Fill(cell);
        _icon.Pulse(1.2f, StampSeconds);
        SoundLoader.PlaySfxFromKey(Chart_SoundKey.GraphUnitActive);
    }

    /// <summary>Fills the next cell, and answers its middle.</summary>
    public Vector3 Stamp()
    {
        var cell = Math.Min(Reserve(), Kind.Room - 1);
        Fill(cell);
        return CellAt(cell);
    }

    /// <summary>Fills all that there is room for.</summary>
    public void FillAll()
    {
        while (!IsFull)
            Stamp();
    }

    /// <summary>Lets a filled cell shine.</summary>
    public void Light(int cell)
    {
        var around = new Vector2(_look.Cell + LineWidth);
        Node.Picture(Outline(around), MiddleOf(cell), around.Y, _order + 4);
        _stamps[cell].Node.Pulse(1.2f, 0.5f);
    }

    /// <summary>A bar grows over all that is filled. The lines between its cells stay: it shall be read.</summary>
    public async Task Rise(float seconds)
    {
        _grown?.Destroy();
        var grown = _grown = new Node("bar", Node) { LocalScale = new(Vector2.One - _look.Along, 1) };
        var size = _look.Size(Count * _look.Cell, _look.Cell);
        grown.Picture(Bar(size), _look.Along * Count * _look.Cell / 2, size.Y, _order + 3);
        await grown.ScaleTo(1, seconds).Ease(Ease.InOutQuad).Finished(Lifetime.Token);
        foreach (var stamp in _stamps.Values)
            stamp.Enabled = false;
    }

    private Vector2 MiddleOf(int cell) => _look.Along * (cell + 0.5f) * _look.Cell;

    private Picture Bar(Vector2 size) => Picture.Draw($"bar {Kind.Color} {size} {_look.Cell}", size.X, size.Y, p =>
    {
        p.Solid(Craft.Box(0, 0, size.X - 4, size.Y - 2, 14), Kind.Color, 8);
        for (var i = 1; i < Count; i++)
        {
            var middle = _look.Along * ((i * _look.Cell) - (Count * _look.Cell / 2));
            var line = _look.Size(5, _look.Cell - 16);
            p.Fill(Craft.Box(middle.X, middle.Y, line.X, line.Y, 2), Color.White.WithAlpha(0.75f));
        }
    });

    private static Picture Cell(Color color, float size) => Picture.Draw($"cell {color} {size}", size, size, p => p.Fill(Craft.Box(0, 0, size - 8, size - 8, 12), color));

    private static Picture Outline(Vector2 size) => Picture.Draw($"outline {size}", size.X, size.Y, p =>
        p.Stroke(Craft.Box(0, 0, size.X - LineWidth, size.Y - LineWidth, 22), Color.Rgb(0xFFC21E), LineWidth));
}
