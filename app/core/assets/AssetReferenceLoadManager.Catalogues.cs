namespace Tovana.Common.Script.Manager;

/// <content>Keeps the list of what there is up to date.</content>
public sealed partial class AssetReferenceLoadManager
{
    /// <summary>The longest that a catalogue is waited for, in seconds. What takes longer counts as nothing new.</summary>
    private const float DelayTime = 2;

    /// <summary>Makes the catalogue ready.</summary>
    public async Task<AssetCatalogue> InitializeAsync(Action<bool>? completeAction = null)
    {
        using var start = Game.Assets.Start();
        start.Completed += end => completeAction?.Invoke(end.Status == AssetStatus.Succeeded);
        return await start.Task;
    }

    /// <summary>The names of the catalogues that have changed; none when the answer takes too long.</summary>
    public Task<IReadOnlyList<string>> CheckForCatalogUpdates(Action<bool>? completeAction = null) => InTime(Game.Assets.FindUpdates(), completeAction);

    /// <summary>The names of the catalogues that have changed, however long the answer takes.</summary>
    public async Task<IReadOnlyList<string>> CheckForCatalogUpdatesAsync(Action<bool>? completeAction = null)
    {
        using var check = Game.Assets.FindUpdates();
        var names = await check.Task;
        completeAction?.Invoke(true);
        return names;
    }

    /// <summary>Brings these catalogues up to date.</summary>
    public Task<IReadOnlyList<AssetCatalogue>> UpdateCatalogs(IReadOnlyList<string> catalogsToUpdate, Action<bool>? completeAction = null)
    {
        if (catalogsToUpdate.Count > 0)
            return InTime(Game.Assets.Update(catalogsToUpdate), completeAction);
        completeAction?.Invoke(true);
        return Task.FromResult<IReadOnlyList<AssetCatalogue>>([]);
    }

    /// <summary>Brings all catalogues up to date. Without a network the old ones serve on, so this never fails.</summary>
    public async Task<IReadOnlyList<AssetCatalogue>> CheckCatalogAndUpdate(Action<IReadOnlyList<AssetCatalogue>>? completeAction = null, Action? errorAction = null)
    {
        try
        {
            var updated = await UpdateCatalogs(await CheckForCatalogUpdatesAsync());
            completeAction?.Invoke(updated);
            return updated;
        }
        catch (Exception error)
        {
            FWDebug.LogWarning($"[AssetReferenceLoadManager] CheckCatalogAndUpdate -> Exception :: {error.Message}");
            errorAction?.Invoke();
            return [];
        }
    }

    private static async Task<IReadOnlyList<T>> InTime<T>(AssetOperation<IReadOnlyList<T>> operation, Action<bool>? completeAction)
    {
        using (operation)
        {
            var isInTime = await operation.Task.Within(DelayTime);
            completeAction?.Invoke(!isInTime || operation.Status == AssetStatus.Succeeded);
            return isInTime ? await operation.Task : [];
        }
    }
}
