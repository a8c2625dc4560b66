/*
 * Shuffles, searches, tests and switches the items of sequences. ExIndexOf rests on
 * ExFirstIndexOf, and ExTryLastOrDefault on ExTryFirstOrDefault; the Try searches and ExIsEmpty
 * share the rule that a value equal to the type's default counts as nothing. Only ExShuffle waits
 * until its result is gone through, while the others do their work when called.
 */
namespace Tovana.Common.Extensions;

/// <summary>Everyday helpers for sequences.</summary>
public static class IEnumerableExtension
{
    /// <summary>The same items in a random order, drawn anew each time they are gone through.</summary>
    public static IEnumerable<T> ExShuffle<T>(this IEnumerable<T> enumerable)
    {
        // Being an iterator, this draws only once somebody starts to go through the result. Copy
        // the result into a list to keep one order.
        foreach (var item in Game.Current.Random.Shuffle(enumerable))
            yield return item;
    }

    public static bool ExTryFirstOrDefault<T>(this IEnumerable<T> enumerable, Func<T, bool> predicate, out T? result)
    {
        result = enumerable.FirstOrDefault(predicate);
        // A match that equals the default counts as not found: searching [1, 0] for an even number
        // sets result to 0 and returns false.
        return !EqualityComparer<T>.Default.Equals(result, default);
    }

    /// <summary>
    /// Reverse has to read the whole sequence before it yields the first item, so the sequence must
    /// end.
    /// </summary>
    public static bool ExTryLastOrDefault<T>(this IEnumerable<T> enumerable, Func<T, bool> predicate, out T? result) =>
        enumerable.Reverse().ExTryFirstOrDefault(predicate, out result);

    /// <summary>Whether there is nothing in it, or nothing but empty values.</summary>
    public static bool ExIsEmpty<T>(this IEnumerable<T>? enumerable) =>
        enumerable is null || enumerable.All(static item => EqualityComparer<T>.Default.Equals(item, default));

    public static void ExSetActive(this IEnumerable<Component> components, bool value)
    {
        foreach (var component in components)
            component.Node.IsSwitchedOn = value;
    }

    public static void ExSetActive(this IEnumerable<Node> gameObjects, bool value)
    {
        foreach (var node in gameObjects)
            node.IsSwitchedOn = value;
    }

    public static int ExIndexOf<T>(this IEnumerable<T> enumerable, T value) =>
        enumerable.ExFirstIndexOf(item => EqualityComparer<T>.Default.Equals(item, value));

    public static int ExFirstIndexOf<T>(this IEnumerable<T> enumerable, Func<T, bool> predicate)
    {
        foreach (var (index, item) in enumerable.Index())
            if (predicate(item))
                return index;
        return -1;
    }

    public static T ExClampedElementAt<T>(this IEnumerable<T> enumerable, int index)
    {
        // The count is needed for the upper limit, so a sequence that is no indexed list is copied
        // first. Of three items, index -2 gives the first and 7 the last. An empty sequence
        // throws, since index 0 is asked for then.
        var items = enumerable as IReadOnlyList<T> ?? [.. enumerable];
        return items[Math.Max(0, Math.Min(index, items.Count - 1))];
    }

    /// <summary>Switches one on and all others off, or the other way round.</summary>
    public static void ExRadioActive<T>(this IEnumerable<T> enumerable, T item, bool value) where T : Component
    {
        // Compares from left to right, as (other == item) == value.
        foreach (var other in enumerable)
            other.Node.IsSwitchedOn = other == item == value;
    }

    public static void ExForEach<T>(this IEnumerable<T> enumerable, Action<T>? action)
    {
        foreach (var item in enumerable)
            action?.Invoke(item);
    }

    public static string ExToString(this IEnumerable<string> list, string separator = ",") => string.Join(separator, list);
}
