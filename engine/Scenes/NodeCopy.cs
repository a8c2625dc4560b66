namespace Tovana.Engine;

/// <summary>Makes copies of nodes: templates of which a scene needs several, or live ones.</summary>
public static class NodeCopy
{
    private const string Suffix = "(Clone)";

    /// <summary>
    /// Copies the node with all below it and the settings of its components. References within the tree point into the copy,
    /// all others stay; whatever a component made for itself at run time starts afresh.
    /// </summary>
    public static Node Copy(this Node node, Node? parent = null)
    {
        var map = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyTree(node, parent, isRoot: true, map);
        foreach (var (from, to) in map)
            if (from is Component component)
                ComponentSettings.Copy(component, (Component)to, reference => map.GetValueOrDefault(reference, reference));
        foreach (var to in map.Values)
            if (to is UiRect rect && (rect.Node == copy || rect.Node.Parent?.Rect is null))
                rect.Arrange();
        copy.IsSwitchedOn = node.IsSwitchedOn;
        return copy;
    }

    /// <summary>Copies a component together with its node; gives the copy of the component.</summary>
    public static T Copy<T>(this T component, Node? parent = null) where T : Component
    {
        var index = component.Node.Components.Index().First(entry => entry.Item == component).Index;
        return (T)component.Node.Copy(parent).Components[index];
    }

    private static Node CopyTree(Node node, Node? parent, bool isRoot, Dictionary<object, object> map)
    {
        // The root sleeps until all is linked.
        var copy = new Node(isRoot ? node.Name + Suffix : node.Name, parent, active: !isRoot && node.IsSwitchedOn)
        {
            Tag = node.Tag,
            Layer = node.Layer,
            LocalPosition = node.LocalPosition,
            LocalRotation = node.LocalRotation,
            LocalScale = node.LocalScale,
        };
        map[node] = copy;
        foreach (var component in node.Components)
        {
            var twin = (Component)Activator.CreateInstance(component.GetType())!;
            map[component] = twin;
            copy.Attach(twin);
        }
        foreach (var child in node.Children.ToArray())
            CopyTree(child, copy, isRoot: false, map);
        return copy;
    }
}
