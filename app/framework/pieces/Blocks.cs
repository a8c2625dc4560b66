using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>
/// A number as loose blocks: each ten is a rod that lies, and the rest are ones. Blocks can come, go, fall apart and become a rod again.
/// </summary>
public sealed class Blocks : Component
{
    private const int Ten = 10, Five = 5;
    private const float GlideSeconds = 0.5f, HopHeight = 90, HopApart = 0.05f, Gap = 0.5f, FiveGap = 0.24f;

    /// <summary>From one long row to the next, in blocks.</summary>
    public const float LongRowStep = 1.16f;

    private readonly List<Node> _rods = [], _ones = [];
    private Color? _color;
    private BlockRows _rows;
    private int _order;

    /// <summary>The side of a block.</summary>
    public float Size { get; private set; }

    /// <summary>The tens, in the order in which they lie there.</summary>
    public IReadOnlyList<Node> Rods => _rods;

    public IReadOnlyList<Node> Ones => _ones;

    public int Number => (_rods.Count * Ten) + _ones.Count;

    internal static Blocks Add(Node parent, int number, Vector2 at, float size, Color? color, int places, BlockRows rows, int order)
    {
        var blocks = new Node($"{number} blocks", parent) { LocalPosition = new(at, 0) }.Add<Blocks>();
        (blocks.Size, blocks._color, blocks._rows, blocks._order) = (size, color, rows, order);
        for (var i = 0; i < places; i++)
            blocks.Node.Picture(Things.Slot(100, 100, 24), blocks.Place(i), size * 0.94f, order);
        for (var i = 0; i < number / Ten; i++)
            blocks._rods.Add(blocks.Make(Things.Rod(color), blocks.RodPlace(i)));
        for (var i = 0; i < number % Ten; i++)
            blocks._ones.Add(blocks.Make(Things.Block(1, color), blocks.Place(i)));
        return blocks;
    }

    /// <summary>Where the first, the second, the third one lies, seen from here.</summary>
    public Vector2 Place(int one) => _rows == BlockRows.OfFive
        ? new(((one % Five) - 2) * Size, -(one / Five * Size) - (one / Ten * Size * Gap))
        : new(((one % Ten) - 4.5f + (one % Ten < Five ? -FiveGap / 2 : FiveGap / 2)) * Size, LongRowY(_rods.Count + (one / Ten)));

    /// <summary>Lets the last rod fall apart into ten ones, which keep its colour and come before the others.</summary>
    public async Task Break()
    {
        var rod = _rods[^1];
        var middle = rod.LocalPosition.AsVector2();
        Remove(rod);
        rod.Destroy();
        for (var i = 0; i < Ten; i++)
            _ones.Insert(i, Make(Things.Block(1, _color ?? Colors.Green), middle + new Vector2((i - 4.5f) * Size, 0)));
        var others = Glide(_ones[Ten..], 0);
        await Task.WhenAll(Glide(_ones[..Ten], HopHeight), others);
    }

    /// <summary>Whatever was loose can't be carried any more.</summary>
    public void Fasten()
    {
        foreach (var piece in Node.FindAll<LoosePiece>())
            piece.Enabled = false;
    }

    /// <summary>A block belongs here no longer. The others stay where they are until <see cref="Tidy"/>.</summary>
    public void Remove(Node block)
    {
        _rods.Remove(block);
        _ones.Remove(block);
    }

    /// <summary>Lets the last ones go, side by side on a node of their own, which can be carried.</summary>
    public Node Split(int count)
    {
        var ones = _ones[^count..];
        _ones.RemoveRange(_ones.Count - count, count);
        var places = Arrange.Rows(count, (count + Five - 1) / Five, new(Size));
        var middle = ones.Aggregate(Vector2.Zero, static (sum, one) => sum + one.LocalPosition.AsVector2()) / count;
        var part = new Node($"{count} of {Number + count}", Node.Parent) { LocalPosition = Node.LocalPosition + new Vector3(middle, 0) };
        foreach (var (one, place) in ones.Zip(places))
        {
            one.SetParent(part);
            one.MoveLocalTo(place, GlideSeconds).Ease(Ease.InOutQuad);
        }
        return part;
    }

    /// <summary>Ones from elsewhere, or rods, glide to the next free places.</summary>
    public Task Take(IEnumerable<Node> blocks, bool areRods = false)
    {
        var all = blocks.ToArray();
        foreach (var block in all)
            block.SetParent(Node);
        (areRods ? _rods : _ones).AddRange(all);
        return Tidy();
    }

    /// <summary>Makes a rod of the first ten ones. The others stay where they are until <see cref="Tidy"/>.</summary>
    public Node Join()
    {
        foreach (var one in _ones[..Ten])
            one.Destroy();
        _ones.RemoveRange(0, Ten);
        _rods.Add(Make(Things.Rod(_color), RodPlace(_rods.Count)));
        return _rods[^1];
    }

    /// <summary>All blocks close up.</summary>
    public Task Tidy() => Glide([.. _rods, .. _ones], 0);

    /// <summary>A picture of blocks has a margin of its own.</summary>
    private static float Scale => (Things.BlockSize + 8) / Things.BlockSize;

    private Vector2 RodPlace(int rod) => new(0, _rows == BlockRows.OfFive ? Size * (1.5f + (rod * 1.15f)) : LongRowY(rod));

    private float LongRowY(int row) => (_rows == BlockRows.Tower ? row : -row) * LongRowStep * Size;

    private Task Glide(IReadOnlyList<Node> blocks, float hop)
    {
        var ways = blocks.Select((block, i) =>
        {
            var place = _rods.IndexOf(block) is var rod and >= 0 ? RodPlace(rod) : Place(_ones.IndexOf(block));
            return block.JumpTo(Node.ToWorld(new Vector3(place, 0)), hop, GlideSeconds).After(hop > 0 ? i * HopApart : 0).Finished(Lifetime.Token);
        });
        return Task.WhenAll(ways);
    }

    private Node Make(Picture picture, Vector2 at)
    {
        var block = Node.Picture(picture, at, Size * Scale, _order + 1).Node;
        block.Name = picture.Size.X > picture.Size.Y ? "rod" : "block";
        return block;
    }
}
