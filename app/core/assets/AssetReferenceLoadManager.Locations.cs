using Tovana.Common.Script.Global.L10n.Scripts;

namespace Tovana.Common.Script.Manager;

/// <content>Finds out what there is under an address or a label.</content>
public sealed partial class AssetReferenceLoadManager
{
    /// <summary>What matches all keys.</summary>
    public async Task<IReadOnlyList<AssetLocation>> LoadResourceLocationsAsync(IEnumerable<string> keys, Action<IReadOnlyList<AssetLocation>>? completeAction = null)
    {
        using var query = Game.Assets.Locate(null, keys);
        return await Watch(query, null, locations => completeAction?.Invoke(locations ?? []));
    }

    /// <summary>The pictures of a label in the resolution for this device.</summary>
    public Task<IReadOnlyList<AssetLocation>> LoadImageResourceLocations(string labelName) =>
        LoadResourceLocationsAsync([labelName, $"{GameDataManager.Current?.ResourceLabelKey ?? ResourceLabelKey.FHD}"]);

    /// <summary>All that a label needs on this device and in the chosen language; as much of it as was found when a query fails.</summary>
    public async Task<IReadOnlyList<AssetLocation>> LoadResourceLocations(
        string labelName, Action<IReadOnlyList<AssetLocation>>? completeAction = null, Action? errorAction = null)
    {
        var locations = new List<AssetLocation>();
        try
        {
            await Gather(labelName, locations);
            completeAction?.Invoke(locations);
        }
        catch (Exception error)
        {
            FWDebug.LogWarning($"[AssetReferenceLoadManager] LoadResourceLocations -> Exception :: {error.Message}");
            errorAction?.Invoke();
        }
        return locations;
    }

    /// <summary>The address at which a key finds something of this type; empty when there is nothing.</summary>
    public async Task<string> GetAddress<T>(string? addressKey) where T : class
    {
        if (string.IsNullOrEmpty(addressKey))
            return "";
        // What came with the app is there even when no catalogue can be had.
        if (Game.Assets.Find(typeof(T), addressKey) is [var known, ..])
            return known.Address;
        using var query = Game.Assets.Locate(typeof(T), addressKey);
        return await query.Task is [var first, ..] ? first.Address : "";
    }

    public Task<string> GetAddress<T>(AssetReference<T>? assetRef) where T : class => GetAddress<T>(assetRef?.RuntimeKey);

    /// <summary>Whether a key finds something of this type.</summary>
    public async Task<bool> ExistAsset<T>(string addressKey) where T : class => (await GetAddress<T>(addressKey)).Length > 0;

    /// <summary>The folders that keep what was fetched.</summary>
    public List<string> CachePaths() => [Game.Assets.CacheFolder];

    /// <summary>Writes the addresses into the log.</summary>
    public void DebugLogResourceLocations(IEnumerable<AssetLocation> resourceLocations)
    {
        foreach (var location in resourceLocations)
            Game.Log.Info($"[AssetReferenceLoadManager] {location.Address}");
    }

    /// <summary>Without the whole list nobody can say that a label is complete, so a query that fails ends this.</summary>
    private async Task Gather(string labelName, List<AssetLocation> locations)
    {
        locations.AddRange(await LoadResourceLocationsAsync([labelName, nameof(ResourceLabelKey.Default)]));
        locations.AddRange(await LoadImageResourceLocations(labelName));
        locations.AddRange(await LoadResourceLocationsAsync([labelName, $"Locale-{LocalizationUtils.SpokenLocaleStrCode}"]));
    }
}
