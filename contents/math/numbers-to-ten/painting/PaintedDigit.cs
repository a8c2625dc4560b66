namespace Tovana.Contents.Math.Painting;

/// <summary>
/// A large digit that fills where a finger passes, however fast; another brush paints over what is there. It knows how it is written, so that a hand can show it.
/// </summary>
public sealed class PaintedDigit : DragEventObject, IPointerDown, IPointerUp, IKnowsNextMoves, IShowsOnCard
{
    private const float Width = 960, Height = 560, Thickness = 100, Edge = 18, Close = 16, Reach = 72, Half = 0.4f, FingerStep = 24;

    private readonly List<(Vector2 At, SpriteRenderer Dot)> _dots = [];
    private readonly HashSet<int> _painted = [];
    private IReadOnlyList<IReadOnlyList<Vector2>> _strokes = [];
    private Vector2? _finger;
    private float _apart;
    private bool _hasCome, _hasMet, _hasPainted;

    /// <summary>Told when a finger has painted something new.</summary>
    public event Action<Vector3>? Painted;

    /// <summary>Told when a finger has painted beside the digit, or in a hole of it, and never on it.</summary>
    public event Action? Missed;

    /// <summary>Told once, when nearly all is painted.</summary>
    public event Action? Finished;

    /// <summary>What is painted with.</summary>
    public Picture Brush { get; set; } = null!;
    public float BrushSize { get; set; } = 94;

    /// <summary>The share that has to be painted.</summary>
    public float Enough { get; set; } = 0.96f;

    /// <summary>Whether a touch leaves its print at once; else only a finger that moves paints.</summary>
    public bool PaintsAtTouch { get; set; }

    /// <summary>Whether a finger is on it that paints.</summary>
    public bool IsPainting { get; private set; }

    public bool IsFinished { get; private set; }

    Node IShowsOnCard.OnCard => Node;

    /// <summary>An empty digit is too pale for a card.</summary>
    bool IShowsOnCard.IsWorthShowing => _painted.Count > _dots.Count * Half;

    private Interact? Gate => Interact.Above(Node);

    /// <summary>Lays the digit out, empty.</summary>
    /// <param name="apart">How far the prints of the brush lie from each other: close for paint, farther for pictures.</param>
    public static PaintedDigit Add(Node parent, int digit, Vector2 at, Picture brush, int order, float apart = Close)
    {
        var node = new Node($"digit {digit}", parent) { LocalPosition = new(at, 0) };
        // Some begin beside it.
        node.Area(new(Width, 720));
        var strokes = DigitStrokes.Of($"{digit}", Rect.Around(default, new(Height)));
        node.Picture(Picture.Draw($"empty digit {digit}", 700, 760, p =>
        {
            foreach (var (width, color) in new[] { (Thickness + Edge, Color.Rgb(0xB9B3C6)), (Thickness, Color.Rgb(0xF1EEF7)) })
                foreach (var stroke in strokes)
                    p.Stroke(Shape.Draw(o =>
                    {
                        o.Move(stroke[0].X, stroke[0].Y);
                        foreach (var point in stroke.Skip(1))
                            o.Line(point.X, point.Y);
                    }), color, width);
        }), default, 760, order);
        var paper = node.Add<PaintedDigit>();
        (paper._strokes, paper._apart, paper.Brush) = (strokes, apart, brush);
        foreach (var place in strokes.SelectMany(stroke => Along(stroke, apart)))
            paper._dots.Add((place, node.Picture(brush, place, paper.BrushSize, order + 1)));
        foreach (var (_, dot) in paper._dots)
            dot.Node.IsSwitchedOn = false;
        return paper;
    }

    /// <summary>The way of a hand that writes it.</summary>
    public Vector3[] Way(int stroke) => [.. _strokes[stroke].Select(point => Node.ToWorld(new Vector3(point, 0)))];

    /// <summary>Whoever pulls this over the digit paints, too, as if the finger had set out on the paper.</summary>
    /// <param name="take">Called first, as it becomes the brush.</param>
    public void PaintWith(Node thing, Action take)
    {
        var pulled = thing.Add<DragEventObject>();
        pulled.BeginDragPredicate += (pointer, _) => CanBeginDrag(pointer);
        pulled.OnBeginDragEvent += (pointer, _) =>
        {
            take();
            _hasCome = _hasMet = _hasPainted = false;
            OnBeginDrag(pointer);
        };
        pulled.OnDragEvent += (pointer, _) => OnDrag(pointer);
        pulled.OnEndDragEvent += (pointer, _) => OnEndDrag(pointer);
    }

