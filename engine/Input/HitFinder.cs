namespace Tovana.Engine;

/// <summary>Finds what lies under a point of the screen, in the exact reverse of the order in which it is drawn.</summary>
internal sealed class HitFinder(Game game)
{
    /// <summary>How finely it is searched around a point.</summary>
    private const int Rings = 4, Directions = 12;

    private static readonly Comparison<RankedHit> s_fromTheFront = static (a, b) => a.Rank.CompareTo(b.Rank);

    private readonly List<Caster> _casters = [];
    private readonly List<RankedHit> _hits = [];

    public void Set(Caster caster, bool isRunning)
    {
        if (isRunning)
            _casters.Add(caster);
        else
            _casters.Remove(caster);
    }

    /// <summary>What lies in front at a point; null where there is nothing.</summary>
    public PointerHit? First(Vector2 point)
    {
        Find(point);
        return TakeFirst();
    }

    /// <summary>What lies in front beside a point, as near as possible and no farther than this; null where nothing there counts.</summary>
    public PointerHit? Beside(Vector2 point, float reach, Func<PointerHit, bool> counts)
    {
        for (var ring = 1; ring <= Rings; ring++)
            for (var i = 0; i < Directions; i++)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * i / Directions);
                if (First(point + (new Vector2(cos, sin) * (reach * ring / Rings))) is { } hit && counts(hit))
                    return hit;
            }
        return null;
    }

    /// <summary>All that lies at a point, or all there is, from the front.</summary>
    public IReadOnlyList<PointerHit> All(Vector2? point = null)
    {
        Find(point);
        PointerHit[] all = [.. _hits.Select(static found => found.Hit)];
        _hits.Clear();
        return all;
    }

    /// <summary>The collider in front, whether a caster lets pointers reach it or not.</summary>
    public Collider? FirstCollider(Vector2 point)
    {
        Collect(() =>
        {
            foreach (var camera in game.Screen.Items.Cameras)
                ColliderCaster.Find(camera, -1, point, _hits);
        });
        return (Collider?)TakeFirst()?.Target;
    }

    private void Find(Vector2? point) => Collect(() =>
    {
        foreach (var caster in _casters)
            caster.Find(point, _hits);
    });

    private void Collect(Action find)
    {
        game.Scenes.CountOrder();
        _hits.Clear();
        game.Input.Look(find);
        _hits.Sort(s_fromTheFront);
    }

    // What was found is not kept: a scene that is gone must leave memory.
    private PointerHit? TakeFirst()
    {
        var first = _hits.Count > 0 ? _hits[0].Hit : (PointerHit?)null;
        _hits.Clear();
        return first;
    }
}
