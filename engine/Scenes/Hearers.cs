namespace Tovana.Engine;

/// <summary>Finds the components that hear of something, and tells them. An error in one of them is logged, and the others still hear.</summary>
internal static class Hearers
{
    /// <summary>Whether a component that runs on this node hears of T.</summary>
    public static bool Any<T>(Node? node) where T : class
    {
        if (node is not { IsAlive: true })
            return false;
        foreach (var component in node.Components)
            if (component is T && component.IsRunning)
                return true;
        return false;
    }

    /// <summary>The nearest node, from this one upwards, where <see cref="Any"/> holds.</summary>
    public static Node? FindUpwards<T>(Node? from) where T : class
    {
        for (var node = from; node is not null; node = node.Parent)
            if (Any<T>(node))
                return node;
        return null;
    }

    /// <summary>Tells all components of a node that hear of T, as long as they run or when even the sleeping ones count.</summary>
    public static void Tell<T, TNews>(Node? node, TNews news, Action<T, TNews> tell, bool evenAsleep = false) where T : class
    {
        if (node is null)
            return;
        for (var i = 0; i < node.Components.Count; i++)
        {
            var component = node.Components[i];
            if (component is T hearer && (component.IsRunning || (evenAsleep && component.IsAlive)))
                component.Guard((hearer, news, tell), static told => told.tell(told.hearer, told.news));
        }
    }
}
