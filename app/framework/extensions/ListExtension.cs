namespace Tovana.Common.Extensions;

/// <summary>Everyday helpers for lists.</summary>
public static class ListExtension
{
    public static void ExListShuffle<T>(this IList<T> list)
    {
        foreach (var (index, item) in Game.Current.Random.Shuffle(list).Index())
            list[index] = item;
    }

    /// <summary>One of the items by chance.</summary>
    public static T ExPick<T>(this IReadOnlyList<T> list) => Game.Current.Random.Pick(list);

    public static T[] ExCopy<T>(this T[] array, int length) => array.ExCopy(0, length);

    /// <summary>A part of the array; what lies beyond its ends is left out.</summary>
    public static T[] ExCopy<T>(this T[] array, int startIndex, int length)
    {
        var start = Math.Max(0, Math.Min(startIndex, array.Length - 1));
        return array[start..Math.Min(array.Length, start + Math.Clamp(length, 0, array.Length))];
    }

    public static void ExRadioActive<T>(this IReadOnlyList<T> array, int index, bool value) where T : Component =>
        array.ExForEach((item, i) => item.Node.IsSwitchedOn = i == index == value);

    /// <summary>Whether both hold the same items, in whatever order and number.</summary>
    public static bool ExEquals<T>(this IReadOnlyList<T> list, IReadOnlyList<T> other) => list.ToHashSet().SetEquals(other);

    public static int ExLastIndexOf<T>(this IReadOnlyList<T> list, Func<T, bool> predicate)
    {
        for (var i = list.Count - 1; i >= 0; i--)
            if (predicate(list[i]))
                return i;
        return -1;
    }

    public static void ExForEach<T>(this IReadOnlyList<T> list, Action<T, int>? action)
    {
        for (var i = 0; i < list.Count; i++)
            action?.Invoke(list[i], i);
    }

    /// <summary>Every order of the items, each as a list of its own.</summary>
    public static IEnumerable<List<T>> NextPermutation<T>(this IReadOnlyList<T> items)
    {
        var order = Enumerable.Range(0, items.Count).ToArray();
        var counters = new int[items.Count];
        yield return [.. items];
        for (var k = 1; k < order.Length;)
        {
            if (counters[k] >= k)
            {
                counters[k++] = 0;
                continue;
            }
            var other = k % 2 == 0 ? 0 : counters[k];
            (order[other], order[k]) = (order[k], order[other]);
            yield return [.. order.Select(index => items[index])];
            counters[k]++;
            k = 1;
        }
    }
}
