namespace Tovana.Contents.Logic.LD413;

/// <summary>A fishing line from the tip of the rod to its hook. It swings after the hook.</summary>
public sealed class LD413_Rope : Component
{
    private const int Segments = 14;
    private const float Width = 4, HookHeight = 66, Stiffness = 60, Damping = 4, Sag = 0.12f;

    /// <summary>Where the line is tied to the hook.</summary>
    private static readonly Vector2 s_eye = new(5, HookHeight / 2);

    private static readonly Picture s_hook = Picture.Draw("fishing hook", 50, 80, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(8, 38).Line(8, -12).Curve(8, -38, -20, -36, -18, -10)), Colors.Steel.Darker(0.25f), 8);
        p.Fill(Shape.Polygon(new(-24, -14), new(-18, 8), new(-8, -10)), Colors.Steel.Darker(0.25f));
    });

    private LineRenderer _line = null!;
    private Node _tip = null!, _hook = null!;
    private Vector2 _belly, _swing;

    /// <summary>The end of the line; what hangs below it goes along.</summary>
    public Node Hook { get; private set; } = null!;

    /// <summary>Where the hook rests, seen from the tip.</summary>
    public Vector2 Rest { get; private set; }

    public static LD413_Rope Add(Node parent, Node tip, Vector2 rest, int order)
    {
        var rope = new Node("fishing line", parent).Add<LD413_Rope>();
        (rope._tip, rope.Rest) = (tip, rest);
        rope._line = rope.Node.Add<LineRenderer>(line =>
        {
            (line.StartWidth, line.EndWidth, line.Color) = (Width, Width, Color.White);
            (line.SortingLayer, line.SortingOrder) = (SortingLayers.Object, order);
        });
        rope.Hook = new Node("end of the line", rope.Node);
        rope._hook = new Node("hook", rope.Hook) { LocalPosition = new(s_eye, 0) };
        rope._hook.Picture(s_hook, -s_eye, HookHeight, order + 1);
        return rope;
    }

    /// <summary>Lets the hook go there, and ends when it has come.</summary>
    public Task Reach(Vector2 place, float seconds) => Hook.MoveTo(place, seconds).Finished(Lifetime.Token);

    /// <summary>Pulls the hook up to where it rests.</summary>
    public Task Haul(float seconds) => Reach(_tip.Position.AsVector2() + Rest, seconds);

    protected override void OnStart()
    {
        Hook.Position = _tip.Position + new Vector3(Rest, 0);
        _belly = Middle();
    }

    protected override void OnLateUpdate()
    {
        // The middle of the line is drawn to its place, and swings beyond it.
        var step = MathF.Min(Game.Clock.Step, 0.05f);
        _swing += (((Middle() - _belly) * Stiffness) - (_swing * Damping)) * step;
        _belly += _swing * step;
        var (from, to) = (_tip.Position.AsVector2(), Hook.Position.AsVector2() + s_eye);
        var bend = (_belly * 2) - ((from + to) / 2);
        // The hook hangs in line with it.
        var way = to - _belly;
        _hook.LocalAngles = new(0, 0, (MathF.Atan2(way.Y, way.X) * 180 / MathF.PI) + 90);
        _line.Count = Segments + 1;
        for (var i = 0; i <= Segments; i++)
        {
            var share = (float)i / Segments;
            _line.SetPoint(i, new(Vector2.Lerp(Vector2.Lerp(from, bend, share), Vector2.Lerp(bend, to, share), share), 0));
        }
    }

    /// <summary>Where the middle of the line comes to rest: the farther the hook is aside, the more it sags.</summary>
    private Vector2 Middle()
    {
        var (tip, hook) = (_tip.Position.AsVector2(), Hook.Position.AsVector2());
        return ((tip + hook) / 2) - new Vector2(0, MathF.Abs(hook.X - tip.X) * Sag);
    }
}
