namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable;

/// <summary>What all loaders of a kind have loaded, and how many of them need each item.</summary>
internal sealed class SharedItems<T> where T : class
{
    private readonly Dictionary<string, (T Item, int Users)> _items = [];

    public static SharedItems<T> Current => Game.Current.Services.Get<SharedItems<T>>();

    /// <summary>How many loaders are loaded.</summary>
    public int Loaders { get; set; }

    public T? Find(string key) => _items.TryGetValue(key, out var entry) ? entry.Item : null;

    /// <summary>Adds a user; true for the first. An item that is there already stays.</summary>
    public bool Add(string key, T item)
    {
        var isFirst = !_items.TryGetValue(key, out var entry);
        _items[key] = isFirst ? (item, 1) : (entry.Item, entry.Users + 1);
        return isFirst;
    }

    /// <summary>Takes a user away; true for the last.</summary>
    public bool Remove(string key)
    {
        var (item, users) = _items[key];
        if (users == 1)
            return _items.Remove(key);
        _items[key] = (item, users - 1);
        return false;
    }
}
