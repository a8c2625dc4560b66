using System.Reflection;

namespace Tovana.Engine;

/// <summary>Joins the parts of a scene: settings find their nodes and components by name, and those left empty are reported.</summary>
public static class SettingLinks
{
    /// <summary>
    /// Fills each empty setting of the component that holds a node or an ability of one from the first node below that has the setting's name,
    /// whatever the case of its letters. Settings that already hold something stay.
    /// </summary>
    public static T LinkByName<T>(this T component) where T : Component
    {
        foreach (var field in ComponentSettings.FieldsOf(component.GetType()))
            if (field.GetValue(component) is null && FindFor(field, component.Node) is { } part)
                field.SetValue(component, part);
        return component;
    }

    /// <summary>The settings below this node that must hold something and don't, each as "node (class): setting".</summary>
    public static IEnumerable<string> EmptySettings(this Node node) =>
        from component in node.FindAll<Component>()
        from field in ComponentSettings.NeededBy(component.GetType())
        where field.GetValue(component) is null
        select $"{component}: {NameOf(field)}";

    private static object? FindFor(FieldInfo field, Node root)
    {
        var name = NameOf(field);
        foreach (var node in root.Tree())
        {
            if (node == root || !node.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
                continue;
            if (field.FieldType == typeof(Node))
                return node;
            foreach (var component in node.Components)
                if (field.FieldType.IsInstanceOfType(component))
                    return component;
        }
        return null;
    }

    // _name for a private field, <Name>k__BackingField for an automatic property.
    private static string NameOf(FieldInfo field) => field.Name.Split('>')[0].TrimStart('<', '_');
}
