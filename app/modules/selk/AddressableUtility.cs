namespace Tovana.Modules.Common.Selk;

/// <summary>Puts things into the scene by their addresses.</summary>
public static class AddressableUtility
{
    /// <summary>Null when there is nothing at the address.</summary>
    public static Task<Node?> PrefabInstantiateAsync(string? assetReference) =>
        string.IsNullOrEmpty(assetReference) ? Task.FromResult<Node?>(null) : AssetReferenceLoadManager.Instance.InstantiateAsync(assetReference);

    /// <summary>The part of this kind on the thing or below it.</summary>
    public static async Task<T?> PrefabInstantiateAsync<T>(string? assetReference) where T : class =>
        (await PrefabInstantiateAsync(assetReference))?.Find<T>(Among.Active);
}
