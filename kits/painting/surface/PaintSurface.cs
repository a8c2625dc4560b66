namespace Tovana.Modules.Painting;

/// <summary>
/// A sheet on which the child paints with one finger or with several. It takes paint in the child's turn, and each stroke counts as something
/// that the child has in hand.
/// </summary>
public sealed class PaintSurface : Component, IPointerDown, IDrag, IPointerUp, IOpenFor, IKnowsNextMoves
{
    private readonly Dictionary<PointerEvent, BrushStroke> _strokes = [];
    private readonly ReactiveProperty<bool> _isPainting = new(false);
    private BitmapSurface? _pixels;

    /// <summary>Told of each step of a finger on the sheet, with its place in the world.</summary>
    public event Action<Vector3>? Painted;

    /// <summary>Its width and height, with a pixel for each unit.</summary>
    public Vector2 Size { get; set; } = new(1000, 700);

    /// <summary>Where paint holds, seen from the middle; everywhere unless it is set.</summary>
    public Shape? Limits { get; set; }

    /// <summary>What lies on it from the beginning, so that it can be wiped away.</summary>
    public Picture? Cover { get; set; }

    public PaintBrush Brush { get; set; } = new(Colors.Red, 60);

    /// <summary>Whether it takes paint at all. A stroke ends when it no longer does.</summary>
    public bool TakesPaint
    {
        get;
        set
        {
            field = value;
            if (!value)
                EndStrokes();
        }
    } = true;

    /// <summary>Whether a finger paints now.</summary>
    public ReadOnlyReactiveProperty<bool> IsPainting => _isPainting;

    /// <summary>Whether there is anything that <see cref="Clear"/> would remove.</summary>
    public bool IsPainted { get; private set; }

    /// <summary>The painting, always as it is now; transparent where nothing was painted.</summary>
    public Texture Texture => Pixels.Texture;

    private BitmapSurface Pixels
    {
        get
        {
            if (_pixels is null)
            {
                _pixels = new((int)Size.X, (int)Size.Y);
                Clear();
            }
            return _pixels;
        }
    }

    private Rect Whole => Rect.Around(Vector2.Zero, Size);

    private Interact? Gate => Interact.Above(Node);

    private bool IsOpen => TakesPaint && Game.Clock.TimeScale > 0 && Gate is null or { CanInteract: true };

    /// <summary>A clean sheet; what covered it at first does so again.</summary>
    public void Clear()
    {
        Pixels.Paint(painter =>
        {
            painter.Erase(Shape.Box(Whole));
            if (Cover is not null)
                painter.Draw(Cover, Whole);
        });
        IsPainted = false;
    }

    /// <summary>Paints a line between two places in the world, as a finger would.</summary>
    public void Paint(Vector3 from, Vector3 to) => Paint(new(PlaceOf(from)), [to]);

    public bool IsOpenFor(PointerTargetKind kind) => kind != PointerTargetKind.Drop && IsOpen;

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        if (!IsOpen)
            return;
        Gate?.AddInteractionCount();
        _strokes[pointer] = new(PlaceOf(pointer.WorldPosition));
        Paint(_strokes[pointer], [pointer.WorldPosition]);
        _isPainting.Value = true;
    }

    void IDrag.OnDrag(PointerEvent pointer)
    {
        if (!IsOpen)
            EndStrokes();
        else if (_strokes.TryGetValue(pointer, out var stroke))
            Paint(stroke, pointer.Way);
    }

    void IPointerUp.OnPointerUp(PointerEvent pointer) => End(pointer);

    /// <summary>Any picture is right, so one stroke is enough.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => IsOpen && !IsPainted ? [new Move.Trace(Wave())] : [];

    protected override void OnCreate()
    {
        Node.Area(Size);
        Node.GetOrAdd<SpriteRenderer>().Sprite = new Sprite(Texture);
    }

    protected override void OnDisable() => EndStrokes();

    protected override void OnDestroy()
    {
        _isPainting.Dispose();
        _pixels?.Dispose();
    }

    private void Paint(BrushStroke stroke, IEnumerable<Vector3> way)
    {
        var line = stroke.GoOn(way.Select(PlaceOf));
        if (!Whole.Grow(Brush.Width / 2).Overlaps(line.Bounds))
            return;
        Pixels.Paint(painter =>
        {
            if (Limits is not null)
                painter.Within(Limits, painter => Draw(painter, line));
            else
                Draw(painter, line);
        });
        IsPainted = true;
        Painted?.Invoke(way.Last());
    }

    private void Draw(Painter painter, Shape line)
    {
        if (Brush.Color is { } color)
            painter.Stroke(line, color, Brush.Width);
        else
            painter.Erase(line, Brush.Width);
    }

    private void EndStrokes()
    {
        foreach (var pointer in _strokes.Keys.ToArray())
            End(pointer);
    }

    private void End(PointerEvent pointer)
    {
        if (!_strokes.Remove(pointer))
            return;
        Gate?.RemoveInteractionCount();
        _isPainting.Value = _strokes.Count > 0;
    }

    private Vector2 PlaceOf(Vector3 world)
    {
        var place = Node.ToLocal(world);
        return new(place.X, place.Y);
    }

    private Vector3[] Wave() => [.. Enumerable.Range(0, 25).Select(i => Node.ToWorld(new Vector3(((i / 24f) - 0.5f) * Size.X * 0.7f, MathF.Sin(i / 3f) * Size.Y * 0.25f, 0)))];
}
