namespace Tovana.Engine;

/// <summary>Lists what a pointer could do on the screen now, and where it would have to touch for it.</summary>
internal sealed class TargetFinder(Game game)
{
    /// <summary>How finely a covered area is searched for a free place.</summary>
    private const int Steps = 5;

    private static readonly PointerTargetKind[] s_kinds = Enum.GetValues<PointerTargetKind>();
    private static readonly Vector2[] s_places = [.. Places().OrderBy(static place => Vector2.DistanceSquared(place, new Vector2(0.5f)))];

    public IReadOnlyList<PointerTarget> Find()
    {
        var screen = new Rect(0, 0, game.Screen.Width, Screen.Height);
        var parts = game.Input.Hits.All()
            .Select(hit => (Hit: hit, Area: hit.Area.Common(screen)))
            .Where(static part => part.Area.Width > 0 && part.Area.Height > 0)
            .ToArray();
        var targets = new List<PointerTarget>();
        foreach (var kind in s_kinds)
        {
            var all = parts.Select(part => new Part(part.Hit, part.Area, TakerOf(kind, part.Hit.Node))).ToArray();
            targets.AddRange(all.Where(static part => part.Taker is not null).GroupBy(static part => part.Taker!).Select(group => Look(kind, group, all)));
        }
        return targets;
    }

    private static IEnumerable<Vector2> Places()
    {
        for (var x = 0; x < Steps; x++)
            for (var y = 0; y < Steps; y++)
                yield return new Vector2(x + 0.5f, y + 0.5f) / Steps;
    }

    /// <summary>Of several parts of one thing the first that is free counts.</summary>
    private PointerTarget Look(PointerTargetKind kind, IGrouping<Node, Part> parts, Part[] all)
    {
        var (node, whole) = (parts.Key, parts.Select(static part => part.Hit.Whole).Aggregate(static (a, b) => a.Union(b)));
        if (game.Input.Events is not null || !node.Components.Any(component => HearsPointer(kind, component)))
            foreach (var part in parts)
                foreach (var place in s_places)
                {
                    var point = new Vector2(part.Area.X, part.Area.Y) + (place * part.Area.Size);
                    if (Array.Find(all, other => other.Area.Contains(point) && other.Hit.Contains(point))?.Taker == node)
                        return new PointerTarget(kind, node, part.Area, whole, point, IsReachable: true);
                }
        var first = parts.First().Area;
        return new PointerTarget(kind, node, first, whole, first.Center, IsReachable: false);
    }

    /// <summary>The nearest node, upwards, with a component that takes this; none when that one refuses.</summary>
    private static Node? TakerOf(PointerTargetKind kind, Node from)
    {
        for (var node = from; node is not null; node = node.Parent)
        {
            var isRefused = false;
            foreach (var component in node.Components)
            {
                if (!component.IsRunning)
                    continue;
                var hears = HearsPointer(kind, component) || HearsCollider(kind, component);
                if (component is IOpenFor choosy ? choosy.IsOpenFor(kind) : hears)
                    return node;
                isRefused |= hears;
            }
            if (isRefused)
                return null;
        }
        return null;
    }

    /// <summary>Whether it hears of this through the event system.</summary>
    private static bool HearsPointer(PointerTargetKind kind, Component component) => kind switch
    {
        PointerTargetKind.Tap => component is IPointerClick or IPointerDown,
        PointerTargetKind.Drag => component is IDrag,
        _ => component is IDrop,
    };

    /// <summary>Whether it hears of this whenever its collider is pressed.</summary>
    private static bool HearsCollider(PointerTargetKind kind, Component component) => kind switch
    {
        PointerTargetKind.Tap => component is IColliderPress,
        PointerTargetKind.Drag => component is IColliderHold,
        _ => false,
    };

    /// <summary>A graphic or a collider, with the node that would take what a pointer does to it.</summary>
    private sealed record Part(PointerHit Hit, Rect Area, Node? Taker);
}
