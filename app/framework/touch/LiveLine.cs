namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>
/// A line from a thing to the child's finger, which joins it to another thing. What belongs together is joined where the finger lets go; from dot
/// to dot a stroke goes on, and however quick it is, it misses nothing on its way. What is joined stays so.
/// </summary>
public sealed class LiveLine : Component, IKnowsNextMoves
{
    /// <summary>How finely the way of the finger is searched, in units.</summary>
    private const float Step = 12;

    /// <summary>As far as a finger is broad it may pass something right, and still reaches it; half as far on its way, where another one would be right, too.</summary>
    private const float FingerBreadth = 60;

    /// <summary>How many units of a line run back in a second.</summary>
    private const float BackSpeed = 780;

    private readonly List<Node> _things = [];
    private readonly List<(Node From, Node To)> _joined = [];
    private readonly List<LineRenderer> _lines = [];
    private LineRenderer? _line;
    private Node? _from, _touched;
    private Vector3 _finger;
    private bool _hasArrived;

    /// <summary>Where the line begins that the child draws now.</summary>
    public Node? From => _from;

    /// <summary>Told of the thing at which a line begins.</summary>
    public event Action<Node>? Began;

    /// <summary>Told of two things that are joined now.</summary>
    public event Action<Node, Node>? Joined;

    /// <summary>
    /// Told where a line began that ends at something wrong, and at what. One that ends beside all things is no answer, unless it has joined nothing and the
    /// stage <c>CountsSlips</c>: then there is nothing at its end.
    /// </summary>
    public event Action<Node, Node?>? Missed;

    /// <summary>Told when a stroke has joined nothing, and ends beside all things.</summary>
    public event Action? Lost;

    /// <summary>Told when a stroke has gone along a line that is there already.</summary>
    public event Action? Retraced;

    /// <summary>Whether a line may begin at a thing, as matters stand.</summary>
    public Func<Node, bool> StartsAt { get; set; } = static _ => true;

    /// <summary>Whether a line may begin there as well, though nobody is shown that.</summary>
    public Func<Node, bool> MayStartAt { get; set; } = static _ => false;

    /// <summary>Whether the first thing belongs to the second.</summary>
    public Func<Node, Node, bool> Joins { get; set; } = static (_, _) => true;

    /// <summary>Whether a stroke may go back along its own lines; else that is a mistake.</summary>
    public bool MayGoBack { get; set; } = true;

    /// <summary>Whether somebody who only touches two things, one after the other, means a line between them, right or wrong.</summary>
    public Func<Node, Node, bool> AreMeant { get; set; } = static (_, _) => false;

    /// <summary>Where a line leaves a thing, or arrives there.</summary>
    public Func<Node, Vector3> Ends { get; set; } = static thing => thing.Position;

    /// <summary>Whether the same stroke goes on from what it has reached: from dot to dot.</summary>
    public bool GoesOn { get; set; }

    /// <summary>Whether things are joined as soon as the finger comes to the second one, however far it goes on: where there is nothing to choose.</summary>
    public bool JoinsInPassing { get; set; }

    /// <summary>Whether a stroke ends at the first thing that doesn't belong there; else it passes over it.</summary>
    public bool IsStrict { get; set; }

    /// <summary>Whether what is joined keeps its line; else a line is seen only while the child draws it.</summary>
    public bool Stays { get; set; } = true;

    public Color Color { get; set; } = Color.Rgb(0xFF8A3C);
    public float Width { get; set; } = 16;
    public int SortingOrder { get; set; } = 5;

    private Interact? Gate => Node.FindAbove<ShareData>()?.currentStageData?.Interact;

    /// <summary>How much of the landscape a finger covers: less where the camera is near.</summary>
    private float Reach => Game.Screen.MainCamera is { } camera ? camera.Size / (Screen.Height / 2) : 1;

    /// <summary>Lets lines begin and end at a thing.</summary>
    public void Add(Node thing)
    {
        _things.Add(thing);
        var touch = thing.Add<DragEventObject>();
        touch.BeginDragPredicate += (_, _) => _from is null && Gate is null or { CanInteractAndNotInteracting: true } && (StartsAt(thing) || MayStartAt(thing));
        touch.OnBeginDragEvent += (pointer, _) => Begin(thing, pointer);
        touch.OnDragEvent += (pointer, _) => Follow(pointer.WorldPosition);
        touch.OnEndDragEvent += (pointer, _) => End(pointer.WorldPosition);
    }

    /// <summary>Ends the stroke where it has arrived: for the next one the child has to lift its finger.</summary>
    public void LetGo()
    {
        _line?.Node.Destroy();
        (_line, _from) = (null, null);
    }

    /// <summary>Tells that the child has only touched a thing. Answers whether it was the second of two between which it means a line: that is drawn, or wrong.</summary>
    public bool Touch(Node thing)
    {
        (var first, _touched) = (_touched, thing);
        if (first is null || !StartsAt(first) || !StartsAt(thing) || !AreMeant(first, thing))
            return false;
        Stroke(first, thing);
        return true;
    }

    /// <summary>The same as a stroke from one thing to another, for whoever only touches both. Answers whether they are joined then.</summary>
    public bool Stroke(Node from, Node to)
    {
        if (AreJoined(from, to))
            return true;
        if (!Joins(from, to))
        {
            Miss(from, to);
            return false;
        }
        _line = Draw(from);
        Join(from, to);
        LetGo();
        return true;
    }

