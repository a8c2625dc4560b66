namespace Tovana.Contents.Exp.E1363;

/// <summary>Joins power, switch and fan; later a second wire leads from the switch to a sensor. What runs follows from what lies there.</summary>
public sealed class PowerBoard : Component
{
    private const float PopSeconds = 0.5f, SlideSeconds = 0.5f;

    /// <summary>Here the way behind the switch parts.</summary>
    private const float ForkX = 84;

    private static readonly Color s_ground = Color.Rgb(0xCFE9F7);

    /// <summary>Where the fan is until the sensor needs room.</summary>
    private static readonly Vector2 s_fanAlone = new(260, 0);

    private static readonly Dictionary<PartKind, Vector2> s_places = new()
    {
        [PartKind.Power] = new(-260, 0),
        [PartKind.Switch] = new(-40, 0),
        [PartKind.Fan] = new(260, 83),
        [PartKind.Sensor] = new(260, -83),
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

    /// <summary>The nearest empty place on which it lies, if only with its edge.</summary>
    public DropPlace? EmptyPlaceBelow(PowerPart part)
    {
        var area = part.Node.Get<BoxCollider>()!.Bounds;
        return _places.Values.Where(place => place.Node.IsSwitchedOn && place.IsFree && place.Node.Get<BoxCollider>()!.Bounds.Overlaps(area))
            .MinBy(place => Vector3.Distance(place.Node.Position, part.Node.Position));
    }

    /// <summary>Which part belongs into a place.</summary>
    public PartKind KindOf(DropPlace place) => _places.First(one => one.Value == place).Key;

    /// <summary>The key of what whoever brings something else there hears.</summary>
    public string WhyNotAt(DropPlace place) => KindOf(place) switch
    {
        PartKind.Power => E1363_SoundKey.NotPower,
        PartKind.Switch => E1363_SoundKey.NotSwitch,
        PartKind.Sensor => E1363_SoundKey.NotSensor,
        _ => E1363_SoundKey.NotFan,
    };

    /// <summary>Turns the switch on or off.</summary>
    public void Toggle()
    {
        IsOn = !IsOn;
        ((PowerPart)_places[PartKind.Switch].Pieces[0]).Look(PartPictures.Tile(PartKind.Switch, _source, IsOn));
    }

    /// <summary>The fan moves up, and goes on running. Below it there is a place for the sensor.</summary>
    public async Task MakeRoomForSensor(CancellationToken token)
    {
        _circuit.Node.Destroy();
        JoinBoth();
        var (fan, sensor) = (_places[PartKind.Fan], _places[PartKind.Sensor].Node);
        var aside = new Vector3(s_places[PartKind.Fan] - s_fanAlone, 0);
        foreach (var part in fan.Pieces)
            part.Node.MoveTo(part.Node.Position + aside, SlideSeconds);
        await fan.Node.MoveLocalTo(fan.Node.LocalPosition + aside, SlideSeconds).Finished(token);
        _circuit.haste = 1;
        sensor.IsSwitchedOn = true;
        sensor.PopUp(PopSeconds);
    }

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
        _places[PartKind.Fan].Node.LocalPosition = new(s_fanAlone, 0);
        _thermometer.ShowsNumber = false;
        Join(PartKind.Fan, Run, s_fanAlone);
    }

    /// <summary>The switch was on already, so power is everywhere at once.</summary>
    private void JoinBoth()
    {
        var toSwitch = Join(PartKind.Fan, Run, new(ForkX, 0), new(ForkX, s_places[PartKind.Fan].Y), s_places[PartKind.Fan]);
        _circuit.haste = 100;
        Branch(toSwitch, PartKind.Sensor, runs => _thermometer.ShowsNumber = runs, new(ForkX, 0), new(ForkX, s_places[PartKind.Sensor].Y), s_places[PartKind.Sensor]);
    }

    /// <summary>Lays the wire from the power to the switch, and one on from there. Answers the first.</summary>
    private Wire Join(PartKind kind, Action<bool> run, params Vector2[] way)
    {
        _circuit = Circuit.Add(Node, _order);
        var toSwitch = _circuit.Lay(Way(s_places[PartKind.Power], s_places[PartKind.Switch]), () => Has(PartKind.Power) && Has(PartKind.Switch));
        _circuit.Break((s_places[PartKind.Power] + s_places[PartKind.Switch]) / 2, s_ground, () => Has(PartKind.Power) && Has(PartKind.Switch));
        Branch(toSwitch, kind, run, way);
        return toSwitch;
    }

    /// <summary>Lays a wire from the switch to a part, which runs as long as power comes.</summary>
    private void Branch(Wire toSwitch, PartKind kind, Action<bool> run, params Vector2[] way)
    {
        _circuit.Drive(_circuit.Lay(Way(s_places[PartKind.Switch], way), () => IsOn && Has(kind), toSwitch), run);
        // In the middle of what one sees between the fork and the part.
        _circuit.Break(new((ForkX + way[^1].X - (PartTile.Size / 2)) / 2, way[^1].Y), s_ground, () => Has(PartKind.Switch) && Has(kind));
    }

    private void Run(bool runs)
    {
        FanRuns = runs;
        FanChanged?.Invoke(runs);
    }

    private static Track Way(Vector2 from, params Vector2[] to) => Route.Straight([.. to.Select(static at => new Vector3(at, 0))]).From(new(from, 0));

    private static readonly Picture s_panel = Picture.Draw("panel for power", 746, 388, static p =>
    {
        p.Solid(Craft.Box(0, 0, 736, 378, 44), Color.Rgb(0x6FA9CF), 14);
        p.Fill(Craft.Box(0, 5, 706, 342, 30), s_ground);
    });
}
