namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Asks all rules whether a touch counts, in the order in which they were added.</summary>
internal static class TouchRules
{
    public static bool Allow<T>(Func<PointerEvent, T, bool>? rules, PointerEvent pointer, T touched)
    {
        if (rules is null)
            return true;
        foreach (var rule in Delegate.EnumerateInvocationList(rules))
            if (!rule(pointer, touched))
                return false;
        return true;
    }

    /// <summary>What isn't on a canvas needs a collider to be touched.</summary>
    public static void SetUpCollider(Node node)
    {
        if (node.Rect is null)
            (node.Get<Collider>() ?? node.Add<BoxCollider>()).IsTrigger = true;
    }
}
