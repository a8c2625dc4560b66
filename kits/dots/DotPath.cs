namespace Tovana.Modules.Dots;

/// <summary>
/// Numbered dots that a child joins in their order: with strokes from the dot reached last, or by tapping the next one. Where there are goals, both may
/// lead on to <see cref="targetNumberIndex"/>, and whatever is passed is joined, too.
/// </summary>
public sealed class DotPath : Component
{
    private const float LineWidth = 12, GuideWidth = 7, Beside = 50;

    /// <summary>Whoever ends a stroke so many dots beside the last one hasn't just gone a little too far.</summary>
    private const float Astray = 2;

    private readonly List<LineRenderer> _dashes = [];
    private LineRenderer _guideLine = null!;
    private LiveLine _line = null!;
    private Node? _follower;

    /// <summary>Whether the present stroke has come to its end, or was answered already.</summary>
    private bool _isAnswered;

    /// <summary>The last dot that the present stroke can reach.</summary>
    public int targetNumberIndex;

    /// <summary>How far it is from goal to goal.</summary>
    public int step;

    /// <summary>Told of each dot that becomes the current one; those that were passed are joined with it.</summary>
    public event Action<PathDot>? OnActiveDot;

    /// <summary>Told of a tap that leaves out a dot where each counts, with the dot that was tapped, and when a stroke ends beside all dots.</summary>
    public event Action<PathDot?>? OnWrong;

    /// <summary>Told of a stroke that has passed by just one dot where each counts. That is no mistake either.</summary>
    public event Action? LeftOut;

    /// <summary>Told of a stroke that has joined some dots, and then leads far away from them; where each counts, also of one that only goes along what is drawn already. That is no mistake either.</summary>
    public event Action? Strayed;

    /// <summary>Told of a tap that joins nothing, and is no mistake.</summary>
    public event Action? Touched;

    /// <summary>Whether a stroke is wrong, too, that ends at a dot to which it can't lead yet.</summary>
    public bool IsExact { get; set; }

    public IReadOnlyList<PathDot> Dots { get; private set; } = [];

    /// <summary>Where the next stroke begins.</summary>
    public PathDot? CurrentDot { get; private set; }

    /// <summary>The one after it, or null where the present run ends.</summary>
    public PathDot? NextDot => CurrentDot is { index: var index } && index < Math.Min(targetNumberIndex, LastNumberIndex) ? Dots[index + 1] : null;

    public int LastNumberIndex => Dots.Count - 1;

    /// <summary>From one dot to the next, where they are nearest to each other.</summary>
    private float Apart => Dots.Zip(Dots.Skip(1), static (dot, next) => Vector3.Distance(dot.Node.LocalPosition, next.Node.LocalPosition)).Min();

    private bool HasGoals => step <= LastNumberIndex;

    /// <param name="way">From <see cref="DotWay"/>.</param>
    /// <param name="startNumber">What is written on the first dot.</param>
    /// <param name="step">Every so many numbers there is a goal.</param>
    /// <param name="look">What each dot lies on: a white shape that gets the colour. Without it the dots are round.</param>
    public static DotPath Add(Node parent, IReadOnlyList<Vector2> way, int startNumber, int step, float size, Color color, Picture? look = null, int order = 10)
    {
        var path = new Node("dots", parent).Add<DotPath>();
        path.step = path.targetNumberIndex = step;
        path._guideLine = path.Line(way, Color.White.WithAlpha(0.75f), GuideWidth, order);
        path.Dots = [.. way.Where(static (_, i) => i % DotWay.StepsBetween == 0).Select((at, i) =>
            PathDot.Add(path.Node, i, startNumber + i, startNumber + i > 0 && (startNumber + i) % step == 0, at, size, color, look, order + 3))];
        for (var i = 0; i < path.LastNumberIndex; i++)
            path.AddDash(way, i, color, order + 1);
        // Where the way goes round, the last piece leads back to the first dot.
        if (way.Count % DotWay.StepsBetween == 0)
            path.AddDash([.. way, way[0]], path.LastNumberIndex, color, order + 1);
        path.Wire(color, order + 2);
        return path;
    }

    /// <summary>Lets the child begin at the first dot.</summary>
    public void Begin()
    {
        CurrentDot = Dots[0];
        CurrentDot.Reach();
    }

    /// <summary>Strokes may begin at somebody, too, who goes after the child's finger: a child takes along whom it shall lead.</summary>
    public void BeginsAt(Node follower)
    {
        _follower = follower;
        AddStart(follower);
    }

    /// <summary>Joins all up to this dot.</summary>
    public void SetActiveDot(int index)
    {
        for (var i = CurrentDot?.index ?? 0; i < index; i++)
        {
            _dashes[i].Node.IsSwitchedOn = true;
            Dots[i + 1].Reach();
        }
        CurrentDot = Dots[index];
        if (NextDot is null)
        {
            _isAnswered = true;
            _line.LetGo();
        }
        OnActiveDot?.Invoke(CurrentDot);
    }

    /// <summary>Opens the way to the next goal.</summary>
    public void GoOn() => targetNumberIndex = Math.Min(targetNumberIndex + step, LastNumberIndex);

    /// <summary>Lets dots and lines vanish.</summary>
    public void CompleteSequence(float seconds = 0.5f)
    {
        foreach (var dot in Dots)
            dot.FadeOut(seconds);
        foreach (var line in _dashes)
            line.FadeTo(0, seconds);
        _guideLine.FadeTo(0, seconds);
    }

