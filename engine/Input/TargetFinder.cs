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
        var targets = new Dictionary<(PointerTargetKind, Node), PointerTarget>();
        foreach (var hit in game.Input.Hits.All())
        {
            var area = hit.Area.Common(screen);
            if (area.Width <= 0 || area.Height <= 0)
                continue;
            foreach (var kind in s_kinds)
            {
                if (TakerOf(kind, hit.Node) is not { } node)
                    continue;
                var target = Look(kind, node, area);
                // Of several parts of one thing the first that is free counts.
                if (!targets.TryGetValue((kind, node), out var known) || (target.IsReachable && !known.IsReachable))
                    targets[(kind, node)] = target;
            }
        }
        return [.. targets.Values];
    }

    private static IEnumerable<Vector2> Places()
    {
        for (var x = 0; x < Steps; x++)
            for (var y = 0; y < Steps; y++)
                yield return new Vector2(x + 0.5f, y + 0.5f) / Steps;
    }

    private PointerTarget Look(PointerTargetKind kind, Node node, Rect area)
    {
        var isHeard = game.Input.Events is not null || !node.Components.Any(component => HearsPointer(kind, component));
        for (var i = 0; i < s_places.Length && isHeard; i++)
        {
            var place = s_places[i];
            var point = new Vector2(area.X, area.Y) + (place * area.Size);
            if (game.Input.Hits.First(point) is { } hit && TakerOf(kind, hit.Node) == node)
                return new PointerTarget(kind, node, area, point, IsReachable: true);
        }
        return new PointerTarget(kind, node, area, area.Center, IsReachable: false);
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
}
