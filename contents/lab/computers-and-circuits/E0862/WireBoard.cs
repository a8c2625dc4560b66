namespace Tovana.Contents.Exp.E0862;

/// <summary>A board with a battery, a lamp and the wires between them, in which some pieces are missing.</summary>
public sealed class WireBoard : Component
{
    private const float Margin = 22, Haste = 3, Shrinking = 0.92f, PulseSeconds = 0.5f;
    private const int Pulses = 2;

    /// <summary>The light is seen over the pieces that the child lays, too.</summary>
    private const int Light = 30;

    private Circuit _circuit = null!;
    private Node _battery = null!;
    private Lamp _lamp = null!;

    public IReadOnlyList<WireGap> Gaps { get; private set; } = [];

    public bool IsFull => Gaps.All(static gap => gap.Piece is not null);

    /// <summary>The battery sends power only while the child doesn't lay anything.</summary>
    public bool IsOn { get; set; }

    /// <summary>Where the light stops, if it doesn't come round.</summary>
    public WireGap? Fault => Gaps.FirstOrDefault(static gap => !gap.IsRight);

    internal static WireBoard Add(Node stage, WirePlan plan, Vector2 at, Lamp lamp, int order)
    {
        var node = new Node("board with wires", stage) { LocalPosition = new(at, 0) };
        node.Picture(Panel(plan.Columns, plan.Rows), default, order: order).OnPosts();
        var board = node.Add<WireBoard>();
        board.Build(plan, lamp, order + 1);
        return board;
    }

    /// <summary>Sends power out, and ends when its light has come as far as it gets.</summary>
    public async Task Run(CancellationToken token)
    {
        await _battery.Pulse(Shrinking, PulseSeconds, Pulses).Finished(token);
        IsOn = true;
        await Wait.NextFrame(token);
        await Wait.Until(() => _circuit.IsSettled, token);
        if (Fault is not null)
            _lamp.StayDark();
    }

    private void Build(WirePlan plan, Lamp lamp, int order)
    {
        _circuit = Circuit.Add(Node, order + Light);
        _circuit.haste = Haste;
        Vector3[] way = [.. plan.Cells.Select(static cell => cell.At).Prepend(plan.Battery).Append(plan.Battery).Select(static at => new Vector3(at * WireTile.Size, 0))];
        var gaps = new List<WireGap>();
        Wire? before = null;
        foreach (var (i, cell) in plan.Cells.Index())
        {
            var at = cell.At * WireTile.Size;
            var gap = cell.IsGap ? WireGap.Add(Node, cell, at, order) : null;
            if (gap is null)
                AddFixed(Node.Picture(WireTile.Bare(cell.Sides), at, order: order).Node);
            else
                gaps.Add(gap);
            before = _circuit.Light(RoadLine.Between(way, i + 1, i + 2), () => IsOn && gap is null or { IsRight: true }, before);
        }
        _circuit.Drive(before!, lamp.Shine);
        Gaps = gaps;
        _battery = Node.Picture(Battery, plan.Battery * WireTile.Size, order: order + Light + 5).Node;
        _lamp = lamp;
        lamp.Stand(Node, plan.Lamp * WireTile.Size, order + Light + 5);
    }

    /// <summary>Whoever lets go of a piece on a wire that is there has missed the gap beside it.</summary>
    private static void AddFixed(Node wire)
    {
        wire.Area(new(WireTile.Size));
        wire.Add<DropPlace>(static place => place.Takes = static _ => false);
    }

    private static Picture Panel(int columns, int rows)
    {
        var (width, height) = ((columns * WireTile.Size) + (2 * Margin), (rows * WireTile.Size) + (2 * Margin));
        return Picture.Draw($"board for wires {columns} {rows}", width + 10, height + 10, p =>
        {
            var color = Color.Rgb(0x8FD3C4);
            p.Solid(Craft.Box(0, 0, width, height, 40), Colors.Wood, 14);
            var inner = Craft.Box(0, 4, width - 26, height - 32, 28);
            p.Fill(inner, color);
            p.Within(inner, p =>
            {
                for (var x = 0; x <= columns; x++)
                    for (var y = 0; y <= rows; y++)
                        p.Fill(Shape.Circle(new((x - (columns / 2f)) * WireTile.Size, (y - (rows / 2f)) * WireTile.Size), 6), color.Darker(0.1f));
            });
        });
    }

    /// <summary>Its plus is on the left, where the power comes out.</summary>
    private static Picture Battery { get; } = Picture.Draw("battery on a board", 230, 112, static p =>
    {
        p.Fill(Craft.Box(-103, 0, 18, 40, 6), Color.Rgb(0xC9CED8));
        var body = Craft.Box(4, 0, 196, 100, 22);
        p.Solid(body, Color.Rgb(0x3D4866), 9);
        p.Within(body, static p =>
        {
            p.Fill(Craft.Box(-60, 0, 70, 104), Color.Rgb(0xF6A821));
            p.Fill(Craft.Box(0, 34, 200, 12), Color.White.WithAlpha(0.25f));
        });
        p.Fill(Craft.Box(-62, 0, 40, 11, 4), Color.White);
        p.Fill(Craft.Box(-62, 0, 11, 40, 4), Color.White);
        p.Fill(Craft.Box(72, 0, 34, 11, 4), Color.White);
        p.Fill(Shape.Polygon(new(16, 34), new(-6, -6), new(8, -6), new(0, -34), new(30, 8), new(14, 8)), Color.Rgb(0xFFE45C));
    });
}
