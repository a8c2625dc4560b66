/*
 * Loads one table of localised assets and keeps it until Unload. LoadTable turns a missing table
 * or a failed preload into false, and Load turns that into LoadState, which decides whether a
 * later call loads or releases anything.
 */
namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.AssetTable;

/// <summary>Loads the assets of a collection in the language that is chosen now. Without them the scene still goes on.</summary>
public sealed class AssetTableLoader(string tableReference) : IResourceLoader
{
    private LocalizedAssets? _table;

    public ResourceLoadState LoadState { get; private set; }

    public async Task Load(string resourceCode, Action<float>? onProgressChange = null)
    {
        // After a failure the state is None, so another call tries again. Progress reaches 1
        // either way.
        if (LoadState != ResourceLoadState.Loaded)
        {
            LoadState = ResourceLoadState.Loading;
            LoadState = await LoadTable() ? ResourceLoadState.Loaded : ResourceLoadState.None;
        }
        onProgressChange?.Invoke(1);
    }

    /// <summary>Gives back what was loaded, whatever language is chosen by now.</summary>
    public void Unload()
    {
        // A table whose preload failed has been released by LoadTable already, so only the Loaded
        // state may release here.
        if (LoadState != ResourceLoadState.Loaded)
            return;
        AssetReferenceLoadManager.Instance.Release(_table);
        LoadState = ResourceLoadState.Unloaded;
    }

    private async Task<bool> LoadTable()
    {
        // The collection "words" and the code ko-KR give "words_ko-KR".
        var address = LocalizedAssets.AddressOf(tableReference, Game.Current.Locales.Selected.Value);
        _table = await AssetReferenceLoadManager.Instance.LoadAssetAsync<LocalizedAssets>(address);
        if (_table is null)
        {
            FWDebug.LogError($"{tableReference} table is null");
            return false;
        }
        try
        {
            await _table.Preload();
            return true;
        }
        catch (Exception error)
        {
            Game.Current.Log.Exception(error, $"[AssetTableLoader] {address}");
            AssetReferenceLoadManager.Instance.Release(_table);
            return false;
        }
    }
}
