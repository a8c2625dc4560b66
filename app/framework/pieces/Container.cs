using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A jar or a box: things pile up in it, and its lid opens and closes.</summary>
public sealed class Container : Component
{
    private const int ThingOrder = 10, FrontOrder = 500;
    private const float LidSeconds = 0.45f, DropSeconds = 0.5f, DropHeight = 160;

    private readonly List<Node> _things = [];
    private Node? _lid, _foldedLid;
    private Rect _inside;
    private float _height, _openness;

    /// <summary>What lies in it, in the order in which it came.</summary>
    public IReadOnlyList<Node> Things => _things;

    public bool IsOpen { get; private set; }

    /// <summary>How high things can lie in it, seen from its middle.</summary>
    public float Top => _inside.Top;

    internal static Container Add(Node parent, Vessel vessel, Vector2 at, float height, bool isOpen, int order)
    {
        var container = new Node(vessel.Front.Name, parent) { LocalPosition = new(at, 0) }.Add<Container>();
        container.Node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        var scale = height / vessel.Front.Size.Y;
        (container._height, container._inside) = (height, new(vessel.Inside.X * scale, vessel.Inside.Y * scale, vessel.Inside.Width * scale, vessel.Inside.Height * scale));
        container.Node.Picture(vessel.Back, Vector2.Zero, height);
        container.Node.Picture(vessel.Front, Vector2.Zero, height, FrontOrder);
        if (vessel.Lid is { } lid)
            container._lid = container.AddLid(lid, vessel.Hinge * scale, FrontOrder + 1);
        if (vessel.FoldedLid is { } folded)
            container._foldedLid = container.AddLid(folded, vessel.Hinge * scale, -1);
        container.MoveLid(0);
        if (isOpen)
            container.MoveLid(1);
        return container;
    }

    /// <summary>Where the first, the second, the third thing of this size comes to lie, seen from its middle: the spots of a drop place.</summary>
    public Vector2 Spot(int index, float size)
    {
        var columns = Math.Max(1, (int)((_inside.Width + (size * 0.1f)) / size));
        var (row, column) = (index / columns, index % columns);
        // Every other row lies in the gaps of the one below, as far as there is room.
        var slack = MathF.Max(0, _inside.Width - (columns * size));
        var shift = row % 2 == 0 ? 0 : MathF.Min(size * 0.25f, slack / 2);
        return new(((column - ((columns - 1) / 2f)) * size) + shift, _inside.Bottom + (size * (0.5f + (row * 0.86f))));
    }

    /// <summary>Lets a thing fall in from above, wherever it was.</summary>
    public Task Put(Node thing, float size)
    {
        Lay(thing);
        return thing.JumpTo(Node.ToWorld(new Vector3(Spot(_things.Count - 1, size), 0)), DropHeight, DropSeconds).Finished(Lifetime.Token);
    }

    /// <summary>Keeps a thing that lies in its spot already: one that a child has dropped, say.</summary>
    public void Lay(Node thing)
    {
        thing.SetParent(Node);
        foreach (var renderer in thing.FindAll<Renderer>())
            renderer.SortingOrder = ThingOrder + _things.Count;
        _things.Add(thing);
    }

    public Task Open() => Turn(true);

    public Task Close() => Turn(false);

    private Task Turn(bool isOpen)
    {
        IsOpen = isOpen;
        if (_lid is null)
            return Task.CompletedTask;
        Game.Tweens.Kill(_lid);
        return Tween.Value(() => _openness, MoveLid, isOpen ? 1 : 0, LidSeconds).On(_lid).Ease(isOpen ? Ease.OutBack : Ease.InQuad).Finished(Lifetime.Token);
    }

    /// <summary>A node in its hinge, that carries it.</summary>
    private Node AddLid(Picture lid, float hinge, int order)
    {
        var node = new Node("lid", Node) { LocalPosition = new(0, hinge, 0) };
        node.Picture(lid, new(0, -hinge), _height, order);
        return node;
    }

    private void MoveLid(float share)
    {
        (IsOpen, _openness) = (share > 0, share);
        if (_lid is null)
            return;
        if (_foldedLid is not null)
        {
            // First its outer side is seen, then its inner one.
            _lid.LocalScale = new(1, Math.Clamp(1 - (2 * share), 0.001f, 1), 1);
            _foldedLid.LocalScale = new(1, Math.Clamp((2 * share) - 1, 0.001f, 1.2f), 1);
            return;
        }
        // It comes off, and leans on the right side.
        _lid.LocalPosition = new(_height * 0.52f * share, _height * ((0.5f * MathF.Sin(share * MathF.PI)) - (0.08f * share)), 0);
        _lid.LocalAngles = new(0, 0, -62 * share);
    }
}
