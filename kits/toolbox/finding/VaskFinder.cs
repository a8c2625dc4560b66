namespace Tovana.VaskLab;

/// <summary>Finds children that are numbered, or stand at the end of a path.</summary>
public static class VaskFinder
{
    /// <summary>Goes down from child to child by their names; null when one is missing.</summary>
    public static Node? ChainFind(Node from, string names, char separator) => from.Child(names.Replace(separator, '/'));

    /// <summary>The children named for 0, 1, 2 and so on, up to the first that is missing; null when there is none.</summary>
    public static List<Node>? ByName(Node parent, Func<int, string> nameFactory)
    {
        var found = new List<Node>();
        while (parent.Child(nameFactory(found.Count)) is { } child)
            found.Add(child);
        return found.Count > 0 ? found : null;
    }

    /// <summary>Just so many children; a missing one is an error.</summary>
    public static List<Node> ByName(Node parent, int length, Func<int, string> nameFactory) => [.. Enumerable.Range(0, length).Select(i =>
        parent.Child(nameFactory(i)) ?? throw new InvalidOperationException($"no game object({nameFactory(i)})"))];

    public static List<T> ByName<T>(Node parent, int length, Func<int, string> nameFactory) where T : class =>
        [.. ByName(parent, length, nameFactory).Select(static child => child.Get<T>() ?? throw new InvalidOperationException($"[VaskFinder] No Comp({child.Name})"))];
}
