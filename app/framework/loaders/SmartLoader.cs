namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable;

/// <summary>
/// Loads a list of things and shares them by their keys with all loaders of the same kind. Each stays there until the last loader
/// that needs it is unloaded.
/// </summary>
public abstract class SmartLoader<T>(params IReadOnlyList<string> keys) : IResourceLoader where T : class
{
    private readonly List<(string Key, T Item)> _loaded = [];

    /// <summary>How many loaders of this kind are loaded.</summary>
    public static int LoadCount => Items.Loaders;

    public static bool IsGlobalLoaded => LoadCount > 0;

    public ResourceLoadState LoadState { get; private set; }

    private static SharedItems<T> Items => SharedItems<T>.Current;

    public async Task Load(string resourceCode, Action<float>? onProgressChange = null)
    {
        if (LoadState == ResourceLoadState.Loaded || keys.Count == 0)
        {
            LoadState = ResourceLoadState.Loaded;
            onProgressChange?.Invoke(1);
            return;
        }
        LoadState = ResourceLoadState.Loading;
        Items.Loaders++;
        try
        {
            var finished = 0;
            await Task.WhenAll(keys.Select(async key =>
            {
                if (await LoadItem(key) is { } item)
                    Take(key, item);
                onProgressChange?.Invoke((float)++finished / keys.Count);
            }));
        }
        catch
        {
            Unload();
            throw;
        }
        if (LoadState == ResourceLoadState.Loading)
            LoadState = ResourceLoadState.Loaded;
        else
            GiveBack();
    }

    /// <summary>Gives everything back; what is still on its way goes when it arrives.</summary>
    public void Unload()
    {
        if (LoadState is not (ResourceLoadState.Loaded or ResourceLoadState.Loading))
            return;
        LoadState = ResourceLoadState.Unloaded;
        Items.Loaders -= keys.Count > 0 ? 1 : 0;
        GiveBack();
    }

    /// <summary>What some loader of this kind has loaded under this key, or null.</summary>
    protected static T? Find(string key) => Items.Find(key);

    /// <summary>Loads one of the things; null when there is none.</summary>
    protected abstract Task<T?> LoadItem(string key);

    /// <summary>Lets go of what <see cref="LoadItem"/> gave.</summary>
    /// <param name="isLast">Whether no other loader has it any more.</param>
    protected abstract void Release(T item, bool isLast);

    /// <summary>The first loader has brought this.</summary>
    protected virtual void OnAdded(T item) { }

    private void Take(string key, T item)
    {
        _loaded.Add((key, item));
        if (Items.Add(key, item))
            OnAdded(item);
    }

    private void GiveBack()
    {
        foreach (var (key, item) in _loaded)
            Release(item, Items.Remove(key));
        _loaded.Clear();
    }
}
