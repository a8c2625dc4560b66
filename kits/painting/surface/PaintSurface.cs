namespace Tovana.Modules.Painting;

/// <summary>
/// A sheet on which the child paints with one finger or with several. It takes paint in the child's turn, and each stroke counts as something
/// that the child has in hand.
/// </summary>
public sealed class PaintSurface : Component, IPointerDown, IDrag, IPointerUp, IOpenFor, IKnowsNextMoves
{
    private const float RestSeconds = 0.5f;

    private readonly Dictionary<PointerEvent, BrushStroke> _strokes = [];
    private readonly ReactiveProperty<bool> _isPainting = new(false);
    private BitmapSurface? _pixels;
    private PaintCells? _cells;

    /// <summary>Null until somebody asks.</summary>
    private bool? _isBlank;

    /// <summary>How much was done when the first finger came.</summary>
    private float _doneBefore;

    /// <summary>Told of each step of a finger on the sheet, with its place in the world.</summary>
    public event Action<Vector3>? Painted;

    /// <summary>The share of the <see cref="Goal"/> is reached, and the rest has come by itself.</summary>
    public event Action? Finished;

    /// <summary>Its width and height, with a pixel for each unit.</summary>
    public Vector2 Size { get; set; } = new(1000, 700);

    /// <summary>Where paint holds, seen from the middle; everywhere unless it is set.</summary>
    public Shape? Limits { get; set; }

    /// <summary>What lies on it from the beginning, so that it can be wiped away.</summary>
    public Picture? Cover { get; set; }

    public PaintBrush Brush { get; set; } = new(Colors.Red, 60);

    /// <summary>The share that the child paints, or wipes clean, before the rest comes by itself. At 0 any picture is right.</summary>
    public float Goal { get; set; }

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

    /// <summary>Whether nothing is to be seen on it: also where all was erased again.</summary>
    public bool IsBlank => _isBlank ??= Array.TrueForAll(Texture.GetPixels(), static pixel => pixel.A == 0);

    /// <summary>Which share is painted, from 0 to 1; of a <see cref="Cover"/>, which is wiped away. Only what paint can reach counts.</summary>
    public float Done => Cells.Done;

    /// <summary>Whether the <see cref="Goal"/> is reached.</summary>
    public bool IsFinished { get; private set; }

    /// <summary>The painting, always as it is now; transparent where nothing was painted.</summary>
    public Texture Texture => Pixels.Texture;

    /// <summary>Whether it is clean, and the child has an eraser: nothing comes of that.</summary>
    public bool NeedsPaint => Goal == 0 && Cover is null && !IsPainted && Brush.Color is null;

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

    private PaintCells Cells => _cells ??= new(Whole, place => Limits?.Contains(place) != false && (Cover is null || Texture.GetPixel((int)(place.X - Whole.Left), (int)(place.Y - Whole.Bottom)).A > 0.5f));

    private Rect Whole => Rect.Around(Vector2.Zero, Size);

    /// <summary>A cover has to go, and paint to come.</summary>
    private bool IsWanted => Cover is null == Brush.Color is not null;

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
        (IsPainted, IsFinished, _cells, _isBlank) = (false, false, null, null);
    }

    /// <summary>Paints a line between two places in the world, as a finger would.</summary>
    public void Paint(Vector3 from, Vector3 to) => Paint(new(PlaceOf(from)), [to]);

    public bool IsOpenFor(PointerTargetKind kind) => kind != PointerTargetKind.Drop && IsOpen;

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        if (!IsOpen)
            return;
        Gate?.AddInteractionCount();
        if (_strokes.Count == 0)
            _doneBefore = Done;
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

    void IPointerUp.OnPointerUp(PointerEvent pointer)
    {
        var isLast = _strokes.ContainsKey(pointer) && _strokes.Count == 1;
        End(pointer);
        // Where all is painted already, or beside it, nothing comes of it.
        if (isLast && Goal > 0 && Done == _doneBefore)
            Gate?.Stray();
    }

    /// <summary>Without a goal any picture is right, and one stroke is enough.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => !IsOpen || IsFinished || NeedsPaint || (Goal == 0 && IsPainted) ? [] : [new Move.Trace(Goal == 0 ? Wave() : Rest())];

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
        var (cells, from, line) = (Cells, stroke.At, stroke.GoOn(way.Select(PlaceOf)));
        if (!Whole.Grow(Brush.Width / 2).Overlaps(line.Bounds))
            return;
        Draw(line, Brush.Width);
        // On a clean sheet nothing comes of an eraser.
        IsPainted |= Brush.Color is not null || Cover is not null;
        foreach (var to in way.Select(PlaceOf))
        {
            cells.Pass(from, to, Brush.Width, IsWanted);
            from = to;
        }
        Painted?.Invoke(way.Last());
        if (Goal > 0 && !IsFinished && Done >= Goal)
            Finish(from).Forget();
    }

    /// <summary>Draws a line of this width, or fills a shape.</summary>
    private void Draw(Shape shape, float width = 0) => Pixels.Paint(painter =>
    {
        _isBlank = null;
        if (Limits is not null)
            painter.Within(Limits, Leave);
        else
            Leave(painter);

        void Leave(Painter painter)
        {
            if (Brush.Color is not { } color)
                painter.Erase(shape, width);
            else if (width > 0)
                painter.Stroke(shape, color, width);
            else
                painter.Fill(shape, color);
        }
    });

    /// <summary>What is left goes like a wave that starts at the finger.</summary>
    private async Task Finish(Vector2 finger)
    {
        IsFinished = true;
        var (cells, left, done, start) = (Cells, Cells.LeftFrom(finger), 0, Game.Clock.Time);
        while (done < left.Length)
        {
            await Wait.NextFrame(Lifetime.Token);
            if (_cells != cells)
                return;
            var next = (int)MathF.Min(left.Length, MathF.Ceiling(left.Length * (float)(Game.Clock.Time - start) / RestSeconds));
            foreach (var cell in left[done..next])
            {
                Draw(Shape.Circle(cell, Brush.Width / 2));
                cells.Pass(cell, cell, 0, isDone: true);
            }
            done = next;
        }
        Draw(Shape.Box(Whole));
        // A finger that still rests on it paints no more.
        EndStrokes();
        Finished?.Invoke();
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

    /// <summary>A stroke where most is left.</summary>
    private Vector3[] Rest()
    {
        var (from, to) = Cells.BestStroke(Brush.Width);
        return [Node.ToWorld(new Vector3(from, 0)), Node.ToWorld(new Vector3(to, 0))];
    }

    private Vector3[] Wave() => [.. Enumerable.Range(0, 25).Select(i => Node.ToWorld(new Vector3(((i / 24f) - 0.5f) * Size.X * 0.7f, MathF.Sin(i / 3f) * Size.Y * 0.25f, 0)))];
}
