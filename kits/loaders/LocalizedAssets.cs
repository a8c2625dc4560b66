namespace Tovana.Engine;

/// <summary>
/// Assets that differ between languages: each has a table, itself an asset, with the same keys. What a table has loaded
/// is given back when it is released.
/// </summary>
public sealed class LocalizedAssets(AssetList assets) : IDisposable
{
    private readonly Dictionary<string, Func<Task<object?>>> _entries = [];
    private readonly Dictionary<string, object> _loaded = [];
    private Task? _loading;

    /// <summary>The address of a collection's table for a language.</summary>
    public static string AddressOf(string collection, Locale locale) => $"{collection}_{locale.Code}";

    public LocalizedAssets Add<T>(string key, string address) where T : class
    {
        _entries[key] = async () => await assets.Load<T>(address);
        return this;
    }

    /// <summary>Loads everything in it, once for all who ask.</summary>
    public Task Preload() => _loading ??= Task.WhenAll(_entries.Select(async entry =>
    {
        if (await entry.Value() is { } asset)
            _loaded[entry.Key] = asset;
    }));

    /// <summary>What lies under a key; null when it isn't loaded.</summary>
    public T? Get<T>(string key) where T : class => _loaded.GetValueOrDefault(key) as T;

    public void Dispose()
    {
        foreach (var asset in _loaded.Values)
            assets.Release(asset);
        _loaded.Clear();
    }
}
