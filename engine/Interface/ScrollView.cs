namespace Tovana.Engine;

/// <summary>
/// Moves a content larger than itself under a finger or the wheel. Let go, it glides on, and comes back from beyond its ends.
/// What goes across its own direction moves the view around it.
/// </summary>
public sealed class ScrollView : Component, IUiPart, IDragPrepare, IDragBegin, IDrag, IDragEnd, IScroll, IDisposable
{
    private const float Slowing = 0.135f, BackSeconds = 0.18f, Stillness = 1, Stretch = 0.55f, VelocitySeconds = 0.05f;

    private readonly Subject<Vector2> _moves = new();
    private Vector2 _velocity, _lastOffset;
    private Vector2 _dragStart, _contentStart;
    private Vector2? _wanted;
    private Vector2 _told;
    private bool _isDragged;
    private Node? _draggedInstead;

    /// <summary>What moves; it stands in <see cref="View"/>.</summary>
    public UiRect Content { get; set; } = null!;

    /// <summary>The window onto it; the view's own rectangle unless it is set.</summary>
    public UiRect? View { get; set; }

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>Whether it glides on when it is let go.</summary>
    public bool HasInertia { get; set; } = true;

    /// <summary>Units for each notch of the wheel.</summary>
    public float Sensitivity { get; set; } = 60;

    public UiRect Rect => Node.Rect!;

    /// <summary>Tells of the position after each movement.</summary>
    public Observable<Vector2> Moves => _moves;

    /// <summary>From (0, 0) at the lower left end to (1, 1). Set before the content is laid out, it is kept until then.</summary>
    public Vector2 Position
    {
        get => _wanted ?? PositionNow;
        set
        {
            (_velocity, _wanted) = (Vector2.Zero, value);
            if (IsRunning)
                TakeWanted();
        }
    }

    /// <summary>Whether a position was set that waits for the content.</summary>
    internal bool IsAwaited => _wanted is not null;

    private UiRect Window => View ?? Rect;

    /// <summary>How far the content can move.</summary>
    private Vector2 Range => Content.Alive() ? Vector2.Max(Vector2.Zero, Content.Size - Window.Size) : Vector2.Zero;

    /// <summary>The content's upper left corner, seen from that of the window: 0 at the start of a text or a list.</summary>
    private Vector2 Offset
    {
        get
        {
            if (!Content.Alive())
                return Vector2.Zero;
            var (content, window, place) = (Content.Rect, Window.Rect, Content.Node.LocalPosition);
            return new Vector2(place.X + content.Left - window.Left, place.Y + content.Top - window.Top);
        }
        set
        {
            if (!Content.Alive())
                return;
            var (content, window, place) = (Content.Rect, Window.Rect, Content.Node.LocalPosition);
            var moved = new Vector3(value.X + window.Left - content.Left, value.Y + window.Top - content.Top, place.Z);
            if (moved != place)
                Content.Node.LocalPosition = moved;
        }
    }

    private Vector2 PositionNow
    {
        get
        {
            var (offset, range) = (Offset, Range);
            return new Vector2(range.X > 0 ? -offset.X / range.X : 0, range.Y > 0 ? 1 - (offset.Y / range.Y) : 1);
        }
    }

    /// <summary>The node of the next view around this one.</summary>
    private Node? Outer => Hearers.FindUpwards<ScrollView>(Node.Parent);

    public void OnDragPrepare(PointerEvent pointer)
    {
        _velocity = Vector2.Zero;
        Hearers.Tell<IDragPrepare, PointerEvent>(Outer, pointer, static (hearer, news) => hearer.OnDragPrepare(news));
    }

    public void OnDragBegin(PointerEvent pointer)
    {
        var way = Vector2.Abs(pointer.Position - pointer.PressPosition);
        _draggedInstead = Horizontal != Vertical && (Horizontal ? way.Y > way.X : way.X > way.Y) ? Outer : null;
        if (_draggedInstead is not null)
        {
            Hearers.Tell<IDragBegin, PointerEvent>(_draggedInstead, pointer, static (hearer, news) => hearer.OnDragBegin(news));
            return;
        }
        (_isDragged, _wanted) = (true, null);
        (_dragStart, _contentStart) = (PointIn(pointer), Offset);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (_isDragged)
            MoveTo(Soften(_contentStart + PointIn(pointer) - _dragStart));
        else
            Hearers.Tell<IDrag, PointerEvent>(_draggedInstead, pointer, static (hearer, news) => hearer.OnDrag(news));
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        if (!_isDragged)
            Hearers.Tell<IDragEnd, PointerEvent>(_draggedInstead, pointer, static (hearer, news) => hearer.OnDragEnd(news));
        (_isDragged, _draggedInstead) = (false, null);
        if (!HasInertia)
            _velocity = Vector2.Zero;
    }

