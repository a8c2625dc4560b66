namespace Tovana.Stock;

/// <summary>A backdrop in a scene. It can pass by without an end, its far layers slower than the near ones.</summary>
public sealed class Panorama : Component
{
    /// <summary>How far each layer moves while the figures' ground moves by 1. Sun and moon come along with whoever walks.</summary>
    private static readonly float[] s_speeds = [0.05f, 0.6f, 1, 1.3f];

    /// <summary>How many pictures to each side of the middle one fill the widest view.</summary>
    private const int MostBeside = 2;

    /// <summary>How far above and below the place a camera may look.</summary>
    private const float Beyond = 20_000;

    /// <summary>What lies beside the widest usual screen.</summary>
    private const float Unseen = 240;

    /// <summary>Where about the land ends and the sky begins.</summary>
    private const float Horizon = -60;

    /// <summary>Pictures side by side cover each other a little, or a line would show between them.</summary>
    private const float Overlap = 3;

    private readonly List<(Node Node, float Speed)> _layers = [];
    private Camera? _camera;
    private bool _follows, _isLater, _keepsSky;
    private float _share = 1, _rise;
    private Panorama? _later;
    private Node? _leadIn;

    /// <summary>What one sees through would show a line just where it covers the next one.</summary>
    private Vector3 PartSize => new(_share < 1 ? 1 : 1 + (Overlap / Stock.Backdrop.Width), 1, 1);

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
            _later?.Way = value;
            Go();
        }
    }

    /// <summary>How much one sees of the time to which it fades: from 0, nothing, to 1, nothing else.</summary>
    public float Dusk
    {
        get => _later?._share ?? 0;
        set
        {
            if (_later is null)
                throw new InvalidOperationException($"The {Backdrop} doesn't know into what it fades: call {nameof(FadesInto)} first.");
            _later._share = Math.Clamp(value, 0, 1);
            _later.Node.IsSwitchedOn = _later._share > 0;
            foreach (var part in _later.Node.FindAll<SpriteRenderer>())
                part.Color = Color.White.WithAlpha(_later._share);
            foreach (var part in _later._layers.SelectMany(static layer => layer.Node.Children))
                part.LocalScale = _later.PartSize;
        }
    }

    /// <summary>Shows the same place in another light, at once. It passes by and follows as before.</summary>
    public void ShowAs(Backdrop light)
    {
        light = light.AsSeenFrom(Node);
        if (light == Backdrop)
            return;
        if (_layers.Count == 0)
        {
            Clear();
            Show(light);
            return;
        }
        Backdrop = light;
        if (_follows)
        {
            Follow(_camera, _rise, _keepsSky);
            return;
        }
        TakeApart(0, 1);
        Go();
    }

    /// <summary>Makes it ready to become evening or night, as <see cref="Dusk"/> says. It passes by and follows as before.</summary>
    public Panorama FadesInto(Daytime time)
    {
        _later?.Node.Destroy();
        _later = new Node($"{Backdrop.Name} {time}", Node).Add<Panorama>(static own => own._isLater = true);
        _later.Show(Backdrop.At(time));
        _later.Way = Way;
        if (_follows)
            _later.Follow(_camera, keepsSky: _keepsSky);
        Dusk = 0;
        return this;
    }

    /// <summary>
    /// Lets the place never end, wherever a camera travels and however much of the world it shows: to the sides the scenery goes on, above
    /// goes the sky, below the ground.
    /// </summary>
    /// <param name="camera">None: the scene's main camera.</param>
    /// <param name="rise">How much of the camera's way up and down the place comes along: for high places, from which one sees the same land for long.</param>
    /// <param name="keepsSky">Whether the sun stays where it is on the screen, however long the way is: nothing that is shown there comes before it.</param>
    public Panorama Follow(Camera? camera = null, float rise = 0, bool keepsSky = false)
    {
        (_camera, _follows, _rise, _keepsSky) = (camera, true, rise, keepsSky);
        TakeApart(-MostBeside, MostBeside);
        using var small = Backdrop.Background.ToTexture(0.02f);
        AddPlain("above", small.GetPixel(small.Width / 2, small.Height - 1), order: -1, Horizon);
        // Before the sky, which grows when the camera shows more of the world, and behind the land.
        AddPlain("below", small.GetPixel(small.Width / 2, 0), order: 0, Overlap - (Stock.Backdrop.Height / 2) - Beyond);
        OnLateUpdate();
        _later?.Follow(camera, keepsSky: keepsSky);
        return this;
    }

    /// <summary>Lets it come gradually out of another place, which lies to its left.</summary>
    public void LeadIn()
    {
        _leadIn ??= Add(Node, Backdrop.DrawLeadIn(Unseen), SortingLayers.Background, 1);
        _leadIn.LocalPosition = new(-(Stock.Backdrop.Width + Unseen) / 2, 0, 0);
    }

    protected override void OnLateUpdate()
    {
        var camera = _follows ? _camera ?? Game.Screen.MainCamera : null;
        if (!camera.Alive())
            return;
        if (_rise > 0)
            Node.Position = Node.Position with { Y = camera.Node.Position.Y * _rise };
        var way = camera.Node.Position - Node.Position;
        foreach (var (node, speed) in _layers)
        {
            // There is only one sun: the sky grows instead of beginning anew, and comes along, so that nobody flies higher than the sun.
            var isSky = speed == s_speeds[0];
            var size = isSky ? MathF.Max(1, camera.HeightAt() / Stock.Backdrop.Height) : 1;
            node.LocalScale = new(size, size, 1);
            node.LocalPosition = new(way.X - MathF.IEEERemainder(isSky && _keepsSky ? 0 : way.X * speed, Stock.Backdrop.Width * size), (Horizon * (1 - size)) + (isSky ? way.Y * (1 - speed) : 0), 0);
        }
    }

    /// <summary>A place at rest needs no layers but what is behind the figures and what is before them.</summary>
    internal void Show(Backdrop backdrop)
    {
        backdrop = backdrop.AsSeenFrom(Node);
        Backdrop = backdrop;
        AddWhole(backdrop.Background, SortingLayers.Background);
        if (backdrop.Layers[^1] is { } front)
            AddWhole(front, SortingLayers.Foreground);

        // Another place may lie beside it or above it.
        void AddWhole(Picture picture, string sortingLayer) =>
            Add(Node, picture, sortingLayer, 0).LocalScale = new(1 + (Overlap / Stock.Backdrop.Width), 1 + (Overlap / Stock.Backdrop.Height), 1);
    }

    private void Go()
    {
        foreach (var (node, speed) in _layers)
        {
            var gone = Way * speed;
            node.LocalPosition = new((Stock.Backdrop.Width * MathF.Floor(gone / Stock.Backdrop.Width)) - gone, 0, 0);
        }
    }

    private void Clear()
    {
        foreach (var child in Node.Children.Where(child => child != _later?.Node).ToArray())
            child.Destroy();
        _layers.Clear();
    }

    private void TakeApart(int first, int last)
    {
        Clear();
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
                (part.LocalPosition, part.LocalScale) = (new(place * Stock.Backdrop.Width, 0, 0), PartSize);
            }
        }
    }

    private void AddPlain(string name, Color color, int order, float bottom)
    {
        var plain = Picture.Draw($"{name} {color}", 16, 16, p => p.Fill(Shape.Box(new(-8, -8, 16, 16)), color));
        var node = Add(Node, plain, SortingLayers.Background, order);
        (node.LocalPosition, node.LocalScale) = (new(0, bottom + (Beyond / 2), 0), new(Beyond * 100 / 16, Beyond / 16, 1));
    }

    /// <summary>Each layer lies just below the same one at a later time, so that they fade into each other and nothing shines through.</summary>
    private Node Add(Node parent, Picture picture, string sortingLayer, int order) => new Node(picture.Name, parent).Add<SpriteRenderer>(renderer =>
        (renderer.Sprite, renderer.Color, renderer.SortingLayer, renderer.SortingOrder) = (new Sprite(picture), Color.White.WithAlpha(_share), sortingLayer, (2 * order) + (_isLater ? 1 : 0))).Node;
}
