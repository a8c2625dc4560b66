namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Asks all rules whether a touch counts, in the order in which they were added.</summary>
public static class TouchRules
{
    /// <summary>Who touches something twice within these seconds, as little children do, means it once. So it is where the next touch would be another answer.</summary>
    public const float SecondsOfADoubleTap = 0.4f;

    internal static bool Allow<T>(Func<PointerEvent, T, bool>? rules, PointerEvent pointer, T touched)
    {
        if (rules is null)
            return true;
        foreach (var rule in Delegate.EnumerateInvocationList(rules))
            if (!rule(pointer, touched))
                return false;
        return true;
    }

    /// <summary>What isn't on a canvas needs a collider to be touched.</summary>
    internal static void SetUpCollider(Node node)
    {
        if (node.Rect is null)
            (node.Get<Collider>() ?? node.Add<BoxCollider>()).IsTrigger = true;
    }
}
