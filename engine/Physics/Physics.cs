namespace Tovana.Engine;

/// <summary>
/// Colliders and bodies: what touches what, and what lies where. Answers hold for the places of this moment;
/// lists begin with what lies in front.
/// </summary>
public sealed class Physics
{
    private const float LongestStep = 0.02f;

    private readonly Game _game;
    private readonly List<Collider> _colliders = [];
    private readonly ContactFinder _contacts = new();
    private readonly FreeBodies _free;
    private int _bodies;

    internal Physics(Game game) => (_game, _free) = (game, new FreeBodies(_colliders));

    internal List<Collider> Colliders => _colliders;

    /// <summary>The collider in front at a point of the world, or null.</summary>
    public Collider? At(Vector2 point, int layers = -1) => AllAt(point, layers).FirstOrDefault();

    public IReadOnlyList<Collider> AllAt(Vector2 point, int layers = -1) => Find(layers, collider => collider.Contains(point));

    /// <summary>The colliders that overlap this one.</summary>
    public IReadOnlyList<Collider> AllTouching(Collider collider, int layers = -1) =>
        Find(layers, other => other != collider && other.Touches(collider));

    /// <summary>The first collider on a straight way, or null.</summary>
    public ColliderHit? Ray(Vector2 from, Vector2 direction, float length = float.MaxValue, int layers = -1)
    {
        direction = Vector2.Normalize(direction);
        ColliderHit? first = null;
        foreach (var collider in Find(layers, static _ => true))
            if (collider.Placed.Ray(from, direction) is { } hit && hit.Distance <= length && hit.Distance < (first?.Distance ?? float.MaxValue))
                first = new ColliderHit(collider, from + (direction * hit.Distance), hit.Normal, hit.Distance);
        return first;
    }

    /// <summary>The collider that a circle touches, the one in front where there are several, or null; with the point of its edge nearest to the middle.</summary>
    public ColliderHit? Circle(Vector2 center, float radius, int layers = -1, bool onlySolid = false)
    {
        var touched = Find(layers, collider => !(onlySolid && collider.IsTrigger) && Vector2.DistanceSquared(collider.ClosestPoint(center), center) <= radius * radius);
        if (touched.Count == 0)
            return null;
        var (point, normal) = touched[0].Placed.Border(center);
        return new ColliderHit(touched[0], point, normal, Vector2.Distance(point, center));
    }

    internal void Set(Collider collider, bool isRunning)
    {
        if (isRunning)
        {
            _colliders.Add(collider);
            return;
        }
        _colliders.Remove(collider);
        _free.LetGo();
        _contacts.End(collider);
    }

    internal void Set(Body body, bool isRunning)
    {
        _bodies += isRunning ? 1 : -1;
        _free.Set(body, isRunning);
    }

    internal void Forget(Scene scene) => _contacts.Forget(scene);

    /// <summary>Moves what is free by one frame. Fixed steps would make it stutter: they seldom fall in with the frames.</summary>
    internal void Move(float seconds)
    {
        var steps = (int)MathF.Ceiling((seconds / LongestStep) - 0.01f);
        for (var i = 0; i < steps; i++)
            _free.Run(seconds / steps);
    }

    /// <summary>One fixed step.</summary>
    internal void Step() => FindContacts(tellsStay: true);

    /// <summary>Finds what touches what, between the steps, too: a hand must not let go before its contacts are known.</summary>
    internal void FindContacts(bool tellsStay = false)
    {
        if (_bodies > 0 || !_contacts.IsIdle)
            _contacts.Run(_colliders, tellsStay);
    }

    private List<Collider> Find(int layers, Func<Collider, bool> condition)
    {
        _game.Scenes.CountOrder();
        return [.. _colliders
            .Where(collider => (layers & (1 << collider.Node.Layer)) != 0 && condition(collider))
            .OrderBy(static collider => HitRank.Of(collider.Node, collider.Renderer))];
    }
}
