using System.Reflection;

namespace Tovana.Common.Script.Common;

/// <summary>Asks classes for the places of their assets.</summary>
public static class AssetUtils
{
    /// <summary>The address that the class declares, or null.</summary>
    public static string? GetAddressableKey<T>() => typeof(T).GetCustomAttribute<AddressableKeyAttribute>()?.Path;

    /// <summary>The path that the object's class declares, or null.</summary>
    public static string? GetAssetPath(object obj) => obj.GetType().GetCustomAttribute<AssetPathAttribute>()?.Path;
}
