/*
 * Load fetches all addresses at the same time and puts each asset into the SharedItems table of
 * its type, where the static GetAsset methods find it. LoadState guards both ways: a finished Load
 * is not repeated, and Unload acts only after one. Subclasses hook into OnLoaded and OnUnloaded.
 */
namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable;

/// <summary>Loads things by their addresses, and shares them with all loaders of the same kind.</summary>
public class AddressableAssetLoader<T>(params string[] addresses) : IResourceLoader where T : class
{
    private readonly List<string> _loaded = [];

    public ResourceLoadState LoadState { get; private set; }

    /// <summary>What some loader of this kind has loaded, or null.</summary>
    public static T? GetAsset(string address) => SharedItems<T>.Current.Find(address);

    public static T? GetAsset(string resourceCode, string address) => GetAsset($"{resourceCode}/{address}");

    public async Task Load(string resourceCode, Action<float>? onProgressChange = null)
    {
        // Without addresses there is nothing to wait for, so the loader counts as loaded at once
        // and reports full progress.
        if (LoadState == ResourceLoadState.Loaded || addresses.Length == 0)
        {
            LoadState = ResourceLoadState.Loaded;
            onProgressChange?.Invoke(1);
            return;
        }
        LoadState = ResourceLoadState.Loading;
        var finished = 0;
        await Task.WhenAll(addresses.Select(async address =>
        {
            // A missing asset is logged and skipped; the others still load.
            if (await AssetReferenceLoadManager.Instance.LoadAssetAsync<T>(address) is not { } asset)
                FWDebug.LogError($"에셋 로드 실패 : {address}");
            else if (SharedItems<T>.Current.Add(address, asset))
            {
                _loaded.Add(address);
                OnLoaded(asset);
            }
            // Failed addresses count too, so the progress reaches 1: with four addresses it goes
            // 0.25, 0.5, 0.75, 1.
            onProgressChange?.Invoke((float)++finished / addresses.Length);
        }));
        LoadState = ResourceLoadState.Loaded;
    }

    /// <summary>Gives back what no other loader needs any more.</summary>
    public void Unload()
    {
        if (LoadState != ResourceLoadState.Loaded)
            return;
        foreach (var address in _loaded)
            if (SharedItems<T>.Current.Remove(address) is { } asset)
            {
                OnUnloaded(asset);
                AssetReferenceLoadManager.Instance.Release(asset);
            }
        _loaded.Clear();
        LoadState = ResourceLoadState.Unloaded;
    }

    /// <summary>
    /// Called only when the address was not yet in the shared table.
    /// </summary>
    protected virtual void OnLoaded(T asset) { }

    /// <summary>No loader needs it any more.</summary>
    protected virtual void OnUnloaded(T asset) { }
}
