namespace Tovana.Engine;

/// <summary>Wakes and puts to sleep whole trees: first all creation hooks, parents first, then all enable hooks.</summary>
internal static class Activation
{
    /// <summary>Brings a tree in line with its parent's state and its own switch.</summary>
    public static void Refresh(Node root)
    {
        var active = root.IsSwitchedOn && root.IsInActivePlace;
        if (active == root.IsActive)
            return;
        var nodes = new List<Node>();
        Mark(root, active, nodes);
        if (!active)
        {
            foreach (var node in nodes)
                node.FallAsleep();
            return;
        }
        foreach (var node in nodes)
            ForEach(node, static component => component.Create());
        foreach (var node in nodes)
            ForEach(node, static component => component.SetRunning(component.Enabled));
    }

    /// <summary>A component came to an active node.</summary>
    public static void Wake(Component component)
    {
        component.Create();
        if (component.IsAlive && component.Node.IsActive)
            component.SetRunning(component.Enabled);
    }

    /// <summary>A component's own switch changed on an active node.</summary>
    public static void Switch(Component component, bool on)
    {
        if (component.IsCreated)
            component.SetRunning(on);
    }

    private static void Mark(Node node, bool active, List<Node> changed)
    {
        if (node.IsActive == active || (active && !node.IsSwitchedOn))
            return;
        node.IsActive = active;
        changed.Add(node);
        foreach (var child in node.Children)
            Mark(child, active, changed);
    }

    private static void ForEach(Node node, Action<Component> action)
    {
        // Hooks may add and remove components, and may put the node to sleep again.
        for (var i = 0; i < node.Components.Count && node.IsActive; i++)
            action(node.Components[i]);
    }
}
