namespace Tovana.Common.Extensions;

/// <summary>Changes one part of a node's place, and finds what lies below it.</summary>
public static class TransformExtension
{
    public static void ExSetPositionX(this Node transform, float x) => transform.Position = transform.Position with { X = x };
    public static void ExSetPositionY(this Node transform, float y) => transform.Position = transform.Position with { Y = y };
    public static void ExSetPositionZ(this Node transform, float z) => transform.Position = transform.Position with { Z = z };
    public static void ExSetLocalPositionX(this Node transform, float x) => transform.LocalPosition = transform.LocalPosition with { X = x };
    public static void ExSetLocalPositionY(this Node transform, float y) => transform.LocalPosition = transform.LocalPosition with { Y = y };
    public static void ExSetLocalPositionZ(this Node transform, float z) => transform.LocalPosition = transform.LocalPosition with { Z = z };
    public static void ExSetLocalScaleX(this Node transform, float x) => transform.LocalScale = transform.LocalScale with { X = x };
    public static void ExSetLocalScaleY(this Node transform, float y) => transform.LocalScale = transform.LocalScale with { Y = y };
    public static void ExSetLocalScaleZ(this Node transform, float z) => transform.LocalScale = transform.LocalScale with { Z = z };

    public static bool ContainsWord(string childName, string word) => childName.Contains(word, StringComparison.Ordinal);

    /// <summary>The components of all nodes below whose names hold this; an empty place for a node without one.</summary>
    public static List<T?> ExFindObjectsOfName<T>(this Node transform, string name) where T : class =>
        [.. transform.Tree().Skip(1).Where(node => ContainsWord(node.Name, name)).Select(static node => node.Get<T>())];

    /// <summary>The names from the root down, joined by "/".</summary>
    public static string ExGetHierarchyPath(this Node current) =>
        current.Parent is { } parent ? $"{parent.ExGetHierarchyPath()}/{current.Name}" : current.Name;
}
