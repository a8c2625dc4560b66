/*
 * Exposes the scene list passed to its constructor without copying it, and carries the asset's key
 * and path as attributes, with the key also readable as Address.
 */
namespace Tovana.CommonManager.GameData.ScriptableObjects;

/// <summary>All scenes that the app can play.</summary>
[AddressableKey(Address)]
[AssetPath("Assets/Tovana/Lobby/Entry/Prefab/LectureResourceDataTable.asset")]
public sealed class LectureResourceDataTable(IReadOnlyList<ResourceDataInfo> resourceDataInfos) : BaseSOSingleton<LectureResourceDataTable>
{
    public const string Address = "Entry/LectureResourceDataTable";

    public IReadOnlyList<ResourceDataInfo> ResourceDataInfos { get; } = resourceDataInfos;
}
