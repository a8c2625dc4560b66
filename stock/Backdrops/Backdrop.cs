namespace Tovana.Stock;

/// <summary>
/// A place in which lectures play: pictures in layers, and where things can stand in it.
/// Its left and right edges fit together, so it can pass by without an end.
/// </summary>
public sealed class Backdrop
{
    public const float Width = 2400, Height = 1080;

    /// <summary>The width that every shape of screen shows.</summary>
    private const float Seen = 1400;

    private const float RoadEdge = -300, RoadGround = -450, HighestGround = -100;

    private readonly float _ground;
    private readonly Light _light;
    private readonly Dictionary<Light, WeakReference<Backdrop>> _lights;
    private readonly Lazy<Picture?[]> _layers;
    private readonly Lazy<Picture> _background;
    private readonly Lazy<Backdrop> _withRoad;
    private readonly Lazy<Landmarks> _landmarks;
    private Action<Node>? _things;

    internal Backdrop(string name, float ground, Season season = Season.Summer, Daytime daytime = Daytime.Day, bool isInside = false)
        : this(name, ground, new Light(season, daytime, isInside), []) => _lights[_light] = new(this);

    private Backdrop(string name, float ground, Light light, Dictionary<Light, WeakReference<Backdrop>> lights)
    {
        (Name, _ground, _light, _lights) = (name, ground, light, lights);
        _layers = new(() => [Draw(Far), Draw(Middle), Draw(Near), Draw(Front)]);
        _background = new(() => Draw(Far + Middle + Near)!);
        _landmarks = new(FindLandmarks);
        _withRoad = new(() => new Backdrop($"{Name} with a road", RoadGround, _light, [])
        {
            Far = Far,
            Middle = Middle,
            Near = Near + Verge + (static s => s.Road(RoadEdge, -Height / 2)),
            HasTwoSides = HasTwoSides,
            Places = { [Place.Road] = new(-Seen / 2, RoadGround, Seen, 500) },
        });
    }

    public string Name { get; }

    public Season Season => _light.Season;
    public Daytime Daytime => _light.Daytime;

    /// <summary>Whether it has walls, on which something can hang.</summary>
    public bool IsInside => _light.IsInside;

    /// <summary>The layers from the back; null where the place has none.</summary>
    public IReadOnlyList<Picture?> Layers => _layers.Value;

    /// <summary>All that lies behind the figures, as one picture.</summary>
    internal Picture Background => _background.Value;

    /// <summary>Whether it may be seen from the other side: where nothing is written, and no lecture needs a thing at its place.</summary>
    public bool HasTwoSides { get; internal init; }

    private bool IsMirrored => HasTwoSides && _light.Character.IsMirrored;

    internal Action<Scenery>? Far { get; init; }
    internal Action<Scenery>? Middle { get; init; }
    internal Action<Scenery>? Near { get; init; }

    /// <summary>What lies before the figures.</summary>
    internal Action<Scenery>? Front { get; init; }

    /// <summary>What hides the upper part of the place's own road where another one lies before it: signs and flowers stand beside that.</summary>
    internal Action<Scenery>? Verge { get; init; }

    /// <summary>The places that only some backdrops have.</summary>
    internal Dictionary<Place, Rect> Places { get; init; } = [];

    /// <summary>The same place in another season.</summary>
    public Backdrop In(Season season) => In(_light with { Season = season });

    /// <summary>The same place at another time of day.</summary>
    public Backdrop At(Daytime daytime) => In(_light with { Daytime = daytime, Dusk = 0 });

    /// <summary>The same place by day, so far on its way to the evening: from 0, by day, to 1. The sun has sunk as far.</summary>
    public Backdrop Late(float dusk) => In(dusk < 1 ? _light with { Daytime = Daytime.Day, Dusk = dusk } : _light with { Daytime = Daytime.Evening });

    /// <summary>The same place as it looks in the lecture of a node, and in its films: for pictures that have to match what stands behind them.</summary>
    public Backdrop AsSeenFrom(Node node) => As(Character.Of((node.Scene.Game.Host?.Scenes.All[^1] ?? node.Scene).Name));

    internal Backdrop As(Character character) => In(_light with { Character = character });

    /// <summary>The same place, which nobody sees from its other side: for a lecture in which somebody walks along something that is drawn there.</summary>
    public Backdrop FromOneSide => Furnish(new Backdrop(Name, _ground, _light, []) { Far = Far, Middle = Middle, Near = Near, Front = Front, Verge = Verge, Places = Places });

    /// <summary>The same place with nothing before the figures: for lectures in which something stands at the screen's lower edge while the place passes by.</summary>
    public Backdrop AllBehind => Furnish(new Backdrop(Name, _ground, _light, []) { Far = Far, Middle = Middle, Near = Near + Front, Verge = Verge, Places = Places, HasTwoSides = HasTwoSides });

    /// <summary>The same place with a road before it, for all that drives.</summary>
    public Backdrop WithRoad => Furnish(_withRoad.Value);

    /// <summary>
    /// The same place with things in it. Whatever stands there in a stage and in the films around it is put there once, also what a child has made:
    /// it is asked for whenever somebody comes to see the place.
    /// </summary>
    public Backdrop With(Action<Node> things)
    {
        var furnished = (Backdrop)MemberwiseClone();
        furnished._things += things;
        return furnished;
    }

    public bool Has(Place place) => place <= Place.Air || Places.ContainsKey(place);

