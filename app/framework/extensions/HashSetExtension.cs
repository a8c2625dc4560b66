namespace Tovana.Common.Extensions;

/// <summary>Everyday helpers for sets.</summary>
public static class HashSetExtension
{
    /// <summary>True every second time that it is asked of the same item: whoever has heard something once needs other words then.</summary>
    public static bool ExIsSecondTime<T>(this HashSet<T> heard, T item) => !heard.Add(item) && heard.Remove(item);
}
