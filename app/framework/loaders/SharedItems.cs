namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable;

/// <summary>What all loaders of a kind have loaded, each item once for all who need it.</summary>
internal sealed class SharedItems<T> where T : class
{
    private readonly Dictionary<string, (T Item, int Users)> _items = [];

    public static SharedItems<T> Current => Game.Current.Services.Get<SharedItems<T>>();

    public IEnumerable<T> All => _items.Values.Select(static entry => entry.Item);

    public T? Find(string key) => _items.TryGetValue(key, out var entry) ? entry.Item : null;

    /// <summary>Adds a user; false when the key is taken by another item, which stays.</summary>
    public bool Add(string key, T item)
    {
        var isNew = !_items.TryGetValue(key, out var entry);
        _items[key] = isNew ? (item, 1) : (entry.Item, entry.Users + 1);
        return isNew || ReferenceEquals(entry.Item, item);
    }

    /// <summary>Takes a user away; gives the item when that was the last.</summary>
    public T? Remove(string key)
    {
        if (!_items.TryGetValue(key, out var entry))
            return null;
        if (entry.Users > 1)
        {
            _items[key] = (entry.Item, entry.Users - 1);
            return null;
        }
        _items.Remove(key);
        return entry.Item;
    }
}
