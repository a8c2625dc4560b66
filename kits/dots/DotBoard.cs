namespace Tovana.Modules.Dots;

/// <summary>
/// Dots without numbers, which a child joins to each other. Which belong together, <see cref="Joins"/> tells; a stroke ends at the first wrong one.
/// A hand can draw a way before the child's eyes.
/// </summary>
public sealed class DotBoard : Component
{
    private const float StepSeconds = 0.7f, LookSeconds = 0.7f, ShineSeconds = 0.6f;

    private readonly List<LineRenderer> _shown = [];
    private readonly HashSet<SpriteRenderer> _joined = [];
    private SpriteRenderer[] _dots = [];
    private DotBoardLook _look = null!;
    private LiveLine _line = null!;
    private LectureHandGuide? _hand;
    private SpriteRenderer? _held;

    /// <summary>Told of two dots that the child has joined.</summary>
    public event Action<int, int>? Joined;

    /// <summary>Told of two dots that don't belong together. Whoever lets go beside all dots has joined nothing.</summary>
    public event Action<int, int>? Missed;

    /// <summary>Told when a stroke has joined nothing, and ends beside all dots.</summary>
    public event Action? Lost
    {
        add => _line.Lost += value;
        remove => _line.Lost -= value;
    }

    /// <summary>Told when a stroke begins.</summary>
    public event Action<Node>? Began
    {
        add => _line.Began += value;
        remove => _line.Began -= value;
    }

    /// <summary>Told of a dot that is only tapped. It shines for a moment.</summary>
    public event Action? Touched;

    /// <summary>Told when the child goes along a line that it has drawn already.</summary>
    public event Action? Retraced
    {
        add => _line.Retraced += value;
        remove => _line.Retraced -= value;
    }

    /// <summary>Told whenever the hand has reached a dot, and whether its way begins there.</summary>
    public event Action<bool>? Shown;

    /// <summary>Whether a line leads from the first dot to the second, as matters stand.</summary>
    public Func<int, int, bool> Joins { get; set; } = static (_, _) => true;

    /// <inheritdoc cref="LiveLine.MayGoBack"/>
    public bool MayGoBack { get => _line.MayGoBack; set => _line.MayGoBack = value; }

    /// <summary>Where the dots are in the world.</summary>
    public IReadOnlyList<Vector3> Places => [.. _dots.Select(static dot => dot.Node.Position)];

    /// <summary>Whether the child may begin at a dot, as matters stand; else it doesn't answer.</summary>
    public Func<int, bool> StartsAt { get; set; } = static _ => true;

    /// <param name="places">Where the dots are, seen from the parent.</param>
    public static DotBoard Add(Node parent, IEnumerable<Vector2> places, DotBoardLook look)
    {
        var board = new Node("dots", parent).Add<DotBoard>();
        board._look = look;
        board._dots = [.. places.Select((at, i) => board.AddDot(at, i))];
        board.Wire();
        return board;
    }

    /// <summary>Whoever begins a line at a thing beside a dot means that dot.</summary>
    public void AlsoStartsAt(Node thing, int dot)
    {
        var start = _dots[dot].Node.Get<DragEventObject>()!;
        thing.Add<DragEventObject>(pull =>
        {
            pull.BeginDragPredicate += (finger, _) => start.CanBeginDrag(finger);
            pull.OnBeginDragEvent += (finger, _) => start.OnBeginDrag(finger);
            pull.OnDragEvent += (finger, _) => start.OnDrag(finger);
            pull.OnEndDragEvent += (finger, _) => start.OnEndDrag(finger);
        });
    }

    /// <summary>Draws a way from dot to dot, leaves it for a moment, and wipes it; at once, when the token is cancelled.</summary>
    /// <param name="andBack">Whether the hand then draws it once more from the other end.</param>
    public async Task Show(LectureHandGuide hand, IReadOnlyList<int> way, CancellationToken token, bool andBack = false)
    {
        Clear();
        hand.Stop();
        Draw(hand.ShowAt(Place(way[0])), way);
        if (andBack)
            Draw(hand.AppendCallback(Wipe).Show(), [.. way.Reverse()]);
        try
        {
            await hand.SequenceToUniTask(token);
        }
        finally
        {
            Wipe();
        }
    }

    /// <summary>Wipes all that is drawn.</summary>
    public void Clear()
    {
        _line.StartOver();
        _joined.Clear();
        Wipe();
    }

    /// <summary>Draws a wrong line, until <see cref="Forgive"/> or <see cref="Clear"/> wipes it.</summary>
    /// <param name="alsoDots">Whether its dots take the same color, until <see cref="Clear"/>.</param>
    public void Blame(int from, int to, bool alsoDots = false)
    {
        var line = Draw(from, _look.Wrong);
        line.SetPoint(1, Place(to));
        _shown.Add(line);
        if (!alsoDots)
            return;
        _held = null;
        (_dots[from].Color, _dots[to].Color) = (_look.Wrong, _look.Wrong);
    }

    /// <summary>Wipes a wrong line.</summary>
    public void Forgive()
    {
        _shown[^1].Node.Destroy();
        _shown.RemoveAt(_shown.Count - 1);
    }

