namespace Tovana.Contents.Coding.C0965;

/// <summary>A board with a number for each kind.</summary>
internal sealed class CountPanel : Component
{
    private const float RowHeight = 124, Width = 300, IconSize = 92, NumberHeight = 84, Beside = 860, SlideSeconds = 1;
    private const int Order = 20;

    private static readonly Picture s_done = Picture.Draw("frame of a row", Width, RowHeight, static p => p.Stroke(Craft.Box(0, 0, Width - 40, RowHeight - 12, 24), Colors.Yellow, 8));

    private readonly List<(Node Row, Numeral Number)> _rows = [];
    private ParticleSystem _shine = null!;
    private int[] _counts = [];

    public static CountPanel Add(Node stage, Vector2 at, IReadOnlyList<(Picture Icon, Color Color)> kinds)
    {
        var board = Things.Board(Width, (kinds.Count * RowHeight) + 40);
        var panel = stage.Picture(board, at, board.Size.Y, Order).Node;
        return panel.Add<CountPanel>(own =>
        {
            own._counts = new int[kinds.Count];
            own._shine = stage.Effect(Particles.Pop, order: Order + 5);
            foreach (var (i, (icon, color)) in kinds.Index())
            {
                var row = new Node(icon.Name, panel) { LocalPosition = new(0, (((kinds.Count - 1) / 2f) - i) * RowHeight, 0) };
                row.Picture(Card(color), new(-66, 0), order: Order + 1);
                row.Picture(icon, new(-66, 0), IconSize * icon.Size.Y / MathF.Max(icon.Size.X, icon.Size.Y) * 0.86f, Order + 2);
                own._rows.Add((row, row.Numeral(0, new(72, 0), NumberHeight, Colors.Ink, Order + 2)));
            }
        });
    }

    /// <summary>One more of a kind.</summary>
    public void Count(int kind)
    {
        var (row, number) = _rows[kind];
        number.Show(++_counts[kind]);
        _shine.PlayOnce(number.Node.Position);
        Swell(kind);
    }

    public void Swell(int kind) => _rows[kind].Row.Pulse(1.15f, 0.4f);

    /// <summary>All pieces of a kind are in the pie.</summary>
    public void Finish(int kind) => _rows[kind].Row.Picture(s_done, default, order: Order + 3).Node.PopUp();

    /// <summary>Comes from the right.</summary>
    public Tween Enter()
    {
        Node.IsSwitchedOn = true;
        return Node.MoveXTo(Node.Position.X, SlideSeconds).From(Node.Position.X + Beside).Ease(Ease.InOutSine);
    }

    /// <summary>Goes, and comes back to count anew.</summary>
    public async Task Renew(CancellationToken token)
    {
        var x = Node.Position.X;
        await Node.MoveXTo(x + Beside, SlideSeconds).Ease(Ease.InOutSine).Finished(token);
        foreach (var (i, (_, number)) in _rows.Index())
            number.Show(_counts[i] = 0);
        await Node.MoveXTo(x, SlideSeconds).Ease(Ease.InOutSine).Finished(token);
    }

    private static Picture Card(Color color) => Picture.Draw($"card of a kind {color}", IconSize + 20, IconSize + 20, p => p.Fill(Craft.Box(0, 0, IconSize + 14, IconSize + 14, 22), color.Lighter(0.7f)));
}
