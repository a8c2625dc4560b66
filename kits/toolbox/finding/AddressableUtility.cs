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

    /// <summary>Tells the address at which something of this kind lies; nothing is told when there is none.</summary>
    public static void GetAddress<T>(string? assetReference, Action<string> callback) where T : class
    {
        if (assetReference is not null && Game.Current.Assets.Find(typeof(T), assetReference) is [var first, ..])
            callback(first.Address);
    }
}
