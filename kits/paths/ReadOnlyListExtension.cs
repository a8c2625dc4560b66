namespace Tovana.Modules.MakePath;

/// <summary>What lists that can't be changed lack.</summary>
internal static class ReadOnlyListExtension
{
    /// <summary>The place of the first item that equals this one, or -1.</summary>
    public static int IndexOf<T>(this IReadOnlyList<T> list, T elementToFind)
    {
        foreach (var (place, item) in list.Index())
            if (Equals(item, elementToFind))
                return place;
        return -1;
    }
}