    /// <summary>Wipes all lines, and forgets what was joined.</summary>
    public void StartOver()
    {
        LetGo();
        foreach (var line in _lines)
            line.Node.Destroy();
        _lines.Clear();
        _joined.Clear();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        from start in _things
        where StartsAt(start)
        from end in _things
        where end != start && !AreJoined(start, end) && Joins(start, end)
        select new Move.Drag(start, end);

    private void Begin(Node thing, PointerEvent pointer)
    {
        (_from, _finger, _hasArrived) = (thing, pointer.PressWorldPosition, false);
        _line = Draw(thing);
        Gate?.AddInteractionCount();
        TouchSound.With(() => Began?.Invoke(thing));
        Follow(pointer.WorldPosition);
    }

    private void Follow(Vector3 finger)
    {
        if (GoesOn || JoinsInPassing)
            Pass(finger);
        _line?.SetPoint(1, finger);
    }

    /// <summary>Joins what lies on the way.</summary>
    private void Pass(Vector3 finger)
    {
        var (start, steps) = (_finger, Math.Max(1, (int)MathF.Ceiling(Vector3.Distance(_finger, finger) / Step)));
        _finger = finger;
        for (var i = 1; i <= steps && _from is { } from; i++)
        {
            var point = Vector3.Lerp(start, finger, (float)i / steps);
            var breadth = _things.Count(IsMeant) > 1 ? FingerBreadth / 2 : FingerBreadth;
            if (Near(point, IsMeant, breadth) is { } next)
                Join(from, next);
            else if (IsStrict && At(point, thing => thing != from) is { } other)
                Meet(from, other);

            bool IsMeant(Node thing) => thing != from && !(IsStrict && AreJoined(from, thing)) && Joins(from, thing);
        }
    }

    /// <summary>Comes to a thing that is no next one: back along a line, or wrong.</summary>
    private void Meet(Node from, Node other)
    {
        if (!MayGoBack || !AreJoined(from, other))
        {
            LetGo();
            Miss(from, other);
        }
        else if (GoesOn)
        {
            (_from, _hasArrived) = (other, true);
            _line!.SetPoint(0, Ends(other));
            Retraced?.Invoke();
        }
    }

    private void Join(Node from, Node to)
    {
        (_hasArrived, _touched) = (true, null);
        _joined.Add((from, to));
        _line!.SetPoint(1, Ends(to));
        if (Stays)
            _lines.Add(_line);
        else
            _line.Node.Destroy();
        _line = GoesOn ? Draw(to) : null;
        _from = GoesOn ? to : null;
        Joined?.Invoke(from, to);
    }

    private void End(Vector3 finger)
    {
        var (from, isOver) = (_from, _line is null);
        if (!GoesOn && from is not null && Near(finger, thing => thing != from && Joins(from, thing)) is { } meant)
        {
            Gate?.RemoveInteractionCount();
            Join(from, meant);
            return;
        }
        if (!GoesOn)
            RunBack();
        LetGo();
        Gate?.RemoveInteractionCount();
        // A stroke that goes on may end where it has just arrived.
        if (from is not null && !isOver && At(finger, static _ => true) is var thing && thing != from && !(IsStrict && thing is not null && AreJoined(from, thing)))
            Miss(from, thing);
    }

    /// <summary>A single line that leads nowhere runs back to where it began. When the finger comes down again it is there at once.</summary>
    private void RunBack()
    {
        if (_line is not { } line)
            return;
        var (start, end) = (line.Points[0], line.Points[1]);
        Tween.Between(0, 1, Vector3.Distance(start, end) / BackSpeed, Shorten).Ease(Ease.InOutQuad).On(line.Node).OnComplete(line.Node.Destroy);
        _line = null;

        void Shorten(float done)
        {
            if (done > 0 && Game.Input.IsDown())
                end = start;
            line.SetPoint(1, Vector3.Lerp(end, start, done));
        }
    }

    private void Miss(Node from, Node? to)
    {
        var gate = Gate;
        // Whoever has come from dot to dot only went a little too far.
        if (to is null && _hasArrived && gate is not { CountsSlips: true })
            return;
        if (to is null && gate is { CountsSlips: false })
        {
            TouchSound.WithSlip(() => gate.Slip(null));
            Lost?.Invoke();
            return;
        }
        _touched = null;
        if (gate is not null)
            gate.Chosen = Choice.Reach(from, to, [.. _things.Where(thing => thing != from && !AreJoined(from, thing) && Joins(from, thing))]);
        Missed?.Invoke(from, to);
        if (to is not null)
            return;
        gate?.Take();
        Lost?.Invoke();
    }

    private bool AreJoined(Node one, Node other) => _joined.Contains((one, other)) || _joined.Contains((other, one));

    /// <summary>What is meant there; where the finger is over nothing, also what lies beside it, unless something else is nearer.</summary>
    private Node? Near(Vector3 point, Func<Node, bool> isMeant, float breadth = FingerBreadth) => At(point, isMeant)
        ?? (_things.MinBy(thing => Beside(thing, point)) is { } nearest && Beside(nearest, point) is var gap and > 0 && gap <= breadth * Reach && isMeant(nearest) ? nearest : null);

    private static float Beside(Node thing, Vector3 point) =>
        thing.Get<Collider>() is { IsRunning: true } area ? Vector2.Distance(area.ClosestPoint(point.AsVector2()), point.AsVector2()) : float.PositiveInfinity;

    private Node? At(Vector3 point, Func<Node, bool> isMeant) =>
        _things.Find(thing => thing.Get<Collider>()?.Contains(new(point.X, point.Y)) == true && isMeant(thing));

    private LineRenderer Draw(Node from)
    {
        var line = new Node("line", Node).Add<LineRenderer>(line => (line.Count, line.StartWidth, line.EndWidth, line.Color, line.SortingLayer, line.SortingOrder) = (2, Width, Width, Color, SortingLayers.Object, SortingOrder));
        line.SetPoint(0, Ends(from));
        line.SetPoint(1, Ends(from));
        return line;
    }
}
