namespace Tovana.Common.Script.Manager;

/// <content>Tells how much a label still needs, and fetches it.</content>
public sealed partial class AssetReferenceLoadManager
{
    /// <summary>A download that has begun to come and stands still for so many seconds is given up.</summary>
    private const float DownLoadDelayTime = 3;

    /// <summary>The bytes that these still need.</summary>
    public Task<long> CheckDownloadFileSize(IEnumerable<AssetLocation> keys, Action<bool>? completeAction = null)
    {
        try
        {
            var size = Game.Assets.MissingBytes(keys);
            completeAction?.Invoke(true);
            return Task.FromResult(size);
        }
        catch (IOException error)
        {
            completeAction?.Invoke(false);
            return Task.FromException<long>(error);
        }
    }

    /// <summary>The bytes that a label still needs. It fails when that can't be found out.</summary>
    public async Task<long> CheckDownloadFileSizeWithLoadResourceLocations(string key)
    {
        var locations = new List<AssetLocation>();
        await Gather(key, locations);
        return await CheckDownloadFileSize(locations);
    }

    /// <summary>The same by the newest catalogue.</summary>
    public async Task<long> CheckDownloadFileSizeWithCheckCatalogAndUpdate(string addressableLabel)
    {
        await CheckCatalogAndUpdate();
        return await CheckDownloadFileSizeWithLoadResourceLocations(addressableLabel);
    }

    /// <summary>Fetches what these still need, and gives up when nothing comes for a while.</summary>
    public Task<bool> DownloadDependenciesAsync(IEnumerable<AssetLocation> keys, Action<float>? progressAction = null, Action<bool>? completeAction = null) =>
        Download(keys, DownLoadDelayTime, progressAction, completeAction);

    /// <summary>Fetches what a key still needs, however long that takes.</summary>
    public async Task<bool> DownloadDependenciesAsync(string key, Action<float>? progressAction = null, Action<bool>? completeAction = null) =>
        await Download(await LoadResourceLocationsAsync([key]), float.PositiveInfinity, progressAction, completeAction);

    /// <summary>Fetches what a label still needs, and gives the list of all that belongs to it.</summary>
    /// <param name="downloadBundleLabelName">The label.</param>
    /// <param name="progressAction">Told once a frame how much has come, from 0 to 1.</param>
    /// <param name="completeAction">Told whether everything is there.</param>
    /// <param name="errorAction">Told of a failure; without it the task fails.</param>
    public async Task<IReadOnlyList<AssetLocation>> DownloadDependenciesAsyncWithLoadResourceLocations(
        string downloadBundleLabelName, Action<float>? progressAction = null, Action<bool>? completeAction = null, Action? errorAction = null)
    {
        var locations = new List<AssetLocation>();
        try
        {
            await Gather(downloadBundleLabelName, locations);
            if (locations.Count > 0 && await CheckDownloadFileSize(locations) > 0)
            {
                await DownloadDependenciesAsync(locations, progressAction, completeAction);
                return locations;
            }
            progressAction?.Invoke(locations.Count > 0 ? 1 : 0);
            completeAction?.Invoke(true);
        }
        catch (Exception error)
        {
            FWDebug.LogWarning($"[AssetReferenceLoadManager] DownloadDependenciesAsyncWithLoadResourceLocations -> Error {error.Message}");
            completeAction?.Invoke(false);
            if (errorAction is null)
                throw new InvalidOperationException("DownloadDependenciesAsyncWithLoadResourceLocations Error", error);
            errorAction();
        }
        return locations;
    }

    /// <summary>The same by the newest catalogue.</summary>
    public async Task<IReadOnlyList<AssetLocation>> DownLoadSceneData(
        string downloadBundleLabelName, Action<float>? progressAction = null, Action<bool>? completeAction = null, Action? errorAction = null)
    {
        await CheckCatalogAndUpdate();
        try
        {
            return await DownloadDependenciesAsyncWithLoadResourceLocations(downloadBundleLabelName, progressAction, completeAction, errorAction);
        }
        catch (Exception error)
        {
            Game.Log.Exception(error, $"[AssetReferenceLoadManager] DownLoadSceneData {downloadBundleLabelName}");
            throw new InvalidOperationException("DownLoadSceneData Error", error);
        }
    }

    private async Task<bool> Download(IEnumerable<AssetLocation> keys, float patience, Action<float>? progressAction, Action<bool>? completeAction)
    {
        // Released at the end: what stands still is given up, and can be tried afresh.
        using var download = Game.Assets.Fetch(keys);
        var (received, since) = (0L, Game.Clock.RealTime);
        while (!download.IsDone)
        {
            progressAction?.Invoke(download.ByteProgress);
            if (download.Bytes != received)
                (received, since) = (download.Bytes, Game.Clock.RealTime);
            // A busy server may think before the first byte; one that never answers is given up by the web.
            if (received > 0 && Game.Clock.RealTime - since >= patience)
            {
                completeAction?.Invoke(false);
                throw new TimeoutException("DownloadDependenciesAsync Time Out");
            }
            await Wait.NextFrame();
        }
        await Wait.NextFrame();
        completeAction?.Invoke(download.Status == AssetStatus.Succeeded);
        return await download.Task;
    }
}
