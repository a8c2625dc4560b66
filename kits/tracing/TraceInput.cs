namespace Tovana.Modules.Assets.Trace;

/// <summary>
/// Lets the child take the handle along a figure. The handle never leaves the line: the finger pulls it along, however fast it is and however much
/// it trembles.
/// </summary>
public sealed partial class TraceInput : Component, IKnowsNextMoves
{
    /// <summary>How finely the way of the finger is followed between two frames, in units.</summary>
    private const float Step = 12;

    /// <summary>What a finger may cut off at a sharp bend, and what may be drawn the wrong way at the start of a stroke.</summary>
    private const float Slack = 90, StartSlack = 70;

    /// <summary>A handle taken at its edge comes below the finger on such a way.</summary>
    private const float GripWay = 150;

    /// <summary>A finger that lets go farther from the handle has left the line. Whoever only touches the handle's edge is nearer.</summary>
    private const float Off = 130;

    /// <summary>So far a finger goes before it has set out; less may be a tremble.</summary>
    private const float FirstWay = 30;

    private const float GlideSeconds = 0.4f;

    public GeometryContainer GeometryContainer = null!;
    public TracePainter TracePainter = null!;

    /// <summary>Whether the handle can be taken back, too; then it is never done.</summary>
    public bool canMoveTwoWays;

    /// <summary>Whether a closed line goes round where the finger sets out to; else only in the order of its points.</summary>
    public bool goesEitherWay;

    /// <summary>Whoever strays farther from the handle has to take it anew.</summary>
    public float reach = float.PositiveInfinity;

    /// <summary>So much may be missing at the end of a stroke, but never more than a quarter of it.</summary>
    public float endSlack = 70;

    /// <summary>So near a point the handle counts as being there.</summary>
    public float pointSlack = 1;

    private readonly List<(float Progress, Action Call)> _marks = [];
    private int _stroke;
    private float _distance, _taken;
    private int? _finger;
    private Vector3 _place, _grip;
    private bool _isGliding, _isUndecided;

    /// <summary>The child has taken the handle.</summary>
    public event Action? OnGeometryStart;

    /// <summary>Told whether the child goes round clockwise, when it sets out on a line that <see cref="goesEitherWay"/>.</summary>
    public event Action<bool>? OnSetOut;

    /// <summary>Told how much is traced, whenever that changes.</summary>
    public event Action<float>? OnProgress;

    /// <summary>The child has let go of it on the way.</summary>
    public event Action? OnGeometryCancel;

    /// <summary>A point of a route is passed, or a stroke is done.</summary>
    public event Action? OnGeometryFinish;

    public event Action? OnAllGeometryFinish;

    /// <summary>The child has touched something else while the handle waits.</summary>
    public event Action? OnDownWrongArea;

    /// <summary>The finger has gone on where there is no line: it has let go far from the handle, or strayed out of its reach.</summary>
    public event Action? OnLeftLine;

    /// <summary>The child has let go of the handle where it took it, as if it were a button to press.</summary>
    public event Action? OnOnlyTouched;

    /// <summary>Nobody holds the handle any more, for whatever reason.</summary>
    public event Action? OnUpBrshObject;

    public bool IsHeld => _finger is not null;

    /// <summary>How much is traced, from 0 to 1; setting it takes handle and colour there.</summary>
    public float Progress
    {
        get => (GeometryContainer.Strokes.Take(_stroke).Sum(static stroke => stroke.Length) + _distance) / GeometryContainer.Length;
        set
        {
            (_stroke, _distance) = GeometryContainer.Find(value);
            Show();
        }
    }

    public bool IsFinished => !canMoveTwoWays && _stroke == GeometryContainer.Strokes.Count - 1 && _distance >= Current.Length;

    /// <summary>The progress at the last point that was passed: so much can't get lost.</summary>
    public float LastPoint => Progress - ((_distance - Current.Points.LastOrDefault(point => point <= _distance + 1)) / GeometryContainer.Length);

    public bool IsAtPoint => Current.Points.Any(point => MathF.Abs(point - _distance) <= pointSlack);

    /// <summary>Where the finger is in the world that holds the handle, or null.</summary>
    public Vector3? Finger => IsHeld ? GeometryContainer.Node.ToWorld(_place) : null;

    internal bool MayTake => IsRunning && !IsHeld && !_isGliding && !IsFinished && Gate is null or { CanInteractAndNotInteracting: true };

    private Interact? Gate => Interact.Above(Node);

    private Track Current => GeometryContainer.Strokes[_stroke];

    /// <summary>Calls this once, as soon as so much is traced.</summary>
    public void OnReach(float progress, Action call) => _marks.Add((progress, call));

    /// <summary>The finger that holds another handle goes on with this one, as at a fork.</summary>
    public void TakeOver(TraceInput other)
    {
        if (other is not { _finger: { } finger, Finger: { } place })
            return;
        other.LetGo();
        Hold(finger, GeometryContainer.Node.ToLocal(place));
    }

