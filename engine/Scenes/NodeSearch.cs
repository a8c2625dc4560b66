namespace Tovana.Engine;

/// <summary>
/// Finds nodes and components, by class or interface. The order is always the same: self, then depth first,
/// parents before children, siblings in order.
/// </summary>
public static class NodeSearch
{
    /// <summary>The node and all below it.</summary>
    public static IEnumerable<Node> Tree(this Node node, Among among = Among.All)
    {
        var rest = new Stack<Node>([node]);
        while (rest.TryPop(out var next))
        {
            if (among == Among.Active ? !next.IsActive : among == Among.ShownBelow && next != node && !next.IsSwitchedOn)
                continue;
            yield return next;
            for (var i = next.Children.Count - 1; i >= 0; i--)
                rest.Push(next.Children[i]);
        }
    }

    /// <summary>All components of a class on the node and below it.</summary>
    public static IEnumerable<T> FindAll<T>(this Node node, Among among = Among.All) where T : class
    {
        foreach (var below in node.Tree(among))
            // Most nodes have none. The list is a copy, since whoever looks may change what is there.
            if (below.Get<T>() is not null)
                foreach (var component in below.Components.OfType<T>().ToArray())
                    yield return component;
    }

    /// <summary>The first component of a class on the node or below it, or null.</summary>
    public static T? Find<T>(this Node node, Among among = Among.All) where T : class => node.FindAll<T>(among).FirstOrDefault();

    /// <summary>The nearest component of a class on the node or above it, or null.</summary>
    public static T? FindAbove<T>(this Node node) where T : class
    {
        for (var above = node; above is not null; above = above.Parent)
            if (above.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>A child by its name, or by a path "child/grandchild"; null when missing.</summary>
    public static Node? Child(this Node node, string path)
    {
        Node? found = node;
        foreach (var name in path.Split('/'))
            found = found?.Children.FirstOrDefault(child => child.Name == name);
        return found;
    }

    /// <summary>The first node of this name, self included, or null.</summary>
    public static Node? Named(this Node node, string name, Among among = Among.All) =>
        node.Tree(among).FirstOrDefault(below => below.Name == name);

    /// <summary>The node and all below it, level by level.</summary>
    public static IEnumerable<Node> Levels(this Node node)
    {
        var found = new Queue<Node>([node]);
        while (found.TryDequeue(out var next))
        {
            yield return next;
            foreach (var child in next.Children)
                found.Enqueue(child);
        }
    }

    /// <summary>All components of a class in all loaded scenes.</summary>
    public static IEnumerable<T> FindAll<T>(this SceneList scenes, Among among = Among.Active) where T : class =>
        scenes.Roots().SelectMany(root => root.FindAll<T>(among));

    /// <summary>The first component of a class in all loaded scenes, or null.</summary>
    public static T? Find<T>(this SceneList scenes, Among among = Among.Active) where T : class => scenes.FindAll<T>(among).FirstOrDefault();

    /// <summary>The first node of this name in all loaded scenes, or null.</summary>
    public static Node? Named(this SceneList scenes, string name, Among among = Among.Active) =>
        scenes.Roots().Select(root => root.Named(name, among)).FirstOrDefault(static node => node is not null);

    private static IEnumerable<Node> Roots(this SceneList scenes) =>
        scenes.All.Append(scenes.Kept).SelectMany(static scene => scene.Roots.ToArray());
}
