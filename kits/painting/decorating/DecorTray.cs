namespace Tovana.Modules.Painting;

/// <summary>
/// Pieces side by side, to be stuck on something. Whoever takes one finds the next kind in its place. What is stuck on stays where it was
/// dropped, goes along with the thing, and can be moved again; what is dropped beside it falls out of sight.
/// </summary>
public sealed class DecorTray : Component
{
    /// <summary>As soon as a piece is this far away, the next one comes.</summary>
    private const float Away = 150;

    private const float SmallestArea = 100, FallDepth = 1500, FallHeight = 300, OverThing = 1.15f;
    private const int InFront = 1000;

    private readonly List<Decoration> _taken = [];
    private Decoration?[] _offered = [];
    private int _stuck;

    /// <summary>All that there is to stick on.</summary>
    public IReadOnlyList<Picture> kinds = [];

    /// <summary>Where the pieces lie, seen from the tray.</summary>
    public IReadOnlyList<Vector2> spots = [];

    /// <summary>What is decorated: it takes whatever is dropped there.</summary>
    public DropPlace thing = null!;

    /// <summary>How high a piece is.</summary>
    public float size = 120;

    /// <summary>The pieces lie before what has a lower order. On the thing each new one lies over the others.</summary>
    public int order = 40;

    /// <summary>Whether there is only one piece of each kind; it comes back to the tray when it has fallen. They come in their order, then, and not by chance.</summary>
    public bool hasOneOfEach;

    /// <summary>How long it falls when it was dropped beside the thing.</summary>
    public float fallSeconds = 1;

    /// <summary>The keys of what is heard when a piece is taken, stuck on, and falls.</summary>
    public string takeKey = "", stickKey = "", fallKey = "";

    /// <summary>Told of each piece that has been stuck on, or moved.</summary>
    public event Action<Decoration>? Stuck;

    /// <summary>Told whenever one has fallen.</summary>
    public event Action? Fell;

    /// <summary>What lies on the tray.</summary>
    public IEnumerable<Decoration> Offered => _offered.OfType<Decoration>();

    /// <summary>What the child has stuck on, in the order in which it came.</summary>
    public IEnumerable<Decoration> OnThing => _taken.Where(piece => piece.Place == thing);

    /// <summary>Takes a piece away for good.</summary>
    public void Remove(Decoration piece)
    {
        _taken.Remove(piece);
        piece.Leave();
        piece.Node.Destroy();
        Refill();
    }

    protected override void OnCreate()
    {
        (thing.Spot, thing.Room, thing.LetsGo, thing.TakesAlong, thing.Wants) = (null, int.MaxValue, true, true, static _ => false);
        _offered = new Decoration?[spots.Count];
        Refill();
    }

    protected override void OnEnable() => LetTake(true);

    protected override void OnDisable() => LetTake(false);

    /// <summary>While there is no tray, whoever paints paints on below what is stuck on.</summary>
    private void LetTake(bool isOpen)
    {
        foreach (var piece in _taken.Where(static piece => piece.IsAlive))
            piece.Node.Get<Collider>()!.Enabled = isOpen;
    }

    /// <summary>Lays a piece on each empty spot, as long as there are any.</summary>
    /// <param name="last">What was just taken.</param>
    private void Refill(Picture? last = null)
    {
        for (var spot = 0; spot < _offered.Length; spot++)
            if (_offered[spot] is null && NextKind(last) is { } kind)
            {
                _offered[spot] = Offer(kind, spots[spot]);
                _offered[spot]!.Node.PopUp();
            }
    }

    /// <summary>One that doesn't lie there already. Where all do, what was taken comes again.</summary>
    private Picture? NextKind(Picture? last)
    {
        var known = Offered.Concat(hasOneOfEach ? _taken : []).Select(static piece => piece.Kind).ToHashSet();
        var others = kinds.Where(kind => kind != last && !known.Contains(kind)).ToArray();
        return hasOneOfEach ? others.FirstOrDefault() : others.Length > 0 ? Game.Random.Pick(others) : last;
    }

    private Decoration Offer(Picture kind, Vector2 spot)
    {
        var node = Node.Picture(kind, spot, size, order).Node;
        node.Area(new(MathF.Max(size, SmallestArea)));
        var piece = node.Add<Decoration>(own => (own.tray, own.Kind) = (this, kind));
        piece.OnBeginDragEvent += (_, _) => SoundLoader.PlaySfxFromKey(takeKey);
        piece.OnDragEvent += (_, _) =>
        {
            SwellOver(piece);
            if (Vector2.Distance(Node.ToLocal(node.Position).AsVector2(), spot) > Away)
                Take(piece);
        };
        piece.Dropped += _ => Take(piece);
        piece.Slipped += _ =>
        {
            if (_taken.Contains(piece))
                Fall(piece);
        };
        // The next one lies there already when somebody brings it back.
        piece.CameHome += () =>
        {
            if (_taken.Contains(piece))
                Remove(piece);
        };
        piece.Settled += () => Stick(piece);
        return piece;
    }

    /// <summary>It swells as it comes over the thing: there it would stick.</summary>
    private void SwellOver(Decoration piece)
    {
        var isOver = thing.Node.Get<Collider>()!.Contains(piece.Node.Position.AsVector2());
        if (isOver && !piece.isOver)
            piece.Node.Pulse(OverThing);
        piece.isOver = isOver;
    }

    private void Take(Decoration piece)
    {
        if (_taken.Contains(piece))
            return;
        _taken.Add(piece);
        _offered[Array.IndexOf(_offered, piece)] = null;
        // The only one of its kind may fall: its place stays free until it has stuck.
        if (!hasOneOfEach)
            Refill(piece.Kind);
    }

    private void Stick(Decoration piece)
    {
        SoundLoader.PlaySfxFromKey(stickKey);
        piece.Node.Get<SpriteRenderer>()!.SortingOrder = order + ++_stuck;
        piece.Node.Pulse();
        if (hasOneOfEach)
            Refill();
        Stuck?.Invoke(piece);
    }

    private void Fall(Decoration piece)
    {
        SoundLoader.PlaySfxFromKey(fallKey);
        var (kind, place) = (piece.Kind, Node.ToLocal(piece.Node.Position).AsVector2());
        Remove(piece);
        var falling = Node.Picture(kind, place, size, order + InFront).Node;
        falling.JumpTo(falling.Position - new Vector3(0, FallDepth, 0), FallHeight, fallSeconds).Ease(Ease.InQuad).OnComplete(falling.Destroy);
        Fell?.Invoke();
    }
}
