namespace Tovana.Engine;

/// <summary>Finds what a node shows and how large that is: its rectangle, else its own picture, else the first one below it.</summary>
internal sealed class ShownArea
{
    private Renderer? _below;
    private (Renderer Renderer, Rect Area)? _figure;

    public Renderer? FindRenderer(Node node)
    {
        if (node.Get<Renderer>() is { } own)
            return own;
        if (node.Rect is not null)
            return node.FindAbove<Canvas>();
        if (_below is not { IsRunning: true } || !_below.Node.IsBelow(node))
            _below = FirstBelow(node);
        return _below;
    }

    /// <summary>The area in the node's own space.</summary>
    public Rect Measure(Node node)
    {
        if (node.Rect is { } rect)
            return rect.Rect;
        if (FindRenderer(node) is not { } renderer)
            return default;
        if (renderer is not ISkeletonView)
            return Bring(renderer, node);
        // A figure is measured once: its movements should not change what it touches.
        if (_figure?.Renderer != renderer)
            _figure = (renderer, Bring(renderer, node));
        return _figure.Value.Area;
    }

    private static Rect Bring(Renderer renderer, Node node)
    {
        var area = renderer.LocalBounds;
        if (renderer.Node == node)
            return area;
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        ReadOnlySpan<Vector3> corners = [new(area.Left, area.Bottom, 0), new(area.Left, area.Top, 0), new(area.Right, area.Top, 0), new(area.Right, area.Bottom, 0)];
        foreach (var corner in corners)
        {
            var point = node.ToLocal(renderer.Node.ToWorld(corner)).AsVector2();
            (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
        }
        return Rect.FromEdges(min.X, min.Y, max.X, max.Y);
    }

    private static Renderer? FirstBelow(Node node)
    {
        foreach (var child in node.Children)
            if (child.IsActive && (child.Get<Renderer>() is { IsRunning: true } own ? own : FirstBelow(child)) is { } found)
                return found;
        return null;
    }
}
