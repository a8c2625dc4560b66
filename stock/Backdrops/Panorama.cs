namespace Tovana.Stock;

/// <summary>A backdrop in a scene. It can pass by without an end, its far layers slower than the near ones.</summary>
public sealed class Panorama : Component
{
    /// <summary>How far each layer moves while the figures' ground moves by 1.</summary>
    private static readonly float[] s_speeds = [0.25f, 0.6f, 1, 1.3f];

    /// <summary>How many pictures to each side of the middle one fill the widest view.</summary>
    private const int MostBeside = 2;

    /// <summary>How far above and below the place a camera may look.</summary>
    private const float Beyond = 20_000;

    /// <summary>Where about the land ends and the sky begins.</summary>
    private const float Horizon = -60;

    /// <summary>Pictures side by side cover each other a little, or a line would show between them.</summary>
    private const float Overlap = 3;

    private readonly List<(Node Node, float Speed)> _layers = [];
    private Camera? _camera;
    private bool _follows;

    /// <summary>The place that it shows.</summary>
    public Backdrop Backdrop { get; private set; } = null!;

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
                TakeApart(0, 1);
            foreach (var (node, speed) in _layers)
            {
                var gone = value * speed;
                node.LocalPosition = new((Stock.Backdrop.Width * MathF.Floor(gone / Stock.Backdrop.Width)) - gone, 0, 0);
            }
        }
    }

    /// <summary>
    /// Lets the place never end, wherever a camera travels and however much of the world it shows: to the sides the scenery goes on, above
    /// goes the sky, below the ground.
    /// </summary>
    /// <param name="camera">None: the scene's main camera.</param>
    public Panorama Follow(Camera? camera = null)
    {
        (_camera, _follows) = (camera, true);
        TakeApart(-MostBeside, MostBeside);
        using var small = Backdrop.Background.ToTexture(0.02f);
        AddPlain("above", small.GetPixel(small.Width / 2, small.Height - 1), order: -1, Horizon);
        // Before the sky, which grows when the camera shows more of the world, and behind the land.
        AddPlain("below", small.GetPixel(small.Width / 2, 0), order: 0, Overlap - (Stock.Backdrop.Height / 2) - Beyond);
        OnLateUpdate();
        return this;
    }

    protected override void OnLateUpdate()
    {
        var camera = _follows ? _camera ?? Game.Screen.MainCamera : null;
        if (!camera.Alive())
            return;
        var way = camera.Node.Position.X - Node.Position.X;
        foreach (var (node, speed) in _layers)
        {
            // There is only one sun: the sky grows instead of beginning anew.
            var size = speed == s_speeds[0] ? MathF.Max(1, camera.HeightAt() / Stock.Backdrop.Height) : 1;
            node.LocalScale = new(size, size, 1);
            node.LocalPosition = new(way - MathF.IEEERemainder(way * speed, Stock.Backdrop.Width * size), Horizon * (1 - size), 0);
        }
    }

    /// <summary>A place at rest needs no layers but what is behind the figures and what is before them.</summary>
    internal void Show(Backdrop backdrop)
    {
        Backdrop = backdrop;
        Add(Node, backdrop.Background, SortingLayers.Background, 0);
        if (backdrop.Layers[^1] is { } front)
            Add(Node, front, SortingLayers.Foreground, 0);
    }

    private void TakeApart(int first, int last)
    {
        foreach (var child in Node.Children.ToArray())
            child.Destroy();
        _layers.Clear();
        for (var i = 0; i < s_speeds.Length; i++)
        {
            if (Backdrop.Layers[i] is not { } picture)
                continue;
            var layer = new Node($"layer{i}", Node);
            _layers.Add((layer, s_speeds[i]));
            var sortingLayer = i == s_speeds.Length - 1 ? SortingLayers.Foreground : SortingLayers.Background;
            // The next one comes into view as the first moves to the left.
            for (var place = first; place <= last; place++)
            {
                var part = Add(layer, picture, sortingLayer, i);
                (part.LocalPosition, part.LocalScale) = (new(place * Stock.Backdrop.Width, 0, 0), new(1 + (Overlap / Stock.Backdrop.Width), 1, 1));
            }
        }
    }

    private void AddPlain(string name, Color color, int order, float bottom)
    {
        var plain = Picture.Draw($"{name} {color}", 16, 16, p => p.Fill(Shape.Box(new(-8, -8, 16, 16)), color));
        var node = Add(Node, plain, SortingLayers.Background, order);
        (node.LocalPosition, node.LocalScale) = (new(0, bottom + (Beyond / 2), 0), new(Beyond * 100 / 16, Beyond / 16, 1));
    }

    private static Node Add(Node parent, Picture picture, string sortingLayer, int order) => new Node(picture.Name, parent).Add<SpriteRenderer>(renderer =>
        (renderer.Sprite, renderer.SortingLayer, renderer.SortingOrder) = (new Sprite(picture), sortingLayer, order)).Node;
}
