namespace Tovana.Common.Script.Manager;

/// <content>Drops what was fetched.</content>
public sealed partial class AssetReferenceLoadManager
{
    /// <summary>Drops the fetched files of all that these keys name; tells whether they are gone.</summary>
    public async Task<bool> ClearDependencyCacheAsync(IEnumerable<string> keys, Action<bool>? completeAction = null)
    {
        var isCleared = false;
        try
        {
            foreach (var key in keys)
                Game.Assets.Clear(await LoadResourceLocationsAsync([key]));
            isCleared = true;
        }
        catch (Exception error)
        {
            Game.Log.Exception(error, "[AssetReferenceLoadManager] ClearDependencyCacheAsync");
        }
        completeAction?.Invoke(isCleared);
        return isCleared;
    }

    /// <summary>Drops the files of a label that is complete; one that isn't stays as it is. False when it failed.</summary>
    public async Task<bool> FileCheckClearDependencyCacheAsync(string key, Action<bool>? completeAction = null)
    {
        var isDone = false;
        try
        {
            isDone = await CheckDownloadFileSizeWithLoadResourceLocations(key) > 0 || await ClearDependencyCacheAsync([key]);
        }
        catch (Exception error)
        {
            FWDebug.LogWarning($"[AssetReferenceLoadManager] FileCheckClearDependencyCacheAsync -> Exception :: {error.Message}");
        }
        completeAction?.Invoke(isDone);
        return isDone;
    }
}
