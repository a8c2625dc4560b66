/*
 * Loads one JSON record from the streaming assets and answers from its release part alone.
 * LoadBuildRecordAsync has to finish first; until then the getters fall back to InvalidInfo, the
 * profile with value 0, an empty list or an empty string.
 */
namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Tells how the running app was built. Before the record is loaded, and without one, nothing is known.</summary>
public sealed class BuildRecordInfoManager : Singleton<BuildRecordInfoManager>
{
    private const string File = "buildRecord.json";

    private TotalBuildRecord? _cachedTotalBuildRecord;

    private BuildRecord? Record => _cachedTotalBuildRecord?.release;

    public async Task<TotalBuildRecord?> LoadBuildRecordAsync() =>
        _cachedTotalBuildRecord = await FileUtil.LoadFromJsonFileInStreamingAsset<TotalBuildRecord>(File);

    public BuildVersionInfo GetVersionInfo() => Record?.versionInfo ?? BuildVersionInfo.InvalidInfo;

    /// <summary>
    /// Names must match exactly, case included; an unknown or missing one gives the enum's zero
    /// value.
    /// </summary>
    public EAddressableProfile GetAddressableProfile() =>
        Enum.GetValues<EAddressableProfile>().FirstOrDefault(profile => $"{profile}" == Record?.addressableProfile);

    public IReadOnlyList<string> GetIncludedGroupNames() => [.. Record?.localBundleGroupNames ?? []];

    public string GetRecordJsonString() => Record is { } record ? Json.Write(record) : "";
}
