namespace Tovana.Contents.Math.FairShares;

/// <summary>What a friend has got so far, laid out before it so that it can be counted.</summary>
public sealed class Plate : Component
{
    private const float FlySeconds = 0.45f, Margin = 22, Closeness = 1.06f, LeastWidth = 160, Shine = 0.5f;

    private readonly List<Node> _things = [];
    private Vector2[] _spots = [];
    private float _size;
    private int _order;
    private ParticleSystem _shine = null!;

    /// <summary>Whose plate it is: a friend, or a house, a boat and the like.</summary>
    public Node Host { get; private set; } = null!;

    /// <summary>Where things are dropped one by one.</summary>
    public DropPlace? Place => Node.Get<DropPlace>();

    public IReadOnlyList<Node> Things => _things;

    /// <param name="room">How many things it has to hold.</param>
    /// <param name="width">How much place there is from side to side.</param>
    /// <param name="thing">The height of a thing when it still waits; on the plate it may have to be smaller.</param>
    /// <param name="draw">Draws the plate in a size.</param>
    public static Plate Add(Node parent, Node host, int room, Vector2 at, float width, float height, float thing, Func<Vector2, Picture> draw, int order)
    {
        var plate = new Node($"plate of {host.Name}", parent) { LocalPosition = new(at, 0) }.Add<Plate>();
        float Cell(int rows) => MathF.Min(MathF.Min((width - (2 * Margin)) / ((room + rows - 1) / rows), (height - Margin) / rows), thing * Closeness);
        var rows = Cell(1) >= Cell(2) * 0.8f ? 1 : 2;
        var (columns, cell) = ((room + rows - 1) / rows, Cell(rows));
        (plate.Host, plate._order, plate._size) = (host, order + 1, cell / thing / Closeness);
        // Full rows from the left, so that each new thing has its place.
        plate._spots = [.. Enumerable.Range(0, room).Select(i => new Vector2((i % columns) - ((columns - 1) / 2f), ((rows - 1) / 2f) - (i / columns)) * cell)];
        var ground = draw(new(MathF.Max((columns * cell) + (2 * Margin), MathF.Min(width, LeastWidth)), (rows * cell) + Margin));
        plate.Node.Picture(ground, default, order: order);
        plate.Node.Area(new(MathF.Max(width - 20, 130), height + 260), new(0, 120));
        plate._shine = plate.Node.Effect(Particles.Burst);
        plate._shine.Node.LocalScale = new(Shine);
        return plate;
    }

    /// <summary>Where the next thing comes to lie.</summary>
    public Vector2 Next(int count) => _spots[System.Math.Min(count, _spots.Length - 1)];

    /// <summary>A thing flies onto the plate.</summary>
    public void Take(Node thing)
    {
        thing.Get<SpriteRenderer>()!.SortingOrder = _order + _things.Count;
        thing.JumpTo(Node.ToWorld(new Vector3(Next(_things.Count), 0)), 90, FlySeconds).OnComplete(() => _shine.PlayOnce(thing.Position));
        Keep(thing);
    }

    /// <summary>A thing that lies here already.</summary>
    public void Keep(Node thing)
    {
        thing.SetParent(Node);
        thing.ScaleTo(_size, FlySeconds);
        thing.TurnLocalTo(0, FlySeconds);
        _things.Add(thing);
    }
}