    /// <summary>The room for things at a place: they stand on its lower edge.</summary>
    public Rect Where(Place place) => Places.TryGetValue(place, out var area) ? area : place switch
    {
        Place.Ground => new Rect(-Seen / 2, _ground, Seen, 500),
        Place.Left => new Rect(-Seen / 2, _ground, Seen / 3, 500),
        Place.Middle => new Rect(-Seen / 6, _ground, Seen / 3, 500),
        Place.Right => new Rect(Seen / 6, _ground, Seen / 3, 500),
        Place.Front => Rect.FromEdges(-Seen / 2, 20 - (Height / 2), Seen / 2, _ground - 20),
        Place.Air => Rect.FromEdges(-Seen / 2, 100, Seen / 2, (Height / 2) - 40),
        _ => throw new ArgumentException($"The {Name} has no {place}. It has: {string.Join(", ", Enum.GetValues<Place>().Where(Has))}."),
    };

    /// <summary>Where a number of things stand side by side at a place.</summary>
    public Vector2[] Row(Place place, int count)
    {
        var area = Where(place);
        return [.. Enumerable.Range(0, count).Select(i => new Vector2(area.Left + ((i + 0.5f) * area.Width / count), area.Bottom))];
    }

    /// <summary>The middle of its sun; null where none is seen. What hides it or shines from it asks here: it stands elsewhere at another hour, and from the other side.</summary>
    public Vector2? Sun => _landmarks.Value.Sun is { } sun ? IsMirrored ? sun with { X = -sun.X } : sun : null;

    /// <summary>How high the land is here, for whatever has to stand on it; null where there is only water, air or a flat sheet.</summary>
    public float? GroundAt(float x)
    {
        x = IsMirrored ? -x : x;
        for (var y = HighestGround; y > -Height / 2; y -= 5)
            if (_landmarks.Value.Grounds.Any(land => land.Contains(new(x, y))))
                return y;
        return null;
    }

    /// <summary>Whether the place has a table, a shelf or the like here, on which something can stand, or a board on which it hangs.</summary>
    public bool Holds(Vector2 feet) => Places.Any(place =>
        feet.X >= place.Value.Left && feet.X <= place.Value.Right && (place.Key == Place.Board ? place.Value.Contains(feet) : MathF.Abs(feet.Y - place.Value.Bottom) < 40));

    /// <summary>Puts the place behind everything below a node; its front layer lies before it.</summary>
    public Panorama AddTo(Node parent)
    {
        var panorama = new Node(Name, parent).Add<Panorama>();
        panorama.Show(this);
        if (_things is { } things)
            new Node("things", parent).Add<Furnishings>(own => own.Things = things);
        return panorama;
    }

    /// <summary>A bump in the road that lies before this place, as high as the screen's lower part and the bump together. Its ends go on in the road.</summary>
    /// <param name="width">From end to end.</param>
    /// <param name="height">Of its top above the road.</param>
    /// <param name="rise">How high the road is, from 0 to 1, at a place from -0.5 to 0.5.</param>
    public Picture RoadBump(float width, float height, Func<float, float> rise)
    {
        var whole = RoadEdge + (Height / 2) + height;
        return Picture.Draw($"{Name} bump {_light} {width} {height}", width, whole, painter =>
            new Scenery(painter, _light).At(0, (Height - whole) / 2, 1, s => s.RoadBump(RoadEdge, -Height / 2, width, height, rise)));
    }

    /// <summary>The whole place as one picture.</summary>
    public Picture ToPicture() => Draw(Far + Middle + Near + Front)!;

    public override string ToString() => Name;

    /// <summary>What nobody looks at any more is forgotten: each lecture has its own.</summary>
    private Backdrop In(Light light)
    {
        lock (_lights)
        {
            if (!_lights.TryGetValue(light, out var kept) || !kept.TryGetTarget(out var backdrop))
                _lights[light] = new(backdrop = new Backdrop(Name, _ground, light, _lights)
                {
                    Far = Far,
                    Middle = Middle,
                    Near = Near,
                    Front = Front,
                    Verge = Verge,
                    Places = Places,
                    HasTwoSides = HasTwoSides,
                });
            return Furnish(backdrop);
        }
    }

    private Backdrop Furnish(Backdrop bare) => _things is null ? bare : bare.With(_things);

    /// <summary>Paints the place once, too small to be seen, and remembers what is where.</summary>
    private Landmarks FindLandmarks()
    {
        var landmarks = new Landmarks();
        using var _ = Picture.Draw(Name, Width, Height, painter => (Far + Middle + Near)?.Invoke(new Scenery(painter, _light) { Landmarks = landmarks })).ToTexture(0.01f);
        return landmarks;
    }

    /// <summary>What lies to the left of its background, and comes out of nothing: the scenery goes on there as it ends on the right.</summary>
    internal Picture DrawLeadIn(float width) => Picture.Draw($"{Name} lead-in", width, Height, painter =>
    {
        painter.At((width - Width) / 2, 0, Background.Draw);
        painter.Erase(Shape.Box(Rect.Around(default, new(width, Height))), Paint.Linear(new(-width / 2, 0), new(width / 2, 0), Color.Black, Color.Clear));
    });

    private Picture? Draw(Action<Scenery>? layer) =>
        layer is null ? null : Picture.Draw(Name, Width, Height, painter => new Scenery(painter, _light).At(0, 0, IsMirrored ? -1 : 1, 1, layer));
}