    /// <summary>Lets go of the handle, as if the child did.</summary>
    public void CallOnUp()
    {
        if (!IsHeld)
            return;
        LetGo();
        OnGeometryCancel?.Invoke();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        MayTake ? [new Move.Trace(GeometryContainer.Rest(_stroke, _distance))] : [];

    internal void Take(PointerEvent pointer)
    {
        if (MayTake)
            Hold(Math.Max(0, pointer.Pointer), ToFigure(pointer.Position));
    }

    protected override void OnStart() => Show();

    protected override void OnUpdate()
    {
        if (_finger is { } finger)
        {
            var touch = Game.Input.Touches.FirstOrDefault(touch => touch.Finger == finger, new(finger, TouchPhase.Ended, default, default));
            if (touch.Position != default)
                Follow(ToFigure(touch.Position));
            if (touch.Phase == TouchPhase.Ended && IsHeld)
                GiveUp(hasLeft: Vector3.Distance(_place, Current.At(_distance).Place) > Off);
        }
        else if (Game.Input.WentDown() && MayTake)
            OnDownWrongArea?.Invoke();
    }

    protected override void OnDisable() => CallOnUp();

    private void GiveUp(bool hasLeft)
    {
        var hasStayed = MathF.Abs(Progress - _taken) * GeometryContainer.Length < FirstWay;
        CallOnUp();
        if (hasLeft && !HasTurnedBack)
            OnLeftLine?.Invoke();
        else if (hasStayed && !hasLeft)
            OnOnlyTouched?.Invoke();
        if (hasStayed)
            Gate?.Stray();
    }

    /// <summary>Whether the finger is on the line, but where that is traced already: it only hears what there is to do.</summary>
    private bool HasTurnedBack
    {
        get
        {
            for (var traced = 0f; traced < _distance; traced += FirstWay)
                if (Vector3.Distance(_place, Current.At(traced).Place) < StartSlack)
                    return true;
            return false;
        }
    }

    private Vector3 ToFigure(Vector2 point) =>
        GeometryContainer.Node.ToLocal(Game.Screen.MainCamera?.ScreenToWorld(point) ?? new(point, 0)) with { Z = 0 };

    private void Hold(int finger, Vector3 place)
    {
        (_finger, _place, _grip, _taken) = (finger, place, place - Current.At(_distance).Place, Progress);
        // Whoever has only slipped a little in one direction may still go round in the other.
        _isUndecided = goesEitherWay && Progress * GeometryContainer.Length < StartSlack && GeometryContainer.IsClosed;
        Gate?.AddInteractionCount();
        TracePainter.Hold(true);
        OnGeometryStart?.Invoke();
    }

    private void Follow(Vector3 place)
    {
        if (_isUndecided)
        {
            if (Vector3.Distance(_place, place) < FirstWay)
                return;
            SetOut(place - _place);
        }
        var (start, before) = (_place, Progress);
        var steps = (int)MathF.Ceiling(Vector3.Distance(start, place) / Step);
        for (var i = 1; i <= steps && IsHeld; i++)
        {
            _place = Vector3.Lerp(start, place, (float)i / steps);
            _grip *= MathF.Exp(-Step / GripWay);
            var goal = _place - _grip;
            if (Vector3.Distance(goal, Current.At(_distance).Place) <= reach)
                GoTo(SlideTo(goal));
            else
                GiveUp(hasLeft: true);
        }
        if (Progress == before)
            return;
        Show();
        OnProgress?.Invoke(Progress);
    }

    /// <summary>Of the two ways from here the finger means the one that leads more to where it goes.</summary>
    private void SetOut(Vector3 way)
    {
        _isUndecided = false;
        if (Vector3.Dot(way, Current.At(0).Heading) < Vector3.Dot(way, -Current.At(Current.Length).Heading))
        {
            GeometryContainer.Reverse();
            _distance = 0;
        }
        OnSetOut?.Invoke(GeometryContainer.IsClockwise);
    }

    private float SlideTo(Vector3 goal)
    {
        // No finger goes back farther than that in one step.
        var start = canMoveTwoWays ? MathF.Max(0, _distance - Step) : _distance;
        return Current.SlideTo(goal, start, Slack);
    }

    private void GoTo(float distance)
    {
        var (way, from) = (Current, _distance);
        var isAtEnd = distance >= way.Length - (canMoveTwoWays ? 1 : MathF.Min(endSlack, way.Length / 4));
        _distance = isAtEnd ? way.Length : distance;
        for (var passed = way.Points.Count(point => point > from && point <= _distance); passed > 0; passed--)
            OnGeometryFinish?.Invoke();
        if (isAtEnd && from < way.Length)
            EndStroke();
    }

    private void EndStroke()
    {
        Show();
        var isLast = _stroke == GeometryContainer.Strokes.Count - 1;
        if (isLast)
            OnAllGeometryFinish?.Invoke();
        // Another handle may have taken over the finger.
        if (IsHeld && !(canMoveTwoWays && isLast))
            LetGo();
        if (!isLast)
            GlideOn();
    }

    /// <summary>To where the next stroke begins.</summary>
    private void GlideOn()
    {
        (_stroke, _distance, _isGliding) = (_stroke + 1, 0, true);
        TracePainter.BrushObject.MoveLocalTo(Current.At(0).Place, GlideSeconds).OnComplete(() =>
        {
            _isGliding = false;
            Show();
        });
    }

    private void LetGo()
    {
        _finger = null;
        Gate?.RemoveInteractionCount();
        TracePainter.Hold(false);
        OnUpBrshObject?.Invoke();
    }

    private void Show()
    {
        TracePainter.Fill(Progress);
        if (!_isGliding)
            TracePainter.MoveBrush(_stroke, _distance);
        if (Progress == 0)
            return;
        var reached = _marks.Where(mark => mark.Progress <= Progress).ToArray();
        _marks.RemoveAll(mark => mark.Progress <= Progress);
        foreach (var (_, call) in reached)
            call();
    }
}
