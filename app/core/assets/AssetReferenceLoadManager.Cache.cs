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

    /// <summary>Drops the content of all scenes that didn't come with the app; tells whether it is gone.</summary>
    public Task<bool> CachingClearCache(Action<bool>? completeAction = null)
    {
        var end = new TaskCompletionSource<bool>();
        Clear().Forget();
        return end.Task;

        async Task Clear()
        {
            var keys = (GameDataManager.Instance.SceneResourceDataInfos ?? [])
                .Where(static resource => !string.IsNullOrEmpty(resource.resourceKey) && !resource.IsLocal)
                .Select(static resource => resource.resourceKey!).ToArray();
            var isCleared = keys.Length == 0 || await ClearDependencyCacheAsync(keys);
            await Wait.EndOfNextFrame();
            end.SetResult(isCleared);
            // Here the task comes first, unlike everywhere else.
            completeAction?.Invoke(isCleared);
        }
    }
}