    /// <summary>Ends the stroke: for the next line the child has to lift its finger.</summary>
    public void LetGo() => _line.LetGo();

    protected override void OnUpdate()
    {
        if (_hand is { } hand)
            _shown[^1].SetPoint(1, hand.Node.Position);
        Hold(Array.Find(_dots, dot => dot.Node == _line.From));
        if (!Game.Input.WentUp())
            return;
        foreach (var drawn in Node.FindAll<LineRenderer>().Except(_shown))
            drawn.Color = _look.Line;
    }

    /// <summary>The dot at which the child draws has the color of its line.</summary>
    private void Hold(SpriteRenderer? dot)
    {
        if (dot == _held)
            return;
        if (_held is not null && !_joined.Contains(_held))
            _held.Color = _look.Dot;
        _held = dot;
        dot?.Color = _look.Line;
    }

    private SpriteRenderer AddDot(Vector2 at, int index)
    {
        var dot = Node.Picture(s_dot, at, _look.Size, _look.Order + 1);
        dot.Node.Name = $"dot {index}";
        dot.Color = _look.Dot;
        dot.Node.Area(new(_look.Reach));
        return dot;
    }

    private void Wire()
    {
        _line = Node.Add<LiveLine>(line => (line.GoesOn, line.IsStrict, line.Color, line.Width, line.SortingOrder) = (true, true, _look.Fresh, _look.Width, _look.Order));
        foreach (var dot in _dots)
        {
            _line.Add(dot.Node);
            dot.Node.Add<ClickableObject>(touch =>
            {
                touch.ClickPredicate += (_, _) => StartsAt(IndexOf(dot.Node));
                touch.ClickPredicate += (_, _) => Interact.Above(Node) is null or { CanInteractAndNotInteracting: true };
                touch.OnClick += (_, _) => Touch(dot).Forget();
            });
        }
        _line.Joins = (from, to) => Joins(IndexOf(from), IndexOf(to));
        _line.StartsAt = dot => StartsAt(IndexOf(dot));
        _line.Joined += (from, to) =>
        {
            foreach (var dot in new[] { _dots[IndexOf(from)], _dots[IndexOf(to)] })
            {
                dot.Color = _look.Line;
                _joined.Add(dot);
            }
            Joined?.Invoke(IndexOf(from), IndexOf(to));
        };
        _line.Missed += (from, to) =>
        {
            if (to is not null)
                Missed?.Invoke(IndexOf(from), IndexOf(to));
        };
    }

    private async Task Touch(SpriteRenderer dot)
    {
        Interact.Above(Node)?.ClickInteraction();
        Touched?.Invoke();
        dot.Node.Pulse();
        dot.Color = _look.Line;
        await Wait.Seconds(ShineSeconds, Lifetime.Token);
        if (!_joined.Contains(dot))
            dot.Color = _look.Dot;
    }

    /// <summary>Wipes what the child hasn't drawn itself.</summary>
    private void Wipe()
    {
        _hand = null;
        // When the child leaves, they may be gone already.
        foreach (var line in _shown.Where(static line => line.IsAlive))
            line.Node.Destroy();
        _shown.Clear();
        foreach (var dot in _dots.Where(dot => !_joined.Contains(dot)))
            dot.Color = _look.Dot;
    }

    private int IndexOf(Node dot) => Array.FindIndex(_dots, own => own.Node == dot);

    private Vector3 Place(int dot) => _dots[dot].Node.Position;

    private void Draw(LectureHandGuide hand, IReadOnlyList<int> way)
    {
        hand.AppendCallback(() => Reach(way[0], isStart: true));
        foreach (var (from, to) in way.Zip(way.Skip(1)))
            hand.AppendCallback(() => Follow(hand, from)).Move(Place(to), StepSeconds).AppendCallback(() => Reach(to));
        hand.Delay(LookSeconds).Hide();
    }

    private void Reach(int dot, bool isStart = false)
    {
        if (_hand is not null)
            _shown[^1].SetPoint(1, Place(dot));
        _hand = null;
        _dots[dot].Color = _look.Line;
        _dots[dot].Node.Pulse();
        Shown?.Invoke(isStart);
    }

    private void Follow(LectureHandGuide hand, int from)
    {
        _shown.Add(Draw(from, _look.Line));
        _hand = hand;
    }

    private LineRenderer Draw(int from, Color color)
    {
        var line = new Node("line", Node).Add<LineRenderer>(line =>
            (line.Count, line.StartWidth, line.EndWidth, line.Color, line.SortingLayer, line.SortingOrder) = (2, _look.Width, _look.Width, color, SortingLayers.Object, _look.Order));
        line.SetPoint(0, Place(from));
        line.SetPoint(1, Place(from));
        return line;
    }

    private static readonly Picture s_dot = Picture.Draw("dot to join", 92, 92, static p =>
    {
        p.Fill(Shape.Circle(44), Color.White.WithAlpha(0.35f));
        p.Fill(Shape.Circle(37), Colors.Ink.WithAlpha(0.3f));
        p.Fill(Shape.Circle(32), Color.White);
    });
}
