namespace Tovana.Contents.Exp.E1363;

/// <summary>Joins power, switch and fan, and later a sensor between the last two. What runs follows from what lies there.</summary>
public sealed class PowerBoard : Component
{
    private const float Hot = 40, PopSeconds = 0.5f, SlideSeconds = 0.5f;

    private static readonly Color s_ground = Color.Rgb(0xCFE9F7);

    private static readonly Dictionary<PartKind, Vector2> s_places = new()
    {
        [PartKind.Power] = new(-288, 0),
        [PartKind.Switch] = new(-96, 0),
        [PartKind.Sensor] = new(96, 0),
        [PartKind.Fan] = new(288, 0),
    };

    private readonly Dictionary<PartKind, DropPlace> _places = [];
    private PowerSource _source = null!;
    private Circuit _circuit = null!;
    private int _order;
    private Thermometer _thermometer = null!;

    /// <summary>Told whenever the fan starts or stops.</summary>
    public event Action<bool>? FanChanged;

    /// <summary>Whether the switch is on. It stays so while it is taken out.</summary>
    public bool IsOn { get; private set; }

    /// <summary>Whether power gets through to the fan.</summary>
    public bool FanRuns { get; private set; }

    public bool IsComplete => _places.Values.Where(static place => place.Node.IsSwitchedOn).All(static place => place.Pieces.Count > 0);

    public IEnumerable<DropPlace> Places => _places.Values;

    internal static PowerBoard Add(Node stage, PowerSource source, Thermometer thermometer, Vector2 at, int order)
    {
        var node = new Node("board for power", stage) { LocalPosition = new(at, 0) };
        node.Picture(s_panel, default, order: order).OnPosts();
        var board = node.Add<PowerBoard>();
        (board._source, board._thermometer) = (source, thermometer);
        board.Build(order + 1);
        return board;
    }

    public bool Has(PartKind kind) => _places[kind].Pieces.Count > 0;

    /// <summary>Whether one sees its place.</summary>
    public bool HasFrameFor(PartKind kind) => _places[kind].Node.IsSwitchedOn;

    /// <summary>Whether one sees its place, and nothing lies there.</summary>
    public bool Misses(PartKind kind) => HasFrameFor(kind) && !Has(kind);

    /// <summary>Whether the child holds it over the board.</summary>
    public bool IsBelow(PowerPart part) => Rect.Around(default, s_panel.Size).Contains(Node.ToLocal(part.Node.Position).AsVector2());

    /// <summary>Which part belongs into a place.</summary>
    public PartKind KindOf(DropPlace place) => _places.First(one => one.Value == place).Key;

    /// <summary>Turns the switch on or off.</summary>
    public void Toggle()
    {
        IsOn = !IsOn;
        ((PowerPart)_places[PartKind.Switch].Pieces[0]).Look(PartPictures.Tile(PartKind.Switch, _source, IsOn));
    }

    /// <summary>The wire to the fan opens. The fan moves aside, and there is a place for the sensor.</summary>
    public async Task MakeRoomForSensor(CancellationToken token)
    {
        _circuit.Node.Destroy();
        Run(false);
        JoinThroughSensor();
        var (fan, sensor) = (_places[PartKind.Fan], _places[PartKind.Sensor].Node);
        var aside = new Vector3(s_places[PartKind.Fan] - s_places[PartKind.Sensor], 0);
        foreach (var part in fan.Pieces)
            part.Node.MoveTo(part.Node.Position + aside, SlideSeconds);
        await fan.Node.MoveLocalTo(fan.Node.LocalPosition + aside, SlideSeconds).Finished(token);
        sensor.IsSwitchedOn = true;
        sensor.PopUp(PopSeconds);
    }

    /// <summary>The thermometer tells its number as long as power comes to the sensor.</summary>
    protected override void OnUpdate() => _thermometer.ShowsNumber = IsOn && Has(PartKind.Power) && Has(PartKind.Switch) && Has(PartKind.Sensor);

    private void Build(int order)
    {
        _order = order;
        foreach (var (kind, at) in s_places)
        {
            var slot = Node.Picture(PartPictures.Slot(kind, _source), at, order: order + 5).Node;
            slot.Name = $"place for {kind}";
            slot.Area(new(PartTile.Size + 20));
            _places[kind] = slot.Add<DropPlace>(place => (place.LetsGo, place.Takes) = (true, piece => piece is PowerPart part && part.kind == kind));
        }
        _places[PartKind.Sensor].Node.IsSwitchedOn = false;
        // At first the fan is where the sensor will be.
        _places[PartKind.Fan].Node.LocalPosition = new(s_places[PartKind.Sensor], 0);
        var toFan = LayOnward(() => IsOn && Has(PartKind.Fan));
        Break(PartKind.Switch, PartKind.Sensor, PartKind.Fan);
        _circuit.Drive(toFan, Run);
    }

    private void JoinThroughSensor()
    {
        var onward = LayOnward(() => IsOn);
        Break(PartKind.Switch, PartKind.Sensor, PartKind.Sensor);
        Break(PartKind.Sensor, PartKind.Fan, PartKind.Fan);
        _circuit.Drive(_circuit.Lay(Way(PartKind.Sensor, PartKind.Fan), () => Has(PartKind.Fan) && Has(PartKind.Sensor) && _thermometer.Degrees >= Hot, onward), Run);
    }

    /// <summary>Lays the wires from the power to the switch, and on from there.</summary>
    private Wire LayOnward(Func<bool> lets)
    {
        _circuit = Circuit.Add(Node, _order);
        Break(PartKind.Power, PartKind.Switch, PartKind.Power);
        return _circuit.Lay(Way(PartKind.Switch, PartKind.Sensor), lets, _circuit.Lay(Way(PartKind.Power, PartKind.Switch), () => Has(PartKind.Power) && Has(PartKind.Switch)));
    }

    /// <summary>A wire is whole when the switch and this part are there.</summary>
    private void Break(PartKind from, PartKind to, PartKind part) =>
        _circuit.Break((s_places[from] + s_places[to]) / 2, s_ground, () => Has(PartKind.Switch) && Has(part));

    private void Run(bool runs)
    {
        FanRuns = runs;
        FanChanged?.Invoke(runs);
    }

    private static Track Way(PartKind from, PartKind to) => Route.Straight(new Vector3(s_places[to], 0)).From(new(s_places[from], 0));

    private static readonly Picture s_panel = Picture.Draw("panel for power", 800, 234, static p =>
    {
        p.Solid(Craft.Box(0, 0, 790, 224, 44), Color.Rgb(0x6FA9CF), 14);
        p.Fill(Craft.Box(0, 6, 756, 184, 30), s_ground);
    });
}
