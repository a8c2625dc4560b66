namespace Tovana.Modules.BugCatchers;

/// <summary>One of a group. It strolls around its place, or goes where it is sent.</summary>
public sealed class Bug : Component
{
    private const float StrollReach = 5, WalkSeconds = 0.5f;

    /// <summary>How deep below its middle it stands.</summary>
    internal const float Feet = 40;

    private static readonly Vector2 s_size = new(96, 88);

    /// <summary>What turns around; the node itself is free to swell.</summary>
    public SkeletonRenderer figure = null!;

    public bool canFly;

    private Vector2 _home;
    private float _rest;
    private bool _strolls = true;
    private Tween? _way;

    public static Bug Add(Node parent, BugKind kind, Vector2 at, float size, int order)
    {
        var bug = new Node(kind.Name, parent) { LocalPosition = new(at, 0), LocalScale = new(size) };
        var figure = Draw(bug, kind, new(0, -Feet), s_size, order);
        return bug.Add<Bug>(own => (own.figure, own.canFly, own._home) = (figure, kind.CanFly, at));
    }

    /// <summary>A bug held by its feet, as large as there is room.</summary>
    internal static SkeletonRenderer Draw(Node parent, BugKind kind, Vector2 feet, Vector2 room, int order)
    {
        var bounds = kind.Figure.Bounds;
        return parent.Figure(kind.Figure, feet, MathF.Min(room.X / bounds.Width, room.Y / (bounds.Height * kind.Rise)), order);
    }

    /// <summary>It is free again, and goes back to its place.</summary>
    public void Stroll()
    {
        Go(_home, WalkSeconds);
        (_strolls, _rest) = (true, WalkSeconds);
    }

    /// <summary>In the house there are many, so that all are small there.</summary>
    public void MoveIn(Vector2 place)
    {
        GoTo(place);
        Node.ScaleTo(1, WalkSeconds);
    }

    public void GoTo(Vector2 place)
    {
        _strolls = false;
        Go(place, WalkSeconds);
    }

    protected override void OnUpdate()
    {
        if (!_strolls || (_rest -= Game.Clock.Step) > 0)
            return;
        var seconds = Game.Random.Range(0.5f, 2f);
        Go(_home + new Vector2(Game.Random.Range(-StrollReach, StrollReach), Game.Random.Range(-StrollReach, StrollReach)), seconds);
        _rest = seconds + Game.Random.Range(2f, 5f);
    }

    private void Go(Vector2 place, float seconds)
    {
        _way?.Kill();
        figure.Node.LocalScale = new(place.X < Node.LocalPosition.X ? -1 : 1, 1, 1);
        figure.State.Set(0, canFly ? "fly" : "walk", loop: true);
        _way = Node.MoveLocalTo(place, seconds);
        _way.OnComplete(() => figure.State.Set(0, "idle", loop: true));
    }
}
