namespace Tovana.Engine;

/// <summary>Finds what lies under a point of the screen, in the exact reverse of the order in which it is drawn.</summary>
internal sealed class HitFinder(Game game)
{
    private static readonly Comparison<(HitRank Rank, PointerHit Hit)> s_fromTheFront = static (a, b) => a.Rank.CompareTo(b.Rank);

    private readonly List<ColliderCaster> _colliderCasters = [];
    private readonly List<(HitRank Rank, PointerHit Hit)> _hits = [];

    public void Set(ColliderCaster caster, bool isRunning)
    {
        if (isRunning)
            _colliderCasters.Add(caster);
        else
            _colliderCasters.Remove(caster);
    }

    /// <summary>What lies in front; null where there is nothing.</summary>
    public PointerHit? First(Vector2 point)
    {
        Find(point);
        return _hits.Count > 0 ? _hits[0].Hit : null;
    }

    public IReadOnlyList<PointerHit> All(Vector2 point)
    {
        Find(point);
        return [.. _hits.Select(static found => found.Hit)];
    }

    /// <summary>The collider in front, whether a caster lets pointers reach it or not.</summary>
    public Collider? FirstCollider(Vector2 point)
    {
        Begin();
        foreach (var camera in game.Screen.Items.Cameras)
            FindColliders(camera, point, -1);
        _hits.Sort(s_fromTheFront);
        return _hits.Count > 0 ? (Collider)_hits[0].Hit.Target : null;
    }

    private void Find(Vector2 point)
    {
        Begin();
        foreach (var caster in _colliderCasters)
            if (caster.Node.Get<Camera>() is { IsRunning: true } camera)
                FindColliders(camera, point, caster.Layers);
        _hits.Sort(s_fromTheFront);
    }

    private void Begin()
    {
        game.Scenes.CountOrder();
        _hits.Clear();
    }

    private void FindColliders(Camera camera, Vector2 point, int layers)
    {
        if (camera.Target is not null || !camera.ScreenArea.Contains(point))
            return;
        var place = camera.ScreenToWorld(point).AsVector2();
        layers &= camera.Layers;
        foreach (var collider in game.Physics.Colliders)
            if ((layers & (1 << collider.Node.Layer)) != 0 && !collider.Node.IsDoomed && collider.Contains(place))
                _hits.Add((HitRank.Of(collider, camera), new PointerHit(collider, camera)));
    }
}
