namespace Tovana.Contents.Math.Clocks;

/// <summary>A small living scene in a frame: a place, somebody who is there, and what happens.</summary>
public sealed class Moment : Component
{
    private readonly List<Action> _deeds = [], _rests = [];
    private int _order;

    /// <summary>Where friends and things stand, in the measures of the place.</summary>
    public Node World { get; private set; } = null!;

    /// <summary>Puts it into a scene, held by the middle of its frame.</summary>
    /// <param name="place">Where it plays; nowhere else, if the frame shows that already.</param>
    /// <param name="look">The point of the place that lies in the middle of the window.</param>
    /// <param name="build">Brings in who and what is there.</param>
    public static Moment Add(Node parent, Vector2 at, MomentFrame frame, Backdrop? place, Vector2 look, Action<Moment> build, int order = 20)
    {
        var node = new Node("moment", parent) { LocalPosition = new(at, 0) };
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        node.Picture(frame.Picture, default, order: -2);
        var glass = new Node("glass", node) { LocalPosition = new(frame.Window.Center, 0) };
        glass.Add<SpriteMask>(mask => mask.Sprite = new Sprite(frame.Glass));
        return node.Add<Moment>(moment =>
        {
            moment.World = new Node("world", glass) { LocalPosition = new(-look * frame.Zoom, 0), LocalScale = new(frame.Zoom, frame.Zoom, 1) };
            if (place?.ToPicture() is { } scenery)
                moment.World.Picture(scenery, default, order: -1);
            build(moment);
            moment.Frame(moment.World);
        });
    }

    /// <summary>Somebody who is there, before those who came earlier.</summary>
    /// <param name="before">What it does at first.</param>
    /// <param name="then">What it does when the moment comes to life; nothing new, unless it is said.</param>
    public SkeletonRenderer Figure(SkeletonData figure, Vector2 at, float size = 1, string before = "idle", string? then = null)
    {
        var friend = World.Figure(figure, at, size, Next());
        friend.State.Set(0, before, loop: true);
        if (then is not null)
        {
            Then(() => friend.State.Set(0, then, loop: true));
            _rests.Add(() => friend.State.Set(0, before, loop: true));
        }
        return friend;
    }

    /// <summary>A thing of this height that stands on its place, before all that came earlier.</summary>
    public SpriteRenderer Thing(Picture picture, Vector2 at, float height) => World.Picture(picture, at + new Vector2(0, height / 2), height, Next());

    public Bed Bed(Vector2 at, Color color, float size = 1) => World.Bed(at, size, color, Next(3));

    /// <summary>What else happens when the moment comes to life.</summary>
    public void Then(Action deed) => _deeds.Add(deed);

    /// <summary>The picture comes to life.</summary>
    public void Live() => _deeds.ForEach(static deed => deed());

    /// <summary>All who are there do again what they did at first.</summary>
    public void Rest() => _rests.ForEach(static rest => rest());

    /// <summary>What comes in later is seen only within the frame, too.</summary>
    public void Frame(Node thing)
    {
        foreach (var renderer in thing.FindAll<Renderer>())
            renderer.Masking = Masking.Inside;
    }

    private int Next(int count = 1) => (_order += count) - count;
}
