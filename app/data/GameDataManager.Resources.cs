using Tovana.CommonManager.GameData.ScriptableObjects;

namespace Tovana.Common.Script.Manager.GameData;

/// <content>What each scene needs, and whether it comes with the app.</content>
public sealed partial class GameDataManager
{
    private const string NoResources = "[GameDataManager] SetSceneResourceData -> sceneResourceJsonData is Null";

    private readonly Dictionary<string, SceneResourceDataInfo> _bundleSceneMap = [];

    /// <summary>All scenes in the order of their table; null until it was read.</summary>
    public IReadOnlyList<SceneResourceDataInfo>? SceneResourceDataInfos { get; private set; }

    /// <summary>Reads the table that comes with the app. Without it nothing can be played, so that is a failure.</summary>
    public async Task InitializeSceneResourceDataAsync()
    {
        var assets = AssetReferenceLoadManager.Instance;
        var table = await assets.LoadAssetAsync<LectureResourceDataTable>() ?? throw new ResourceException(NoResources);
        var isRemote = BuildRecordInfoManager.IsInitialized && AddressableProfileUtils.IsRemoteProfile(BuildRecordInfoManager.Instance.GetAddressableProfile());
        SetSceneResourceData([.. table.ResourceDataInfos.Select(row => new SceneResourceDataInfo
        {
            resourceKey = row.resourceCode,
            sceneKey = row.lectureCode,
            loadingTitle = row.loadingTitle,
            videoNames = row.videoNames.Count > 0 ? [.. row.videoNames] : null,
            dataPathType = isRemote ? SceneResourceDataPathType.Remote : SceneResourceDataPathType.Local,
        })]);
        assets.Release(table);
    }

    /// <summary>Takes over a table, a JSON text. One that can't be read is a failure.</summary>
    public void InitializeSceneResourceData(string? json) => SetSceneResourceData(ReadResources(json));

    /// <summary>Adds scenes from a JSON text; they take the place of those that have the same key.</summary>
    public void SetDummySceneResourceDataInfo(string? json)
    {
        foreach (var resource in ReadResources(json))
            (_bundleSceneMap[resource.resourceKey!], _downLoadSceneMap[resource.resourceKey!]) = (resource, resource.IsLocal);
    }

    public SceneResourceDataInfo? GetSceneResourceData(string? resourceCode) => resourceCode is null ? null : _bundleSceneMap.GetValueOrDefault(resourceCode);

    /// <summary>Whether all that the scene needs came with the app.</summary>
    public bool IsLocalScene(SceneDataInfo sceneDataInfo) => IsLocalScene(sceneDataInfo.resourceCode);

    public bool IsLocalScene(string? resourceCode) => IsHomeView(resourceCode ?? "") || (GetSceneResourceData(resourceCode)?.IsLocal ?? false);

    public bool IsLocalResource(SceneDataInfo sceneDataInfo) => IsLocalScene(sceneDataInfo);

    /// <summary>The videos that a scene plays.</summary>
    public string[] GetVideoNames(string? resourceKey) => GetSceneResourceData(resourceKey)?.videoNames ?? [];

    private void SetSceneResourceData(List<SceneResourceDataInfo> resources)
    {
        foreach (var resource in resources)
        {
            _bundleSceneMap.TryAdd(resource.resourceKey!, resource);
            _downLoadSceneMap.TryAdd(resource.resourceKey!, resource.IsLocal);
        }
        SceneResourceDataInfos = resources;
    }

    private static List<SceneResourceDataInfo> ReadResources(string? json)
    {
        try
        {
            var resources = ReadList<SceneResourceDataInfo>(json ?? "");
            return resources.TrueForAll(static resource => resource.resourceKey is not null) ? resources : throw new ResourceException(NoResources);
        }
        catch (System.Text.Json.JsonException)
        {
            throw new ResourceException(NoResources);
        }
    }
}
