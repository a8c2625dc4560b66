using System.Collections.Concurrent;

namespace Tovana.Stock;

/// <summary>Animals as they are in nature: on four legs, with wings, fins or six feet. Those of <see cref="Guests"/> walk on two legs and talk.</summary>
public static class Animals
{
    private static readonly Dictionary<string, Func<Animal>> s_kinds =
        new([.. Beasts.All, .. Birds.All, .. SeaAnimals.All, .. Insects.All], StringComparer.OrdinalIgnoreCase);

    private static readonly ConcurrentDictionary<string, SkeletonData> s_made = new(StringComparer.OrdinalIgnoreCase);

    public static IEnumerable<string> Names => s_kinds.Keys;

    /// <summary>The animal of this name: "dog", "penguin", "whale", "ladybug". It looks to the right.</summary>
    public static SkeletonData Get(string name) => s_made.GetOrAdd(name, static name => s_kinds.TryGetValue(name, out var kind)
        ? kind().Make(name)
        : throw new KeyNotFoundException($"There is no animal \"{name}\". There are: {string.Join(", ", Names)}."));
}
