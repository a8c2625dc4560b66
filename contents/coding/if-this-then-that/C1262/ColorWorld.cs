namespace Tovana.Contents.Coding.C1262;

/// <summary>What comes of a colour: a place that glides in before the sky, and something that happens there for a while.</summary>
public abstract class ColorWorld : Component
{
    /// <summary>Of the place, and of what is in it.</summary>
    public const int PlaceOrder = 10, ThingOrder = 20;

    /// <summary>Half of what one sees on every screen, without what lies below the buttons.</summary>
    protected const float HalfWidth = 690, HalfHeight = 500;

    private const float SlideSeconds = 4, SecondsToPlay = 6, Edge = 0.06f;

    /// <summary>Its pictures: where each comes from, where it is meanwhile, and where it goes.</summary>
    private readonly List<(Node Picture, Vector2 From, Vector2 Home, Vector2 To)> _parts = [];

    private double _end;

    /// <summary>Whether it is over before a child who is invited now has played with it.</summary>
    public bool IsEnding => Node.IsSwitchedOn && Game.Clock.Time > _end - SecondsToPlay;

    /// <summary>How long there is something to play with, if nobody touches it.</summary>
    protected abstract float Lasts { get; }

    /// <summary>So many seconds of its coming nobody speaks of it.</summary>
    protected virtual float SilentFor => 2;

    /// <summary>The keys of what is heard as it comes, and of what is said then.</summary>
    public string Sound { get; set; } = "";
    public string Line { get; set; } = "";

    /// <summary>It comes as one picture: from above it goes on downwards, and the other way round.</summary>
    public void Show(Picture place, bool fromAbove)
    {
        var way = new Vector2(0, fromAbove ? Backdrop.Height : -Backdrop.Height);
        Add(place, way, default, -way);
    }

    /// <summary>Its halves come from both sides, and part again.</summary>
    public void ShowHalves(Picture place)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var half = Picture.Draw($"{place} {side}", Backdrop.Width / 2, Backdrop.Height, p => p.Draw(place, Rect.Around(new(-side * Backdrop.Width / 4, 0), place.Size)));
            var (home, away) = (new Vector2(side * Backdrop.Width / 4, 0), new Vector2(side * Backdrop.Width, 0));
            Add(half, home + away, home, home + away);
        }
    }

    /// <summary>All of it, from its coming to its going.</summary>
    /// <param name="told">One sees enough of it to hear what it is.</param>
    /// <param name="opened">It is there.</param>
    /// <param name="emptied">There is nothing left to touch.</param>
    public async Task Play(Action told, Action opened, Action emptied, CancellationToken token)
    {
        Node.IsSwitchedOn = true;
        SoundLoader.PlaySfxFromKey(Sound);
        foreach (var part in _parts)
            part.Picture.LocalPosition = new(part.From, 0);
        var coming = Task.WhenAll(_parts.Select(part => part.Picture.MoveLocalTo(part.Home, SlideSeconds).Ease(Ease.OutCubic).Finished(token)));
        await Wait.Seconds(SilentFor, token);
        told();
        await coming;
        _end = Game.Clock.Time + Lasts;
        opened();
        await Happen(token);
        emptied();
        await Task.WhenAll(_parts.Select(part => part.Picture.MoveLocalTo(part.To, SlideSeconds).Ease(Ease.InCubic).Finished(token)));
        Node.IsSwitchedOn = false;
    }

    protected override void OnCreate() => Node.IsSwitchedOn = false;

    /// <summary>What goes on there; it ends when there is nothing left to play with.</summary>
    protected abstract Task Happen(CancellationToken token);

    /// <summary>Whether enough of it is on the screen.</summary>
    protected static bool IsInSight(Node thing) => thing.Game.Screen.MainCamera!.WorldToViewport(thing.Position) is { X: > Edge and < 1 - Edge, Y: > Edge and < 1 - Edge };

    /// <summary>Calls this when the child touches the thing in its turn.</summary>
    protected void WhenTapped(Node thing, Action<PointerEvent> call)
    {
        var touch = thing.Add<ClickableObject>();
        touch.ClickPredicate += (_, _) => Interact.Above(Node) is { CanInteractAndNotInteracting: true } && IsInSight(thing);
        touch.OnClick += (pointer, _) =>
        {
            Interact.Above(Node)!.ClickInteraction();
            call(pointer);
        };
    }

    private void Add(Picture picture, Vector2 from, Vector2 home, Vector2 to) => _parts.Add((Node.Picture(picture, from, order: PlaceOrder).Node, from, home, to));
}
