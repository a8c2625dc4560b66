namespace Tovana.Modules.Dots;

/// <summary>
/// Numbered dots that a child joins in their order: with strokes from the dot reached last, or by tapping the next one. Where there are goals, both may
/// lead on to <see cref="targetNumberIndex"/>, and whatever is passed is joined, too.
/// </summary>
public sealed class DotPath : Component
{
    private const float LineWidth = 12, GuideWidth = 7;

    private readonly List<LineRenderer> _dashes = [];
    private LineRenderer _guideLine = null!;
    private LiveLine _line = null!;
    private Node? _follower;

    /// <summary>The last dot that the present stroke can reach.</summary>
    public int targetNumberIndex;

    /// <summary>How far it is from goal to goal.</summary>
    public int step;

    /// <summary>Told of each dot that becomes the current one; those that were passed are joined with it.</summary>
    public event Action<PathDot>? OnActiveDot;

    /// <summary>
    /// Told when a stroke ends away from the dot that it has reached last, and of a tap that leaves out a dot where each counts; with the dot that was chosen
    /// before its turn, if any.
    /// </summary>
    public event Action<PathDot?>? OnWrong;

    /// <summary>Told of a tap that joins nothing, and is no mistake.</summary>
    public event Action? Touched;

    /// <summary>Whether a stroke is wrong, too, that ends at another dot. Where there are no goals it always is.</summary>
    public bool IsExact { get; set; }

    /// <summary>Whether the first stroke may also begin at the second dot.</summary>
    public bool MayBeginAtSecond { get; set; }

    /// <summary>So far beside the dot that it has reached last a stroke may end.</summary>
    public float Margin { get; set; }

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
        _line.Add(follower);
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
            _line.LetGo();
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
        _line.StartsAt = thing => thing == CurrentDot?.Node || (thing == _follower && NextDot is not null);
        _line.MayStartAt = thing => MayBeginAtSecond && CurrentDot is { index: 0 } && thing == NextDot?.Node;
        _line.Began += thing =>
        {
            if (thing == NextDot?.Node)
                SetActiveDot(NextDot.index);
        };
        _line.Joins = (_, to) => to.Get<PathDot>() is { } dot && CanReach(dot);
        _line.Joined += (_, to) => SetActiveDot(to.Get<PathDot>()!.index);
        var reach = Apart / 2;
        _line.Missed += (from, thing) =>
        {
            // Whoever lets go on the walker hasn't led it anywhere yet.
            if (thing is not null && thing == _follower)
                NextDot?.Node.Pulse();
            else if (thing?.Get<PathDot>() is { } dot && HasGoals && !IsExact)
                Touch(dot);
            else if (Vector3.Distance(Game.Screen.MainCamera!.ScreenToWorld(Game.Input.Position), from.Position) > reach + Margin)
                Err(thing?.Get<PathDot>() is { } other && other.index > CurrentDot?.index ? other : null);
        };
        foreach (var dot in Dots)
        {
            dot.Node.Add<CircleCollider>(area => (area.Radius, area.IsTrigger) = (reach, true));
            _line.Add(dot.Node);
            dot.Node.Add<ClickableObject>(touch =>
            {
                touch.ClickPredicate += (_, _) => CurrentDot is not null && Interact.Above(Node) is null or { CanInteractAndNotInteracting: true };
                touch.OnClick += (_, _) => Touch(dot);
            });
        }
    }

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
