namespace Tovana.Common.Script.Manager;

/// <content>Loads single things and gives them back.</content>
public sealed partial class AssetReferenceLoadManager
{
    /// <summary>The asset at an address, held until it is released; null when there is none or it can't be loaded.</summary>
    public async Task<T?> LoadAssetAsync<T>(string key, Action<T?>? completeAction = null) where T : class
    {
        T? asset = null;
        try
        {
            asset = await Game.Assets.Load<T>(key);
        }
        catch (Exception error)
        {
            Game.Log.Exception(error, $"[AssetReferenceLoadManager] LoadAssetAsync {key}");
        }
        completeAction?.Invoke(asset);
        return asset;
    }

    /// <summary>The one asset of its class, at the address that the class declares.</summary>
    public Task<T?> LoadAssetAsync<T>(Action<T?>? completeAction = null) where T : class =>
        LoadAssetAsync(AssetUtils.GetAddressableKey<T>() ?? "", completeAction);

    /// <summary>Ends when the address is known, with the task that loads. That one fails when the reference names nothing.</summary>
    public async Task<Task<T?>> LoadAssetAsync<T>(AssetReference<T>? assetRef, Action<T?>? completeAction = null) where T : class =>
        await GetAddress(assetRef) is { Length: > 0 } address ? LoadAssetAsync(address, completeAction) : FindNothing(completeAction);

    /// <summary>Loads an asset and tells the progress from 0 to 1 once a frame. It fails when there is none.</summary>
    public Task<T> LoadAssetInProgressAsync<T>(string key, Action<float>? progressAction = null, Action<T?>? completeAction = null) where T : class =>
        Watch(Game.Assets.Begin<T>(key), progressAction, completeAction);

    /// <summary>Gives back one load of the asset.</summary>
    public void Release(object? obj) => Game.Assets.Release(obj);

    /// <summary>Builds what lies at an address; null when there is nothing or it can't be built. It gives the asset back when it is destroyed.</summary>
    public async Task<Node?> InstantiateAsync(string key, Node? parent = null, Action<Node?>? completeAction = null)
    {
        var node = await LoadAssetAsync<NodeSource>(key) is { } source ? Build(source, parent) : null;
        completeAction?.Invoke(node);
        return node;
    }

    private Node? Build(NodeSource source, Node? parent)
    {
        Node? node = null;
        try
        {
            node = new Node(source.Name, parent);
            source.Build(node);
            Disposable.Create(() => Release(source)).AddTo(node);
            return node;
        }
        catch (Exception error)
        {
            Game.Log.Exception(error, $"[AssetReferenceLoadManager] InstantiateAsync {source.Name}");
            node?.Destroy();
            Release(source);
            return null;
        }
    }

    private static async Task<T?> FindNothing<T>(Action<T?>? completeAction) where T : class
    {
        await Wait.EndOfNextFrame();
        completeAction?.Invoke(null);
        throw new KeyNotFoundException("[AssetReferenceLoadManager] LoadAssetAsync -> AssetReferenceT Ket Empty");
    }
}
