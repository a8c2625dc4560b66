using System.Collections.Concurrent;

namespace Tovana.Stock;

/// <summary>Figures that one asks for by name. Each is made when it is first wanted, and shared by all games.</summary>
internal sealed class FigureShelf<T>(string kind, IEnumerable<KeyValuePair<string, Func<T>>> looks, Func<T, string, SkeletonData> make)
{
    private readonly Dictionary<string, Func<T>> _looks = new(looks, StringComparer.OrdinalIgnoreCase);
    private readonly ConcurrentDictionary<string, SkeletonData> _made = new(StringComparer.OrdinalIgnoreCase);

    public IEnumerable<string> Names => _looks.Keys;

    public SkeletonData Get(string name) => _made.GetOrAdd(name, name => make(LookOf(name), name));

    public T LookOf(string name) => _looks.TryGetValue(name, out var look)
        ? look()
        : throw new KeyNotFoundException($"There is no {kind} \"{name}\". There are: {string.Join(", ", Names)}.");
}
