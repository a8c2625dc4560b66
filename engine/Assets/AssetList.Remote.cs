namespace Tovana.Engine;

/// <content>
/// Assets whose files lie in a folder on the web. They are listed beside those that come with the app, which win where both have one,
/// and are loaded in the same way; what is missing is fetched then, or before, when somebody asks for it.
/// </content>
public sealed partial class AssetList
{
    private readonly Dictionary<string, AssetReader> _readers = new(AssetReader.Common);
    private RemoteContent? _remote;

    /// <summary>The folder that keeps what was fetched.</summary>
    public string CacheFolder => _game.Files.PathOf(RemoteContent.Folder);

    /// <summary>Names a folder on the web with more content. Nothing is asked of it before somebody needs to know.</summary>
    public void Serve(string address)
    {
        if (_remote?.Address == address)
            return;
        _remote?.Dispose();
        _remote = new RemoteContent(_game, address);
    }

    /// <summary>Teaches how a type of the catalogue is read.</summary>
    public void AddReader(string type, AssetReader reader) => _readers[type] = reader;

    /// <summary>Begins to load an asset, to be watched; it fails when there is none. Releasing the operation releases the asset.</summary>
    public AssetOperation<T> Begin<T>(string address) where T : class => new(
        async (operation, token) =>
        {
            if (await Find<T>(address) is { } entry)
                await Fetch(operation, entry.Location.Files, token);
            return await Load<T>(address) ?? throw new KeyNotFoundException($"There is no {typeof(T).Name} at \"{address}\".");
        },
        Release);

    /// <summary>Makes the catalogue ready.</summary>
    public AssetOperation<AssetCatalogue> Start() => new(async (_, _) =>
    {
        await Open();
        return new AssetCatalogue("App", Find(null));
    });

    /// <summary>What matches all keys, like <see cref="Find"/>, but never before the catalogue is known: without it this fails.</summary>
    public AssetOperation<IReadOnlyList<AssetLocation>> Locate(Type? type, params IEnumerable<string> keys) => new(async (_, _) =>
    {
        await Open();
        return Find(type, keys);
    });

    /// <summary>The names of the catalogues that have changed on the web.</summary>
    public AssetOperation<IReadOnlyList<string>> FindUpdates() => new(async (_, _) =>
    {
        await Open();
        return _remote is not null && await _remote.FindUpdate() is { } digest ? [digest] : [];
    });

    /// <summary>Brings these catalogues up to date.</summary>
    public AssetOperation<IReadOnlyList<AssetCatalogue>> Update(IEnumerable<string> catalogues) => new(async (_, _) =>
    {
        var updated = new List<AssetCatalogue>();
        foreach (var name in catalogues)
        {
            await (_remote ?? throw new InvalidOperationException("No folder is served.")).Update(name);
            updated.Add(new AssetCatalogue(name, ListRemote()));
        }
        return updated;
    });

    /// <summary>The bytes that have to be fetched before all of these can be used.</summary>
    public long MissingBytes(IEnumerable<AssetLocation> locations) => Missing(locations.SelectMany(static location => location.Files)).Sum(static file => file.Size);

    /// <summary>Fetches whatever these still need.</summary>
    public AssetOperation<bool> Fetch(IEnumerable<AssetLocation> locations) => new(async (operation, token) =>
    {
        await Fetch(operation, locations.SelectMany(static location => location.Files), token);
        return true;
    });

    /// <summary>Drops the fetched files of these; they are fetched again when they are needed.</summary>
    public void Clear(IEnumerable<AssetLocation> locations) => _remote?.Store.Clear(locations.SelectMany(static location => location.Files));

    /// <summary>What came with the app is found without the catalogue.</summary>
    private async ValueTask<Entry?> Find<T>(string address)
    {
        Ask(address);
        if (!_entries.TryGetValue((address, typeof(T)), out var entry) && _remote is { Index: null })
        {
            await Open();
            _entries.TryGetValue((address, typeof(T)), out entry);
        }
        return entry;
    }

    private async Task Open()
    {
        if (_remote is null or { Index: not null })
            return;
        await _remote.Open();
        ListRemote();
    }

    private ContentFile[] Missing(IEnumerable<ContentFile> files) =>
        _remote is null ? [] : [.. files.DistinctBy(static file => file.Digest).Where(file => !_remote.Store.Holds(file))];

    private async Task Fetch(AssetOperation operation, IEnumerable<ContentFile> files, CancellationToken token)
    {
        var running = Missing(files).Select(file => _remote!.Store.Fetch(file, token)).ToArray();
        operation.Transfers = [.. running.Select(static one => one.Transfer)];
        await Task.WhenAll(running.Select(static one => one.Arrival));
    }

    /// <summary>Puts what the catalogue names in place of what its older version did.</summary>
    private List<AssetLocation> ListRemote()
    {
        foreach (var (key, entry) in _entries.ToArray())
            if (entry.Location.Files.Count > 0)
                _entries.Remove(key);
        var files = _remote!.Index!.Files.ToDictionary(static file => file.Path);
        var listed = new List<AssetLocation>();
        foreach (var asset in _remote.Index.Assets)
        {
            // A newer catalogue may hold what this app can't read yet.
            if (!_readers.TryGetValue(asset.Type, out var reader) || asset.Files.Count == 0 || !asset.Files.All(files.ContainsKey))
            {
                _game.Log.Warning($"\"{asset.Address}\" of type \"{asset.Type}\" is left out");
                continue;
            }
            var location = new AssetLocation(asset.Address, reader.Type, asset.Labels.ToHashSet()) { Files = [.. asset.Files.Select(file => files[file])] };
            if (_entries.TryAdd((asset.Address, reader.Type), new Entry(location, () => Read(location, reader))))
                listed.Add(location);
        }
        return listed;
    }

    private async Task<object> Read(AssetLocation location, AssetReader reader)
    {
        var store = _remote!.Store;
        await _game.Work.Run(() => store.DropDamaged(location.Files));
        await Task.WhenAll(Missing(location.Files).Select(file => store.Fetch(file, CancellationToken.None).Arrival));
        return await _game.Work.Run(() => reader.Read(location.Address, [.. location.Files.Select(file => (file.Path, store.Read(file)))]));
    }
}
