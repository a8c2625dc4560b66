namespace Tovana.Contents.Math.MS605;

/// <summary>The lid of a box with two holes. What has fallen in is covered.</summary>
public sealed class HoleBox : Component
{
    private const float Width = 900, Height = 290, Apart = 230, ShutSeconds = 0.35f, FadeSeconds = 0.3f;

    /// <summary>How large solids are on it.</summary>
    public const float Scale = 1.15f;

    private static readonly Color s_wood = Color.Rgb(0xD99A5B);

    private static readonly Picture s_box = Picture.Draw("box with holes", Width + 20, Height + 50, static p =>
    {
        p.Fill(Craft.Box(0, -20, Width, Height, 34), s_wood.Darker(0.28f));
        p.Solid(Craft.Box(0, 12, Width, Height, 34), s_wood, 10);
        p.Stroke(Craft.Box(0, 14, Width - 36, Height - 36, 24), s_wood.Lighter(0.25f), 6);
    });

    private static readonly Picture s_cover = Picture.Draw("cover of a hole", 280, 256, static p =>
    {
        p.Solid(Craft.Box(0, 0, 270, 246, 40), s_wood.Lighter(0.3f), 9);
        p.Draw(Pictures.Get("star"), Rect.Around(new(0, 4), new(110)));
    });

    private Node[] _edges = [];
    private int _order;

    /// <summary>The left one and the right one.</summary>
    public IReadOnlyList<Node> Holes { get; private set; } = [];

    public static HoleBox Add(Node parent, Vector2 at, int order)
    {
        var box = parent.Picture(s_box, at, order: order).Node.Add<HoleBox>();
        box._order = order;
        return box;
    }

    /// <summary>Other holes appear.</summary>
    public void Open(Hole left, Hole right)
    {
        foreach (var hole in Node.Children.ToArray())
            hole.Destroy();
        Holes = [Cut(left, -Apart), Cut(right, Apart)];
        _edges = [.. new[] { left, right }.Zip(Holes, (hole, node) => node.Picture(hole.DrawEdge(Scale), default, order: _order + 1).Node)];
    }

    /// <summary>Whether the holes shine: only then they can be touched.</summary>
    public void Shine(bool isOpen)
    {
        foreach (var edge in _edges)
            edge.ExFadeTo(isOpen ? 1 : 0, FadeSeconds);
    }

    /// <summary>A hole is done.</summary>
    public async Task Shut(Node hole, CancellationToken token)
    {
        var cover = Node.Picture(s_cover, new(hole.LocalPosition.X, 14), order: _order + 30).Node;
        cover.LocalScale = new(0, 1, 1);
        await cover.ScaleTo(1, ShutSeconds).Finished(token);
    }

    private Node Cut(Hole hole, float x)
    {
        var picture = hole.Draw(Scale);
        var node = Node.Picture(picture, new(x, 14), order: _order + 2).Node;
        node.Area(new(280, 250));
        return node;
    }
}
