namespace Tovana.Engine;

/// <summary>Draws what lies below a canvas, and finds what lies under a point of it.</summary>
internal static class GraphicTree
{
    /// <summary>The alpha that the groups above a node leave it.</summary>
    public static float AlphaAbove(Node node)
    {
        var alpha = 1f;
        for (var above = node.Parent; above is not null; above = above.Parent)
            if (above.Get<CanvasGroup>() is { IsRunning: true } group)
                alpha *= group.Alpha;
        return alpha;
    }

    /// <summary>
    /// Draws a node and all below it; the caller restores the canvas. What fades does so as one thing:
    /// nothing shines through what lies before it.
    /// </summary>
    public static void Draw(Painter painter, Node node, float alpha = 1)
    {
        foreach (var component in node.Components)
            if (component is { IsRunning: true, IsDoomed: false })
                switch (component)
                {
                    case CanvasGroup group:
                        alpha *= group.Alpha;
                        break;
                    case Control control:
                        control.Show(painter);
                        break;
                    case RectMask mask when !mask.Clip(painter):
                        return;
                }
        if (alpha <= 0)
            return;
        if (alpha < 1)
            painter.Fade(alpha);
        foreach (var component in node.Components)
        {
            if (component is not Graphic { IsRunning: true, IsDoomed: false } graphic || !graphic.Touches(painter.Part))
                continue;
            var saves = painter.Canvas.SaveCount;
            try
            {
                painter.Tracer?.Enter(graphic);
                painter.Tint = graphic.Color;
                graphic.Draw(painter, graphic.Rect.Rect);
            }
            catch (Exception error)
            {
                node.Game.Log.Exception(error, graphic.ToString());
                painter.Canvas.RestoreToCount(saves);
            }
        }
        foreach (var child in node.Children)
        {
            if (!IsPartOfCanvas(child))
                continue;
            using var before = painter.Save();
            painter.Canvas.Concat(child.Local.ToSkia());
            Draw(painter, child);
        }
    }

    /// <summary>All graphics that a pointer may touch, from the back, with the point seen from each; all of them when no point is given.</summary>
    public static void Find(Node node, Vector2? worldPoint, List<Graphic> found)
    {
        if (node.Get<CanvasGroup>() is { IsRunning: true, BlocksPointers: false })
            return;
        if (worldPoint is { } at && node.Get<RectMask>() is { IsRunning: true } mask && !mask.Area.Contains(Local(node, at)))
            return;
        foreach (var component in node.Components)
            if (component is Graphic { IsRunning: true, IsDoomed: false, IsTarget: true } graphic
                && (worldPoint is not { } point || graphic.Covers(Local(node, point))))
                found.Add(graphic);
        foreach (var child in node.Children)
            if (IsPartOfCanvas(child))
                Find(child, worldPoint, found);
    }

    /// <summary>Whether a point of the world lies on a graphic and in all masks above it.</summary>
    public static bool Covers(Graphic graphic, Vector2 worldPoint)
    {
        if (!graphic.Covers(Local(graphic.Node, worldPoint)))
            return false;
        for (var node = graphic.Node; node is not null; node = node.Parent)
        {
            if (node.Get<RectMask>() is { IsRunning: true } mask && !mask.Area.Contains(Local(node, worldPoint)))
                return false;
            if (node.Get<Canvas>() is { IsRunning: true })
                break;
        }
        return true;
    }

    /// <summary>A canvas within the canvas is drawn and touched by itself.</summary>
    private static bool IsPartOfCanvas(Node child)
    {
        if (!child.IsActive || child.IsDoomed)
            return false;
        foreach (var component in child.Components)
            if (component is Canvas { IsRunning: true })
                return false;
        return true;
    }

    private static Vector2 Local(Node node, Vector2 point)
    {
        var local = node.ToLocal(new Vector3(point, node.Position.Z));
        return new Vector2(local.X, local.Y);
    }
}
