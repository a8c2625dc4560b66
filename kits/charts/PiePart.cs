namespace Tovana.Modules.Charts;

/// <summary>What a pie has of one kind. Its node is in the middle of the pie, so it swells from there.</summary>
public sealed class PiePart : Component
{
    private const float PopSeconds = 0.35f, ThickLine = 9, ThinLine = 4, Disc = 1.3f;

    private readonly List<Node> _slices = [];
    private PieCut _cut = null!;
    private Node? _whole;
    private int _order;

    public GraphKind Kind { get; private set; } = null!;

    /// <summary>How many slices are there.</summary>
    public int Count => _slices.Count;

    public bool IsFull => Count == Kind.Room;

    internal static PiePart Add(Node pie, GraphKind kind, PieCut cut, int order) =>
        new Node(kind.Icon.Name, pie).Add<PiePart>(part => (part.Kind, part._cut, part._order) = (kind, cut, order));

    /// <summary>The next slice comes out of the middle.</summary>
    internal void Serve(float popSeconds = PopSeconds)
    {
        _slices.Add(Show(Count, 1, Kind.ThingAt(Count), ThinLine));
        if (popSeconds > 0)
            _slices[^1].PopUp(popSeconds);
    }

    /// <summary>All that was served is gone.</summary>
    internal void Clear()
    {
        _whole?.Destroy();
        _whole = null;
        _slices.ForEach(static slice => slice.Destroy());
        _slices.Clear();
    }

    /// <summary>From now on its slices are one piece.</summary>
    internal void Join()
    {
        foreach (var slice in _slices)
            slice.IsSwitchedOn = false;
        _whole ??= Show(0, Kind.Room, Kind.Icon, ThickLine);
    }

    private Node Show(int from, int count, Picture thing, float line)
    {
        var (middle, size) = _cut.Room(from, count);
        var piece = Node.Picture(Piece(from, count, line, middle, size * Disc / 2), default, order: _order).Node;
        piece.Picture(thing, middle, size * thing.Size.Y / MathF.Max(thing.Size.X, thing.Size.Y), _order + 1);
        return piece;
    }

    /// <summary>A thing in its own colour is seen on a bright disc.</summary>
    private Picture Piece(int from, int count, float line, Vector2 middle, float disc) => Picture.Draw($"piece of a pie {Kind.Color} {_cut} {from} {count}", _cut.Size + line, _cut.Size + line, p =>
    {
        var shape = _cut.Shape(from, count);
        p.Fill(shape, Kind.Color.Lighter(0.12f));
        p.Within(shape, p => p.Fill(Shape.Circle(middle, disc), Color.White.WithAlpha(0.75f)));
        p.Stroke(shape, Color.White, line);
    });
}
