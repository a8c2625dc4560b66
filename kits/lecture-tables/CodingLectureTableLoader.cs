namespace Tovana.Modules.Common.Selk;

/// <summary>Loads a lecture's table, hands it over, and gives it back with the scene. Without a table the lecture still begins.</summary>
public sealed class CodingLectureTableLoader(AssetReference<BaseLectureTable>? refTable, CodingShareDataBase shareData) : IResourceLoader
{
    private BaseLectureTable? _table;

    public ResourceLoadState LoadState { get; private set; }

    public async Task Load(string resourceCode, Action<float>? onProgressChange = null)
    {
        LoadState = ResourceLoadState.Loading;
        var assets = AssetReferenceLoadManager.Instance;
        if (await assets.GetAddress(refTable) is { Length: > 0 } address)
            _table = await assets.LoadAssetAsync<BaseLectureTable>(address);
        shareData.SetupTable(_table);
        await shareData.Load(resourceCode, onProgressChange);
        LoadState = ResourceLoadState.Loaded;
    }

    public void Unload()
    {
        AssetReferenceLoadManager.Instance.Release(_table);
        (_table, LoadState) = (null, ResourceLoadState.Unloaded);
    }
}