    public void OnScroll(PointerEvent pointer)
    {
        var by = new Vector2(pointer.Scroll.X, -pointer.Scroll.Y);
        if (!Vertical && by.X == 0)
        {
            if (Outer is { } outer)
            {
                Hearers.Tell<IScroll, PointerEvent>(outer, pointer, static (hearer, news) => hearer.OnScroll(news));
                return;
            }
            // A wheel that only turns up and down goes towards the end of a row, too.
            by = new Vector2(-by.Y, 0);
        }
        (_velocity, _wanted) = (Vector2.Zero, null);
        MoveTo(Inside(Offset + (by * Sensitivity)));
    }

    public void Dispose() => _moves.Dispose();

    protected override void OnStart()
    {
        TakeWanted();
        MoveTo(Inside(Offset));
    }

    protected override void OnDisable() => (_isDragged, _draggedInstead, _velocity) = (false, null, Vector2.Zero);

    protected override void OnLateUpdate()
    {
        TakeWanted();
        var seconds = Game.Clock.RealStep;
        if (!_isDragged)
            Glide(seconds);
        else if (seconds > 0)
            _velocity = Vector2.Lerp(_velocity, (Offset - _lastOffset) / seconds, 1 - MathF.Exp(-seconds / VelocitySeconds));
        _lastOffset = Offset;
        var now = PositionNow;
        if (now == _told)
            return;
        _told = now;
        _moves.OnNext(now);
    }

    private void TakeWanted()
    {
        if (_wanted is not { } wanted)
            return;
        Game.Layout.Settle(Node);
        var range = Range;
        MoveTo(new Vector2(-wanted.X * range.X, (1 - wanted.Y) * range.Y));
        // The content may still come: the wish holds until it can be met.
        if (range != Vector2.Zero)
            _wanted = null;
    }

    private void Glide(float seconds)
    {
        var offset = Offset;
        var inside = Inside(offset);
        if (offset != inside)
        {
            // It runs a little beyond the end before it comes back.
            var back = Smoothing.Step(offset, inside, ref _velocity, BackSeconds, seconds);
            MoveTo(Vector2.Distance(back, inside) < Stillness ? inside : back);
            return;
        }
        if (_velocity == Vector2.Zero)
            return;
        _velocity *= MathF.Pow(Slowing, seconds);
        if (_velocity.Length() < Stillness)
            _velocity = Vector2.Zero;
        MoveTo(offset + (_velocity * seconds));
    }

    private void MoveTo(Vector2 offset)
    {
        var now = Offset;
        Offset = new Vector2(Horizontal ? offset.X : now.X, Vertical ? offset.Y : now.Y);
    }

    /// <summary>The nearest offset that leaves no gap at an end.</summary>
    private Vector2 Inside(Vector2 offset)
    {
        var range = Range;
        return new Vector2(Horizontal ? Math.Clamp(offset.X, -range.X, 0) : offset.X, Vertical ? Math.Clamp(offset.Y, 0, range.Y) : offset.Y);
    }

    /// <summary>Beyond the ends the content follows the finger less and less.</summary>
    private Vector2 Soften(Vector2 offset)
    {
        var (inside, window) = (Inside(offset), Window.Size);
        var over = offset - inside;
        return inside + new Vector2(Soften(over.X, window.X), Soften(over.Y, window.Y));
    }

    private static float Soften(float over, float window) =>
        MathF.Sign(over) * (1 - (1 / ((MathF.Abs(over) * Stretch / MathF.Max(1, window)) + 1))) * window;

    private Vector2 PointIn(PointerEvent pointer)
    {
        var point = Window.Node.ToLocal(pointer.WorldPosition);
        return new Vector2(point.X, point.Y);
    }
}
