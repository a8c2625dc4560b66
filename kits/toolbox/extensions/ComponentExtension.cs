namespace Tovana.Common.Extensions;

/// <summary>Switches the nodes of components, and goes through the siblings.</summary>
public static class ComponentExtension
{
    public static T ExGetOrAddComponent<T>(this Node gameObject) where T : Component, new() => gameObject.GetOrAdd<T>();

    public static T ExGetOrAddComponent<T>(this Component component) where T : Component, new() => component.Node.GetOrAdd<T>();

    public static void ExSetActive(this Component component, bool value) => component.Node.IsSwitchedOn = value;

    /// <summary>Switches its node on and all siblings off, or the other way round.</summary>
    public static void ExRadioActiveInSiblings(this Component component, bool value)
    {
        foreach (var sibling in component.Node.Parent!.ExGetChildren())
            sibling.IsSwitchedOn = sibling == component.Node == value;
    }

    /// <summary>Does this with each sibling, itself included, that has such a component; also with those that come meanwhile.</summary>
    public static void ExActionInSiblings<T>(this Component component, Action<T>? action) where T : class
    {
        var parent = component.Node.Parent!;
        for (var i = 0; i < parent.Children.Count; i++)
            if (parent.Children[i].Get<T>() is { } found)
                action?.Invoke(found);
    }
}
