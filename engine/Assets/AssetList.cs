namespace Tovana.Engine;

/// <summary>
/// Everything that is loaded by an address, a type or a label. An asset is made when it is first loaded, shared by all who load it,
/// and given up when each of them has released it.
/// </summary>
public sealed partial class AssetList : IDisposable
{
    private readonly Game _game;
    private readonly Dictionary<(string Address, Type Type), Entry> _entries = [];

    /// <summary>What each asset was loaded as. Two addresses may share one, such as two sounds that are the same.</summary>
    private readonly Dictionary<object, Stack<Entry>> _loaded = new(ReferenceEqualityComparer.Instance);

    private readonly Dictionary<string, Action> _waiting = [];

    internal AssetList(Game game) => _game = game;

    /// <summary>Registers an asset by the code that makes it.</summary>
    public void Add<T>(string address, Func<T> make, params IEnumerable<string> labels) where T : class =>
        Add(address, () => Task.FromResult(make()), labels);

    /// <summary>Registers an asset that takes time to make.</summary>
    public void Add<T>(string address, Func<Task<T>> make, params IEnumerable<string> labels) where T : class =>
        _entries[(address, typeof(T))] = new Entry(new AssetLocation(address, typeof(T), labels.ToHashSet()), async () => await make());

    /// <summary>
    /// Registers what belongs together only when it is asked for: by this label, or by an address that is the label, or begins with it and a slash.
    /// </summary>
    public void AddWhenAsked(string label, Action add) => _waiting[label] = add;

    /// <summary>What matches all keys, in the order of registration; of one type when it is given.</summary>
    public IReadOnlyList<AssetLocation> Find(Type? type, params IEnumerable<string> keys)
    {
        var wanted = keys.ToArray();
        foreach (var key in wanted)
            Ask(key);
        return [.. _entries.Values.Select(static entry => entry.Location)
            .Where(location => (type is null || location.Type == type) && wanted.All(location.Matches))];
    }

    /// <summary>The asset at an address, held until it is released; null when there is none.</summary>
    public async Task<T?> Load<T>(string address) where T : class
    {
        if (await Find<T>(address) is not { } entry)
            return null;
        entry.Uses++;
        // All who ask meanwhile wait for the same making.
        var making = entry.Asset ??= entry.Make();
        try
        {
            var asset = await making;
            if (!_loaded.TryGetValue(asset, out var loads))
                _loaded[asset] = loads = [];
            loads.Push(entry);
            return (T)asset;
        }
        catch
        {
            entry.Uses--;
            if (entry.Asset == making)
                entry.Asset = null;
            throw;
        }
    }

    /// <summary>Gives back one load of the asset. After the last one it is disposed and made anew when it is needed again.</summary>
    public void Release(object? asset)
    {
        if (asset is null || !_loaded.TryGetValue(asset, out var loads) || !loads.TryPop(out var entry) || --entry.Uses > 0)
            return;
        entry.Asset = null;
        if (loads.Count > 0)
            return;
        _loaded.Remove(asset);
        (asset as IDisposable)?.Dispose();
    }

    public void Dispose() => _remote?.Dispose();

    private void Ask(string key)
    {
        var slash = key.IndexOf('/');
        if (_waiting.Remove(slash < 0 ? key : key[..slash], out var add))
            add();
    }

    private sealed class Entry(AssetLocation location, Func<Task<object>> make)
    {
        public AssetLocation Location { get; } = location;
        public Func<Task<object>> Make { get; } = make;
        public Task<object>? Asset { get; set; }
        public int Uses { get; set; }
    }
}
