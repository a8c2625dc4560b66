namespace Tovana.Modules.Common.BrovanBase;

/// <summary>
/// Arrows, four unless the scene asks for fewer. As long as one is held, somebody or something goes that way, faster and faster, and stays
/// inside an area; two at once lead between them. Let go, it comes to rest softly.
/// </summary>
public sealed class SteerArrows : Component
{
    private const float Size = 140, Apart = 125, LeanDegrees = 20, LeanSpeed = 8, Stretch = 0.14f, Brake = 2000;

    /// <summary>An arrow that is only tapped leads on for so long, too: one sees where to.</summary>
    private const float LeastSeconds = 0.3f;

    private static readonly (Symbol Symbol, Vector2 Way)[] s_ways = [(Symbol.Up, new(0, 1)), (Symbol.Left, new(-1, 0)), (Symbol.Down, new(0, -1)), (Symbol.Right, new(1, 0))];

    /// <summary>What is steered, and where its middle may go.</summary>
    public Node figure = null!;
    public Rect area;

    /// <summary>Its top speed, in units a second, and how fast it reaches that.</summary>
    public float speed = 420, plusSpeed = 900;

    /// <summary>Whether only the arrow that was pressed last leads, from rest, and all stands still as soon as one is let go.</summary>
    public bool stopsAtOnce;

    private readonly Dictionary<Vector2, Node> _arrows = [];
    private readonly List<Vector2> _held = [];
    private float _nowSpeed, _pushed;
    private Vector2 _lean, _course;

    /// <summary>Whether several fingers count without them.</summary>
    private bool _isMultiTouch;

    /// <summary>Told of an arrow that the child begins to hold: its way, such as (0, 1), and where it is.</summary>
    public event Action<Vector2, Node>? Pressed;

    /// <summary>Where it goes now, as long as an arrow is held; a way of length 1.</summary>
    public Vector2 Way { get; private set; }

    /// <summary>Whether an arrow is held.</summary>
    public bool IsMoving => Way != default;

    /// <param name="at">The middle between the arrows, which take 390 by 390.</param>
    /// <param name="ways">The ways for which there is an arrow, such as (0, 1); all four unless some are named.</param>
    public static SteerArrows Add(Node parent, Vector2 at, Node figure, Rect area, int order = 60, params IReadOnlyList<Vector2> ways)
    {
        var node = new Node("arrows", parent) { LocalPosition = new(at, 0) };
        return node.Add<SteerArrows>(own =>
        {
            (own.figure, own.area) = (figure, area);
            foreach (var (symbol, way) in s_ways.Where(one => ways.Count == 0 || ways.Contains(one.Way)))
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
        var there = place - figure.Position.AsVector2();
        var (way, arrow) = _arrows.MaxBy(one => Vector2.Dot(one.Key, there));
        var far = MathF.Max(0, Vector2.Dot(way, there));
        // It may still go on a little then.
        var gain = plusSpeed * (stopsAtOnce ? 1 : 1 + (plusSpeed / Brake));
        var (toTop, run) = (speed / plusSpeed, gain * speed * speed / (2 * plusSpeed * plusSpeed));
        return new Move.Hold(arrow, far < run ? MathF.Sqrt(2 * far / gain) : toTop + ((far - run) / speed));
    }

    /// <summary>Stays where it is.</summary>
    public void Stop()
    {
        _held.Clear();
        (Way, _nowSpeed, _pushed) = (default, 0, 0);
    }

    internal void Press(Vector2 way)
    {
        if (stopsAtOnce)
            Stop();
        else if (!IsMoving)
            _nowSpeed = 0;
        _held.Add(way);
        Turn();
        // It may be let go before the next frame.
        if (IsMoving)
            _course = Way;
        _pushed = stopsAtOnce ? 0 : LeastSeconds;
        Pressed?.Invoke(way, _arrows[way]);
    }

    internal void Release(Vector2 way)
    {
        if (stopsAtOnce)
            Stop();
        _held.Remove(way);
        Turn();
    }

    private void Turn()
    {
        var sum = _held.Aggregate(Vector2.Zero, static (sum, way) => sum + way);
        Way = sum == default ? default : Vector2.Normalize(sum);
    }

    protected override void OnEnable() => _isMultiTouch = Game.Input.IsMultiTouch;

    protected override void OnDisable()
    {
        Stop();
        Game.Input.IsMultiTouch = _isMultiTouch;
    }

    protected override void OnUpdate()
    {
        var isOpen = Interact.Above(Node) is not { CanInteract: false };
        // One may steer with both thumbs.
        Game.Input.IsMultiTouch = isOpen;
        if (!isOpen)
            Stop();
        var step = Game.Clock.Step;
        _lean = Vector2.Lerp(_lean, Way, MathF.Min(1, LeanSpeed * step));
        figure.LocalAngles = new(0, 0, -_lean.X * LeanDegrees);
        figure.LocalScale = new(1, 1 + (_lean.Y * Stretch), 1);
        if (IsMoving)
            _course = Way;
        _pushed -= step;
        if (IsMoving || (_pushed > 0 && _held.Count == 0))
            _nowSpeed = MathF.Min(speed, _nowSpeed + (plusSpeed * step));
        else
            _nowSpeed = MathF.Max(0, _nowSpeed - (Brake * step));
        if (_nowSpeed == 0)
            return;
        var to = Vector2.Clamp(figure.Position.AsVector2() + (_course * _nowSpeed * step), new(area.Left, area.Bottom), new(area.Right, area.Top));
        figure.Position = new(to, figure.Position.Z);
    }
}