    /// <summary>The piece that leads from the last dot back to the first one.</summary>
    public void Close() => _dashes[^1].Node.IsSwitchedOn = true;

    private void Wire(Color color, int order)
    {
        _line = Node.Add<LiveLine>(line => (line.GoesOn, line.Stays, line.Color, line.Width, line.SortingOrder) = (true, false, color, LineWidth, order));
        // Whoever begins at the next one has joined it, too.
        _line.StartsAt = thing => thing == CurrentDot?.Node || thing == NextDot?.Node || (thing == _follower && NextDot is not null);
        // Whoever begins anew farther back goes along the line, and on. Whoever begins too far ahead hears that at the end of the stroke.
        _line.MayStartAt = thing => NextDot is not null && (IsBehind(thing) || !HasGoals);
        _line.Began += thing =>
        {
            _isAnswered = false;
            if (thing == NextDot?.Node)
                SetActiveDot(NextDot.index);
        };
        _line.Joins = (from, to) => !(from.Get<PathDot>()?.index > CurrentDot?.index) && to.Get<PathDot>() is { } dot && CanReach(dot);
        _line.Joined += (_, to) => SetActiveDot(to.Get<PathDot>()!.index);
        var reach = Apart / 2;
        _line.Missed += (from, thing) =>
        {
            _isAnswered = true;
            // Whoever lets go on the walker hasn't led it anywhere yet.
            if (thing is not null && thing == _follower)
                NextDot?.Node.Pulse();
            // Whoever has begun too far ahead hears which one comes next, wherever the stroke ends.
            else if (from.Get<PathDot>() is { } start && start.index > CurrentDot?.index)
            {
                NextDot?.Node.Pulse();
                Strayed?.Invoke();
            }
            // Whoever stops just beside the dot where the line has arrived has only rested there, and whoever has missed just one only wanted to go on too fast.
            else if (thing?.Get<PathDot>() is { } dot && (!IsExact || (IsBehind(from) && dot.index <= CurrentDot?.index)))
            {
                // Whoever only goes along what is drawn already, or back, learns how it goes on.
                if (dot.index > NextDot?.index + 1 || (HasGoals && dot.index <= CurrentDot?.index))
                    Touch(dot);
                else
                {
                    NextDot?.Node.Pulse();
                    if (!HasGoals && dot.index > NextDot?.index)
                        LeftOut?.Invoke();
                    else if (!HasGoals && dot.Node != from)
                        Strayed?.Invoke();
                }
            }
            else if (thing is not null || Vector3.Distance(Game.Screen.MainCamera!.ScreenToWorld(Game.Input.Position), from.Position) > reach + Beside)
                Err(thing?.Get<PathDot>());
        };
        foreach (var dot in Dots)
        {
            dot.Node.Add<CircleCollider>(area => (area.Radius, area.IsTrigger) = (reach, true));
            AddStart(dot.Node);
            dot.Node.Add<ClickableObject>(touch =>
            {
                touch.ClickPredicate += (_, _) => CurrentDot is not null && Interact.Above(Node) is null or { CanInteractAndNotInteracting: true };
                touch.OnClick += (_, _) => Touch(dot);
            });
        }
    }

    private void AddStart(Node thing)
    {
        _line.Add(thing);
        thing.Get<DragEventObject>()!.OnEndDragEvent += (pointer, _) =>
        {
            if (!_isAnswered && NextDot is not null && CurrentDot is { } current && Vector3.Distance(pointer.WorldPosition, current.Node.Position) > Astray * Apart)
                Strayed?.Invoke();
        };
    }

    private bool IsBehind(Node thing) => thing.Get<PathDot>()?.index < CurrentDot?.index;

    private bool CanReach(PathDot dot) => HasGoals ? dot.index > CurrentDot?.index && dot.index <= targetNumberIndex : dot == NextDot;

    private void Touch(PathDot dot)
    {
        Interact.Above(Node)?.ClickInteraction();
        if (CanReach(dot))
            SetActiveDot(dot.index);
        else if (!HasGoals && dot.index > CurrentDot!.index)
            Err(dot);
        else
        {
            Touched?.Invoke();
            dot.Node.Pulse();
        }
    }

    /// <summary>Whoever has chosen another dot is asked which one comes after the last.</summary>
    private void Err(PathDot? dot)
    {
        if (dot is not null)
            Interact.Above(Node)?.Choose(dot.number, NextDot?.number, CurrentDot?.number);
        OnWrong?.Invoke(dot);
    }

    private void AddDash(IReadOnlyList<Vector2> way, int index, Color color, int order)
    {
        var dash = Line([.. way.Skip(index * DotWay.StepsBetween).Take(DotWay.StepsBetween + 1)], color, LineWidth, order);
        dash.Node.IsSwitchedOn = false;
        _dashes.Add(dash);
    }

    private LineRenderer Line(IReadOnlyList<Vector2> way, Color color, float width, int order) => new Node("way", Node).Add<LineRenderer>(line =>
    {
        (line.FollowsNode, line.StartWidth, line.EndWidth, line.Color, line.SortingLayer, line.SortingOrder) = (true, width, width, color, SortingLayers.Object, order);
        line.SetPoints([.. way.Select(static point => new Vector3(point, 0))]);
    });
}
