namespace Tovana.Engine;

/// <summary>Moves a content larger than itself under a finger or the wheel. Let go, it glides on, and comes back from beyond its ends.</summary>
public sealed class ScrollView : Component, IDragPrepare, IDragBegin, IDrag, IDragEnd, IScroll, IDisposable
{
    private const float Slowing = 0.135f, BackSeconds = 0.15f, Stillness = 1, Stretch = 0.55f;

    private readonly Subject<Vector2> _moves = new();
    private Vector2 _velocity;
    private Vector2 _dragStart;
    private Vector2 _contentStart;
    private Vector2? _wanted;
    private Vector2 _told;
    private bool _isDragged;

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

    /// <summary>Tells of the position after each movement.</summary>
    public Observable<Vector2> Moves => _moves;

    /// <summary>From (0, 0) at the lower left end to (1, 1). Set before the content is laid out, it is kept until then.</summary>
    public Vector2 Position
    {
        get => _wanted ?? PositionNow;
        set
        {
            _velocity = Vector2.Zero;
            _wanted = value;
            if (IsRunning)
                TakeWanted();
        }
    }

    /// <summary>Whether a position was set that waits for the content.</summary>
    internal bool IsAwaited => _wanted is not null;

    private Rect Window => (View ?? Node.Rect!).Rect;

    /// <summary>How far the content can move.</summary>
    private Vector2 Range => Vector2.Max(Vector2.Zero, Content.Size - Window.Size);

    /// <summary>The content's lower left corner, seen from that of the window.</summary>
    private Vector2 Offset
    {
        get
        {
            var place = Content.Node.LocalPosition;
            return new Vector2(place.X, place.Y) - (Content.Pivot * Content.Size) - new Vector2(Window.Left, Window.Bottom);
        }
        set => Content.Node.LocalPosition = new Vector3(
            value + (Content.Pivot * Content.Size) + new Vector2(Window.Left, Window.Bottom), Content.Node.LocalPosition.Z);
    }

    private Vector2 PositionNow
    {
        get
        {
            var (offset, range) = (Offset, Range);
            return new Vector2(range.X > 0 ? -offset.X / range.X : 0, range.Y > 0 ? -offset.Y / range.Y : 1);
        }
    }

    public void OnDragPrepare(PointerEvent pointer) => _velocity = Vector2.Zero;

    public void OnDragBegin(PointerEvent pointer)
    {
        _isDragged = true;
        _wanted = null;
        (_dragStart, _contentStart) = (PointIn(pointer), Offset);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!_isDragged)
            return;
        var before = Offset;
        MoveTo(_contentStart + PointIn(pointer) - _dragStart, isStretched: true);
        if (Game.Clock.RealStep > 0)
            _velocity = Vector2.Lerp(_velocity, (Offset - before) / Game.Clock.RealStep, 0.5f);
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        _isDragged = false;
        if (!HasInertia)
            _velocity = Vector2.Zero;
    }

    public void OnScroll(PointerEvent pointer)
    {
        _velocity = Vector2.Zero;
        var by = pointer.Scroll;
        if (Horizontal && !Vertical && by.X == 0)
            by = new Vector2(-by.Y, 0);
        MoveTo(Vector2.Clamp(Offset + (new Vector2(by.X, -by.Y) * Sensitivity), -Range, Vector2.Zero));
    }

    public void Dispose() => _moves.Dispose();

    protected override void OnStart() => TakeWanted();

    protected override void OnDisable() => (_isDragged, _velocity) = (false, Vector2.Zero);

    protected override void OnLateUpdate()
    {
        TakeWanted();
        if (!_isDragged)
            Glide(Game.Clock.RealStep);
        var now = PositionNow;
        if (now == _told)
            return;
        _told = now;
        _moves.OnNext(now);
    }

    private void TakeWanted()
    {
        if (_wanted is not { } wanted || Content is null || Content.Size == Vector2.Zero)
            return;
        MoveTo(-wanted * Range);
        // The content may still grow until the layout stands: the wish holds until it can be met.
        if (Range != Vector2.Zero)
            _wanted = null;
    }

    private void Glide(float seconds)
    {
        var offset = Offset;
        var inside = Vector2.Clamp(offset, -Range, Vector2.Zero);
        if (offset != inside)
        {
            _velocity = Vector2.Zero;
            var back = Vector2.Lerp(inside, offset, MathF.Exp(-seconds / BackSeconds * 3));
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

    private void MoveTo(Vector2 offset, bool isStretched = false)
    {
        var (now, range, window) = (Offset, Range, Window.Size);
        if (isStretched)
            offset = new Vector2(Soften(offset.X, range.X, window.X), Soften(offset.Y, range.Y, window.Y));
        Offset = new Vector2(Horizontal ? offset.X : now.X, Vertical ? offset.Y : now.Y);
    }

    /// <summary>Beyond the ends the content follows the finger less and less.</summary>
    private static float Soften(float offset, float range, float window)
    {
        var inside = Math.Clamp(offset, -range, 0);
        var over = offset - inside;
        return inside + (MathF.Sign(over) * (1 - (1 / ((MathF.Abs(over) * Stretch / MathF.Max(1, window)) + 1))) * window);
    }

    private Vector2 PointIn(PointerEvent pointer)
    {
        var point = (View ?? Node.Rect!).Node.ToLocal(pointer.WorldPosition);
        return new Vector2(point.X, point.Y);
    }
}
