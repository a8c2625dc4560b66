namespace Tovana.Contents.Logic.Photos;

/// <summary>A framed photo on the wall, held by its middle. Something is wrong with it, until its friends come to life.</summary>
public abstract class Photo : Component
{
    protected const float Seconds = 0.7f;

    private const float Size = 0.46f, FrameWidth = 88;
    private const int Order = 10;

    private readonly List<SkeletonRenderer> _friends = [];

    /// <summary>Where the choices were that have flown here: the next one may come before the last is back.</summary>
    private readonly Dictionary<Node, (Vector3 Place, Vector3 Size)> _homes = [];

    protected SpriteRenderer Still { get; private set; } = null!;

    protected PhotoLook Look { get; private set; } = null!;

    /// <summary>Puts it into a scene.</summary>
    public static T Add<T>(Node wall, PhotoLook look, Color frame, Vector2 at) where T : Photo, new()
    {
        var node = new Node("photo", wall) { LocalPosition = new(at, 0), LocalScale = new(Size) };
        return node.Add<T>(photo =>
        {
            photo.Look = look;
            photo.Still = node.Picture(look.Draw(), default, PhotoLook.Height, Order);
            foreach (var sitter in look.Sitters)
            {
                var friend = node.Figure(sitter.Who, new(sitter.X, PhotoLook.Feet), height: PhotoLook.SitterHeight, order: Order + 1);
                if (sitter.Thing is { } thing)
                    friend.Hold(Pictures.Get(thing), PhotoLook.ThingHeight);
                photo._friends.Add(friend);
            }
            var edge = Things.Frame(PhotoLook.Width + FrameWidth, PhotoLook.Height + FrameWidth, frame);
            node.Picture(edge, default, order: Order + 5);
        });
    }

    /// <summary>What the child may choose from.</summary>
    /// <param name="look">Another photo, or this one.</param>
    public abstract Picture PieceOf(PhotoLook look);

    /// <summary>Shows that a choice fits.</summary>
    public abstract Task Try(Node choice, CancellationToken token);

    /// <summary>Shows why one doesn't.</summary>
    public virtual Task Compare(Node choice, CancellationToken token) => Try(choice, token);

    /// <summary>The choice is again where it was before it was shown.</summary>
    public Task Undo(Node choice, CancellationToken token)
    {
        var (place, size) = _homes[choice];
        choice.ScaleTo(size, Seconds);
        choice.TurnLocalTo(0, Seconds);
        return choice.MoveLocalTo(place, Seconds).Finished(token);
    }

    /// <summary>The photo is as it should be, and its friends are glad.</summary>
    public virtual void ComeAlive()
    {
        Still.Sprite = new(Look.Place);
        foreach (var friend in _friends)
        {
            friend.Node.IsSwitchedOn = true;
            friend.State.Set(0, "dance", loop: true);
        }
    }

    /// <summary>Lets a choice fly to the photo.</summary>
    /// <param name="to">Where to.</param>
    /// <param name="height">How high it is there.</param>
    protected Task Bring(Node choice, Vector3 to, float height, CancellationToken token)
    {
        _homes[choice] = (choice.LocalPosition, choice.LocalScale);
        choice.ScaleTo(choice.LocalScale * (height * Node.Scale.Y / choice.Get<SpriteRenderer>()!.Bounds.Height), Seconds);
        return choice.MoveTo(to, Seconds).Finished(token);
    }

    protected override void OnCreate() => _friends.ForEach(static friend => friend.Node.IsSwitchedOn = false);
}
