namespace Tovana.Modules.Common.BrovanBase;

/// <summary>Four arrows. As long as one is held, somebody or something goes that way, faster and faster, and stays inside an area.</summary>
public sealed class SteerArrows : Component
{
    private const float Size = 140, Apart = 125, LeanDegrees = 9, LeanSpeed = 8;

    private static readonly (Symbol Symbol, Vector2 Way)[] s_ways = [(Symbol.Up, new(0, 1)), (Symbol.Left, new(-1, 0)), (Symbol.Down, new(0, -1)), (Symbol.Right, new(1, 0))];

    /// <summary>What is steered, and where its middle may go.</summary>
    public Node figure = null!;
    public Rect area;

    /// <summary>Its top speed, in units a second, and how fast it reaches that.</summary>
    public float speed = 420, plusSpeed = 900;

    private readonly Dictionary<Vector2, Node> _arrows = [];
    private Vector2 _way;
    private float _nowSpeed;

    /// <summary>Whether an arrow is held.</summary>
    public bool IsMoving => _way != default;

    /// <param name="at">The middle between the arrows, which take 390 by 390.</param>
    public static SteerArrows Add(Node parent, Vector2 at, Node figure, Rect area, int order = 60)
    {
        var node = new Node("arrows", parent) { LocalPosition = new(at, 0) };
        return node.Add<SteerArrows>(own =>
        {
            (own.figure, own.area) = (figure, area);
            foreach (var (symbol, way) in s_ways)
            {
                var arrow = node.Picture(Things.Button(symbol, Colors.Blue, Size), way * Apart, order: order).Node;
                arrow.Area(new(Size));
                arrow.Add<SteerArrow>(touch => (touch.arrows, touch.way) = (own, way));
                own._arrows[way] = arrow;
            }
        });
    }

    /// <summary>Which arrow leads to a place, and for how long: the longer way first.</summary>
    public Move MoveTo(Vector2 place)
    {
        var way = place - figure.Position.AsVector2();
        var (far, direction) = MathF.Abs(way.X) > MathF.Abs(way.Y) ? (MathF.Abs(way.X), new Vector2(MathF.Sign(way.X), 0)) : (MathF.Abs(way.Y), new Vector2(0, MathF.Sign(way.Y)));
        var run = speed * speed / (2 * plusSpeed);
        return new Move.Hold(_arrows[direction], far < run ? MathF.Sqrt(2 * far / plusSpeed) : (speed / plusSpeed) + ((far - run) / speed));
    }

    /// <summary>Stays where it is.</summary>
    public void Stop() => (_way, _nowSpeed) = (default, 0);

    internal void Press(Vector2 way) => (_way, _nowSpeed) = (way, 0);

    protected override void OnDisable() => Stop();

    protected override void OnUpdate()
    {
        if (Interact.Above(Node) is { CanInteract: false })
            Stop();
        var step = Game.Clock.Step;
        figure.LocalAngles = new(0, 0, float.Lerp(figure.LocalAngles.Z, -_way.X * LeanDegrees, MathF.Min(1, LeanSpeed * step)));
        if (!IsMoving)
            return;
        _nowSpeed = MathF.Min(speed, _nowSpeed + (plusSpeed * step));
        var to = Vector2.Clamp(figure.Position.AsVector2() + (_way * _nowSpeed * step), new(area.Left, area.Bottom), new(area.Right, area.Top));
        figure.Position = new(to, figure.Position.Z);
    }
}
