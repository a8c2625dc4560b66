namespace Tovana.Common.Script.Manager;

/// <summary>The door to everything that is loaded by address or label: scenes, pictures, sounds, tables.</summary>
public sealed partial class AssetReferenceLoadManager : MonoManager<AssetReferenceLoadManager, DontDestroyable>
{
    public override void Reset() { }

    public override void Terminate() { }

    /// <summary>The asset at an address, held until it is released; null when there is none.</summary>
    public Task<T?> LoadAssetAsync<T>(string key) where T : class => Game.Assets.Load<T>(key);

    /// <summary>Builds what lies at an address; null when there is nothing. It gives the asset back when it is destroyed.</summary>
    public async Task<Node?> InstantiateAsync(string key, Node? parent = null, Action<Node?>? completeAction = null)
    {
        Node? node = null;
        if (await LoadAssetAsync<NodeSource>(key) is { } source)
        {
            node = new Node(source.Name, parent);
            Disposable.Create(() => Release(source)).AddTo(node);
            source.Build(node);
        }
        completeAction?.Invoke(node);
        return node;
    }

    /// <summary>Gives back one load of the asset.</summary>
    public void Release(object? obj) => Game.Assets.Release(obj);

    public bool ExistAsset<T>(string addressKey) where T : class => Game.Assets.Find(typeof(T), addressKey).Count > 0;

    /// <summary>The key of the first scene under a label, or null.</summary>
    public string? FindScene(string labelName) => Game.Assets.Find(typeof(SceneSource), labelName) is [var first, ..] ? first.Address : null;

    /// <summary>Fetches whatever the label still needs.</summary>
    public Task DownLoadSceneData(string downloadBundleLabelName, Action<float>? progressAction = null)
    {
        progressAction?.Invoke(1);
        return Task.CompletedTask;
    }

    /// <summary>The bytes that the label still needs.</summary>
    public Task<long> CheckDownloadFileSizeWithCheckCatalogAndUpdate(string addressableLabel) => Task.FromResult(0L);
}
