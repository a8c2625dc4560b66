namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable;

/// <summary>Loads things by their addresses, and shares them with all loaders of the same kind.</summary>
public class AddressableAssetLoader<T>(params string[] addresses) : SmartLoader<T>(addresses) where T : class
{
    /// <summary>What some loader of this kind has loaded, or null.</summary>
    public static T? GetAsset(string address) => Find(address);

    public static T? GetAsset(string resourceCode, string address) => Find($"{resourceCode}/{address}");

    protected override async Task<T?> LoadItem(string key)
    {
        var asset = await AssetReferenceLoadManager.Instance.LoadAssetAsync<T>(key);
        if (asset is null)
            FWDebug.LogError($"The asset {key} couldn't be loaded.");
        return asset;
    }

    protected override void Release(T item, bool isLast) => AssetReferenceLoadManager.Instance.Release(item);
}
