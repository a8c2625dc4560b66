using System.Diagnostics.CodeAnalysis;

namespace Tovana.Common.Utils;

/// <summary>Finds components, and adds them where they are missing.</summary>
public static class ComponentUtils
{
    public static T GetOrAddComponent<T>(Node gameObject) where T : Component, new() => gameObject.GetOrAdd<T>();

    /// <summary>Looks for the component unless it is known and lives.</summary>
    public static bool IfNullTryGetComponent<T>(Node gameObject, [NotNullWhen(true)] ref T? component) where T : class
    {
        if (!component.Alive())
            component = gameObject.Get<T>();
        return component is not null;
    }

    /// <summary>The component on the first node of this name, the node itself included, that has one; also on what is switched off.</summary>
    public static T? FindComponentChildren<T>(Node go, string findName) where T : class =>
        go.Tree().Where(node => node.Name == findName).Select(static node => node.Get<T>()).FirstOrDefault(static found => found is not null);
}
