namespace Tovana.Modules.Circuits;

/// <summary>
/// Wires that lead from a battery to what runs with it. Each knows what has to be there for power to get into it: a piece that lies in its place, a
/// switch that is on. Light and machines follow from that by themselves, whatever the child changes, and however quickly.
/// </summary>
public sealed class Circuit : Component
{
    private readonly List<Wire> _wires = [];
    private readonly List<Machine> _machines = [];

    /// <summary>The gaps in each wire, and whether it leads somewhere.</summary>
    private readonly List<(Node Node, Func<bool> Leads)> _breaks = [];
    private int _order;

    /// <summary>How many times as fast as usual the light runs on.</summary>
    public float haste = 1;

    /// <summary>Whether the light has come as far as power gets.</summary>
    public bool IsSettled => _wires.TrueForAll(static wire => wire.IsLit == wire.CarriesPower);

    public static Circuit Add(Node parent, int order) => new Node("circuit", parent).Add<Circuit>(circuit => circuit._order = order);

    /// <summary>Lays a cable along a way.</summary>
    /// <param name="lets">Whether what stands at its beginning lets power in.</param>
    /// <param name="before">The wire through which power comes; null at the battery.</param>
    /// <param name="light">The color of the light in it, if not that of plain power.</param>
    public Wire Lay(Track way, Func<bool> lets, Wire? before = null, Color? light = null)
    {
        Wire.AddCable(Node, way, _order);
        return Light(way, lets, before, light);
    }

    /// <summary>The same where a wire is seen already, as on tiles: only its light is added.</summary>
    public Wire Light(Track way, Func<bool> lets, Wire? before = null, Color? light = null)
    {
        var wire = Wire.Add(Node, way, lets, before, _order + 1, light ?? Color.Rgb(0xFFE45C));
        _wires.Add(wire);
        return wire;
    }

    /// <summary>Shows a wire dotted as long as it leads to nothing.</summary>
    /// <param name="at">The middle of what one sees of it.</param>
    /// <param name="ground">The color below it.</param>
    /// <param name="leads">Whether all is there that it joins.</param>
    public void Break(Vector2 at, Color ground, Func<bool> leads) => _breaks.Add((Node.Picture(Breaks(ground), at, order: _order + 1).Node, leads));

    /// <summary>Something that runs as long as power comes to the end of a wire. It is told whenever that changes.</summary>
    public void Drive(Wire end, Action<bool> run) => _machines.Add(new(end, run));

    /// <summary>A wire comes after the one before it, so one round is enough.</summary>
    protected override void OnUpdate()
    {
        // Where the way isn't closed, nothing flows.
        var flows = _machines.Exists(static machine => machine.IsOn);
        foreach (var wire in _wires)
            wire.Flow(Game.Clock.Step * haste, flows);
        foreach (var machine in _machines)
            machine.Follow();
        foreach (var (breaks, leads) in _breaks)
            breaks.IsSwitchedOn = !leads();
    }

    private static Picture Breaks(Color ground) => Picture.Draw($"breaks in a wire {ground}", 60, 36, p =>
    {
        foreach (var spot in Arrange.Row(3, 22))
            p.Fill(Craft.Box(spot.X, 0, 10, 34, 0), ground);
    });

    private sealed class Machine(Wire end, Action<bool> run)
    {
        public bool IsOn { get; private set; }

        public void Follow()
        {
            if (IsOn == end.IsLit)
                return;
            IsOn = end.IsLit;
            run(IsOn);
        }
    }
}
