namespace Tovana.Stock;

/// <summary>A backdrop in a scene. It can pass by without an end, its far layers slower than the near ones.</summary>
public sealed class Panorama : Component
{
    /// <summary>How far each layer moves while the figures' ground moves by 1.</summary>
    private static readonly float[] s_speeds = [0.25f, 0.6f, 1, 1.3f];

    private readonly List<(Node Node, float Speed)> _layers = [];
    private Backdrop? _backdrop;

    /// <summary>How far one has gone to the right.</summary>
    public float Way
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (_layers.Count == 0)
                TakeApart();
            foreach (var (node, speed) in _layers)
            {
                var gone = value * speed;
                node.LocalPosition = new((Backdrop.Width * MathF.Floor(gone / Backdrop.Width)) - gone, 0, 0);
            }
        }
    }

    /// <summary>A place at rest needs no layers but what is behind the figures and what is before them.</summary>
    internal void Show(Backdrop backdrop)
    {
        _backdrop = backdrop;
        Add(Node, backdrop.Background, SortingLayers.Background, 0);
        if (backdrop.Layers[^1] is { } front)
            Add(Node, front, SortingLayers.Foreground, 0);
    }

    private void TakeApart()
    {
        foreach (var child in Node.Children)
            child.Destroy();
        for (var i = 0; i < s_speeds.Length; i++)
        {
            if (_backdrop?.Layers[i] is not { } picture)
                continue;
            var layer = new Node($"layer{i}", Node);
            _layers.Add((layer, s_speeds[i]));
            var sortingLayer = i == s_speeds.Length - 1 ? SortingLayers.Foreground : SortingLayers.Background;
            Add(layer, picture, sortingLayer, i);
            // The second one comes into view as the first moves to the left.
            Add(layer, picture, sortingLayer, i).LocalPosition = new(Backdrop.Width, 0, 0);
        }
    }

    private static Node Add(Node parent, Picture picture, string sortingLayer, int order) => new Node(picture.Name, parent).Add<SpriteRenderer>(renderer =>
        (renderer.Sprite, renderer.SortingLayer, renderer.SortingOrder) = (new Sprite(picture), sortingLayer, order)).Node;
}
