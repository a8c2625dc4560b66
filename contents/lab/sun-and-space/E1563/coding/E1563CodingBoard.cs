namespace Tovana.Contents.Exp.E1563;

/// <summary>
/// Two rows that share a battery: when it is hot, the sunshade opens; when there is wind, it folds. The second row comes later. Either sensor fits into
/// either row, and so does what it lets the sunshade do: that follows from what lies there, and from the weather.
/// </summary>
public sealed class E1563CodingBoard : Component
{
    private const float Apart = 236, RowApart = 196, PopSeconds = 0.5f;

    private static readonly Color s_ground = Color.Rgb(0xDDF1D2);

    private static readonly Vector2 s_size = new(710, 190);

    private static readonly Dictionary<E1563CodingType, Vector2> s_places = new()
    {
        [E1563CodingType.Battery] = new(-Apart, 0),
        [E1563CodingType.Hot] = new(0, 0),
        [E1563CodingType.Open] = new(Apart, 0),
        [E1563CodingType.Wind] = new(0, -RowApart),
        [E1563CodingType.Close] = new(Apart, -RowApart),
    };

    /// <summary>By what lies there when all is as the pictures show it.</summary>
    private readonly Dictionary<E1563CodingType, DropPlace> _places = [];
    private E1563Weather _weather = null!;
    private Node _secondRow = null!;

    /// <summary>What power gets through to now: opening, folding, or nothing.</summary>
    public E1563CodingType? Works { get; private set; }

    /// <summary>Whether the light has come as far as power gets.</summary>
    public Circuit Circuit { get; private set; } = null!;

    internal static E1563CodingBoard Add(Node stage, E1563Weather weather, IReadOnlyDictionary<E1563CodingType, Picture> looks, Vector2 at, int order)
    {
        var node = new Node("coding board", stage) { LocalPosition = new(at, 0) };
        node.Picture(s_panel, default, order: order).OnPosts();
        var board = node.Add<E1563CodingBoard>();
        board._weather = weather;
        board.Build(looks, order + 1);
        return board;
    }

    /// <summary>Which part a place shows.</summary>
    public E1563CodingType TypeOf(DropPlace place) => _places.First(one => one.Value == place).Key;

    /// <summary>Whether heat opens the sunshade, or wind folds it. Power gets through a little later.</summary>
    public bool Joins(E1563CodingType action) => Has(E1563CodingType.Battery)
        && (Joins(E1563CodingType.Hot, E1563CodingType.Open, action) || Joins(E1563CodingType.Wind, E1563CodingType.Close, action));

    /// <summary>The child may take out again what lies in these places, and in no others.</summary>
    public void LetGo(params IReadOnlyCollection<E1563CodingType> types)
    {
        foreach (var (type, place) in _places)
            place.LetsGo = types.Contains(type);
    }

    /// <summary>There is room for a second row.</summary>
    public void OpenSecondRow()
    {
        _secondRow.IsSwitchedOn = true;
        _secondRow.PopUp(PopSeconds);
    }

    private void Build(IReadOnlyDictionary<E1563CodingType, Picture> looks, int order)
    {
        _secondRow = new Node("second row", Node);
        _secondRow.Picture(s_panel, new(0, -RowApart), order: order - 1);
        foreach (var (type, at) in s_places)
        {
            var slot = (at.Y < 0 ? _secondRow : Node).Picture(PartTile.PlaceFor(looks[type], E1563_Parts.ColorOf(type)), at, order: order + 5).Node;
            slot.Name = $"place for {type}";
            slot.Area(new(PartTile.Size + 20));
            _places[type] = slot.Add<DropPlace>(place =>
            {
                place.Takes = piece => piece is E1563CodingItem item && E1563_Parts.ColorOf(item.type) == E1563_Parts.ColorOf(type);
                // The hand follows the pictures.
                place.Wants = piece => piece is E1563CodingItem item && item.type == type;
            });
        }
        Circuit = Circuit.Add(Node, order);
        Join(Circuit, E1563CodingType.Hot, E1563CodingType.Open);
        Join(Circuit.Add(_secondRow, order), E1563CodingType.Wind, E1563CodingType.Close);
        _secondRow.IsSwitchedOn = false;
    }

    private bool Has(params ReadOnlySpan<E1563CodingType> places)
    {
        foreach (var place in places)
            if (PartAt(place) is null)
                return false;
        return true;
    }

    private E1563CodingType? PartAt(E1563CodingType place) => _places[place].Pieces is [E1563CodingItem part] ? part.type : null;

    private bool Joins(E1563CodingType sensor, E1563CodingType end, E1563CodingType action) =>
        PartAt(end) == action && PartAt(sensor) == (action is E1563CodingType.Open ? E1563CodingType.Hot : E1563CodingType.Wind);

    private bool Feels(E1563CodingType? sensor) => sensor is E1563CodingType.Hot ? _weather.IsHot : sensor is E1563CodingType.Wind && _weather.IsWindy;

    /// <summary>From the battery to a sensor, and from there to what it lets the sunshade do.</summary>
    private void Join(Circuit circuit, E1563CodingType sensor, E1563CodingType action)
    {
        E1563CodingType? driven = null;
        var battery = s_places[E1563CodingType.Battery];
        var corner = battery with { Y = s_places[sensor].Y };
        var toSensor = circuit.Lay((corner == battery ? Route.Straight(To(sensor)) : Route.Straight(new(corner, 0), To(sensor))).From(new(battery, 0)), () => Has(E1563CodingType.Battery, sensor));
        var toAction = circuit.Lay(Route.Straight(To(action)).From(To(sensor)), () => Has(action) && Feels(PartAt(sensor)), toSensor, sensor == E1563CodingType.Hot ? Color.Rgb(0xFF4F45) : Color.Rgb(0x6FD3FF));
        Break(corner, sensor, E1563CodingType.Battery, sensor);
        Break(s_places[sensor], action, E1563CodingType.Battery, sensor, action);
        circuit.Drive(toAction, runs =>
        {
            if (runs)
                Works = driven = PartAt(action);
            else if (Works == driven)
                Works = null;
        });

        static Vector3 To(E1563CodingType type) => new(s_places[type], 0);

        void Break(Vector2 from, E1563CodingType to, params E1563CodingType[] needs) => circuit.Break((from + s_places[to]) / 2, s_ground, () => Has(needs));
    }

    private static readonly Picture s_panel = Picture.Draw("panel of a sunshade", s_size.X + 10, s_size.Y + 10, static p =>
    {
        p.Solid(Craft.Box(0, 0, s_size.X, s_size.Y, 40), Color.Rgb(0x7FB86A), 12);
        p.Fill(Craft.Box(0, 5, s_size.X - 32, s_size.Y - 36, 28), s_ground);
    });
}
