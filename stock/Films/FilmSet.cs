namespace Tovana.Stock;

/// <summary>What a storyboard has put into one world of its film: each showing has its own.</summary>
internal sealed class FilmSet
{
    public const float CoverSeconds = 0.35f;
    private const int AboveAll = 1000;

    private static readonly Sprite s_cover = new(Picture.Draw("cover", Backdrop.Width, Backdrop.Height, static p =>
        p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(Backdrop.Width, Backdrop.Height))), Color.Rgb(0xFFF6E3))));

    private readonly Dictionary<Actor, ActorPart> _parts = [];
    private Node _root = null!;
    private SpriteRenderer? _cover;
    private int _lines;

    public static FilmSet Current => Game.Current.Services.Get<FilmSet>();

    public Camera Camera { get; private set; } = null!;

    /// <summary>The place that shows; what lies below it goes with it.</summary>
    public Node? Place { get; private set; }

    public SkeletonRenderer? Hand { get; set; }

    /// <summary>Sets up the first place.</summary>
    public void Begin(Node root, FilmScene scene)
    {
        _root = root;
        Camera = new Node("camera", root) { Tag = Camera.MainTag, LocalPosition = new(0, 0, -1000) }.Add<Camera>();
        Show(scene, []);
    }

    /// <summary>Sets up a place and sends everybody off who has not come along.</summary>
    public void Show(FilmScene scene, IReadOnlyList<Actor> along)
    {
        Place?.Destroy();
        Place = new Node("place", _root);
        scene.Place.AddTo(Place);
        foreach (var (actor, part) in _parts)
            part.Figure.Node.IsSwitchedOn &= along.Contains(actor);
        foreach (var actor in scene.Cast)
            _parts[actor] = actor.Build(_root, _parts.Count);
        if (_cover is not null)
            Cover(0);
    }

    public ActorPart PartOf(Actor actor) => _parts[actor];

    /// <summary>A line begins or ends: meanwhile all others listen.</summary>
    public void Listen(bool begins)
    {
        _lines += begins ? 1 : -1;
        foreach (var part in _parts.Values)
            Lips.Of(part.Figure)?.Listen = _lines > 0;
    }

    /// <summary>All who have nothing else to do look at whoever speaks.</summary>
    public void Look(Node? speaker)
    {
        _root.GetOrAdd<Glances>();
        _root.Game.Services.Get<Attention>().Speaker = speaker;
    }

    /// <summary>Closes or opens the cover that hides a change of place.</summary>
    public void Cover(float alpha)
    {
        _cover ??= new Node("cover", _root).Add<SpriteRenderer>(static cover =>
            (cover.Sprite, cover.Color, cover.SortingLayer, cover.SortingOrder) = (s_cover, Color.White.WithAlpha(0), SortingLayers.Foreground, AboveAll));
        _cover.FadeTo(alpha, CoverSeconds);
    }
}
