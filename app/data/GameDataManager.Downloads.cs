namespace Tovana.Common.Script.Manager.GameData;

/// <content>Which scenes are on this device.</content>
public sealed partial class GameDataManager
{
    private readonly Dictionary<string, bool> _downLoadSceneMap = [];

    private KeptFile<Dictionary<string, bool>> DownLoadFile => new(Game, $"{SaveFolder}/{SaveAndLoadPath.DownLoadResourceListName}");

    /// <summary>Remembers what was downloaded before.</summary>
    public void GetDownLoadListData()
    {
        foreach (var (key, isHere) in DownLoadFile.Read())
            _downLoadSceneMap[key] = isHere;
    }

    public bool IsDownLoadScene(string? resourceKey) => resourceKey is not null && _downLoadSceneMap.GetValueOrDefault(resourceKey);

    public void SetDownLoadCompleteScene(string? resourceKey)
    {
        if (string.IsNullOrEmpty(resourceKey) || IsDownLoadScene(resourceKey))
            return;
        _downLoadSceneMap[resourceKey] = true;
        DownLoadFile.Write(_downLoadSceneMap);
    }

    /// <summary>After a scene failed to load, everything is downloaded anew.</summary>
    public void SetDownLoadFailScene(string? resourceKey)
    {
        if (!IsDownLoadScene(resourceKey))
            return;
        DownLoadFile.Delete();
        ForgetDownLoads();
    }

    /// <summary>Only what came with the app is here.</summary>
    public void ResetDownLoadListData()
    {
        ForgetDownLoads();
        DownLoadFile.Write(_downLoadSceneMap);
    }

    /// <summary>Gives back the room that fetched content takes.</summary>
    public async Task ClearCache(bool clearVideoCache = true)
    {
        ResetDownLoadListData();
        await AssetReferenceLoadManager.Instance.CachingClearCache();
        if (clearVideoCache)
            await VideoDownLoadManager.Instance.CachingClearCache();
    }

    private void ForgetDownLoads()
    {
        _downLoadSceneMap.Clear();
        foreach (var (key, resource) in _bundleSceneMap)
            _downLoadSceneMap[key] = resource.IsLocal;
    }
}