    public override bool CanBeginDrag(PointerEvent pointer) => !IsFinished && Gate is null or { CanInteract: true } && base.CanBeginDrag(pointer);

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (IsFinished || Gate is { CanInteractAndNotInteracting: false })
            return [];
        // The stroke of which most is missing.
        return [new Move.Trace(Rest(Enumerable.Range(0, _strokes.Count).MaxBy(stroke => Along(_strokes[stroke], _apart).Count(IsEmpty))))];
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        _hasCome = _hasMet = _hasPainted = false;
        if (!PaintsAtTouch || !CanBeginDrag(pointer))
            return;
        Gate?.ClickInteraction();
        (_finger, IsPainting) = (null, true);
        PaintTo(pointer.PressWorldPosition);
    }

    void IPointerUp.OnPointerUp(PointerEvent pointer)
    {
        var wasPainting = IsPainting;
        IsPainting = false;
        // A finger that has moved tells so itself.
        if (wasPainting && !IsDragging && !_hasMet)
            Missed?.Invoke();
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        IsPainting = true;
        Gate?.AddInteractionCount();
        _finger = null;
        PaintTo(pointer.PressWorldPosition);
    }

    protected override void OnDragContents(PointerEvent pointer) => PaintTo(pointer.WorldPosition);

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        IsPainting = false;
        Gate?.RemoveInteractionCount();
        // Whoever only takes a brush hasn't come here yet.
        if (_hasPainted || !_hasCome)
            return;
        if (!_hasMet)
            Missed?.Invoke();
        Gate?.Stray();
    }

    /// <summary>The way of a hand over what is missing of a stroke.</summary>
    private Vector3[] Rest(int stroke)
    {
        var places = Along(_strokes[stroke], _apart).ToArray();
        var (first, last) = (Array.FindIndex(places, IsEmpty), Array.FindLastIndex(places, IsEmpty));
        return first < 0 || last - first == places.Length - 1 ? Way(stroke)
            : [.. places[System.Math.Max(0, first - 1)..System.Math.Min(places.Length, last + 2)].Select(place => Node.ToWorld(new Vector3(place, 0)))];
    }

    private bool IsEmpty(Vector2 place) => !_painted.Any(dot => Vector2.Distance(_dots[dot].At, place) < 1);

    private static IEnumerable<Vector2> Along(IReadOnlyList<Vector2> stroke, float apart)
    {
        var rest = 0f;
        for (var i = 1; i < stroke.Count; i++)
        {
            var length = Vector2.Distance(stroke[i - 1], stroke[i]);
            for (; rest < length; rest += apart)
                yield return Vector2.Lerp(stroke[i - 1], stroke[i], rest / length);
            rest -= length;
        }
        yield return stroke[^1];
    }

    /// <summary>Also what lies between two frames of a quick finger.</summary>
    private void PaintTo(Vector3 place)
    {
        if (IsFinished)
            return;
        var to = new Vector2(place.X - Node.Position.X, place.Y - Node.Position.Y);
        var from = _finger ?? to;
        _finger = to;
        _hasCome |= MathF.Abs(to.X) < Width / 2;
        var isNew = false;
        var steps = (int)(Vector2.Distance(from, to) / FingerStep) + 1;
        for (var step = 1; step <= steps; step++)
        {
            var finger = Vector2.Lerp(from, to, step / (float)steps);
            foreach (var i in Enumerable.Range(0, _dots.Count).Where(i => Vector2.Distance(_dots[i].At, finger) < Reach))
            {
                _hasMet = true;
                if (!(_painted.Add(i) | _dots[i].Dot.Sprite!.Picture != Brush))
                    continue;
                Print(i);
                isNew = true;
            }
        }
        if (!isNew)
            return;
        _hasPainted = true;
        Painted?.Invoke(place);
        if (_painted.Count < _dots.Count * Enough)
            return;
        IsFinished = true;
        // What a finger has left out is filled with what it paints with now.
        foreach (var missing in Enumerable.Range(0, _dots.Count).Where(i => !_painted.Contains(i)))
            Print(missing);
        Finished?.Invoke();
    }

    private void Print(int dot) =>
        (_dots[dot].Dot.Sprite, _dots[dot].Dot.Node.IsSwitchedOn) = (new Sprite(Brush) { PixelsPerUnit = Brush.Size.Y / BrushSize }, true);
}
