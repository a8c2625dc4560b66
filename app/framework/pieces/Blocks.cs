using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A number as loose blocks: each ten is a rod that lies, and the rest are ones in rows of five. A rod can fall apart.</summary>
public sealed class Blocks : Component
{
    private const int Ten = 10, Five = 5;
    private const float FallSeconds = 0.5f, FallHeight = 90, Gap = 0.5f;

    private readonly List<Node> _rods = [], _ones = [];
    private Color? _color;
    private int _order;

    /// <summary>The side of a block.</summary>
    public float Size { get; private set; }

    /// <summary>The tens, from below.</summary>
    public IReadOnlyList<Node> Rods => _rods;

    public IReadOnlyList<Node> Ones => _ones;

    public int Number => (_rods.Count * Ten) + _ones.Count;

    internal static Blocks Add(Node parent, int number, Vector2 at, float size, Color? color, bool showsPlaces, int order)
    {
        var blocks = new Node($"{number} blocks", parent) { LocalPosition = new(at, 0) }.Add<Blocks>();
        (blocks.Size, blocks._color, blocks._order) = (size, color, order);
        for (var i = 0; showsPlaces && i < Ten; i++)
            blocks.Node.Picture(Things.Slot(100, 100, 24), blocks.Place(i), size * 0.94f, order);
        for (var i = 0; i < number / Ten; i++)
            blocks._rods.Add(blocks.Node.Picture(Things.Rod(color), blocks.RodPlace(i), size * RodScale, order + 1).Node);
        for (var i = 0; i < number % Ten; i++)
            blocks.AddOne(blocks.Place(i));
        return blocks;
    }

    /// <summary>Where the first, the second, the third one lies, seen from here: two rows of five are a ten, and more go below.</summary>
    public Vector2 Place(int one) => new(((one % Five) - 2) * Size, -(one / Five * Size) - (one / Ten * Size * Gap));

    /// <summary>Lets the uppermost rod fall apart into ten ones. True when it was cut short.</summary>
    public async Task<bool> Break()
    {
        var rod = _rods[^1];
        _rods.Remove(rod);
        var from = rod.LocalPosition.AsVector2();
        rod.Destroy();
        Tween? last = null;
        for (var i = 0; i < Ten; i++)
        {
            var (place, one) = (Place(_ones.Count), AddOne(from + new Vector2((i - 4.5f) * Size, 0)));
            last = one.JumpTo(Node.ToWorld(new Vector3(place, 0)), FallHeight, FallSeconds).After(i * 0.05f);
        }
        return await last!.Finished(Lifetime.Token);
    }

    /// <summary>A picture of blocks has a margin of its own.</summary>
    private static float RodScale => (Things.BlockSize + 8) / Things.BlockSize;

    private Vector2 RodPlace(int rod) => new(0, Size * (1.5f + (rod * 1.15f)));

    private Node AddOne(Vector2 at)
    {
        var one = Node.Picture(Things.Block(1, _color), at, Size * RodScale, _order + 2).Node;
        _ones.Add(one);
        return one;
    }
}
