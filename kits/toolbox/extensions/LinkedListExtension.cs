namespace Tovana.Common.Extensions;

/// <summary>Finds places in linked lists.</summary>
public static class LinkedListExtension
{
    /// <summary>How many items come before this one; -1 when it is not there.</summary>
    public static int ExIndexOf<T>(this LinkedList<T> list, T item) where T : notnull => list.ExFirstIndexOf(other => item.Equals(other));
}
