using Tovana.SchoolDebug.Contents.Direct;

namespace EditorTool.ProjectManage;

/// <summary>Finds lectures that are in none of the server's lists, so that they can be started by their codes.</summary>
public sealed class PlayModeLectureBasicDataManager : Singleton<PlayModeLectureBasicDataManager>
{
    private LectureBasicDataContainer? _cachedContainer;
    private bool _isTryFindTable;

    /// <summary>The scene of a lecture; null for one that isn't there.</summary>
    public static SceneDataInfo? FindSceneDataInfo(string lectureCode)
    {
        if (!LectureCodeUtils.VerifyLectureCodeFormat(lectureCode))
            return null;
        var build = BuildRecordInfoManager.Instance;
        if (build.GetAddressableProfile() == EAddressableProfile.Develop
            && !build.GetIncludedGroupNames().Any(group => group.ToUpperInvariant().Contains(lectureCode, StringComparison.Ordinal)))
        {
            FWDebug.LogWarning($"Not Found In Local Bundles - {lectureCode}");
            return null;
        }
        Initialize();
        return Instance.GetLectureData(lectureCode) is { } row
            ? new DummyLectureDataInfo { id = LectureCatalogue.Find(row.lectureCode)?.Id ?? 0, title = row.name ?? "", courseCode = row.lectureCode, resourceCode = row.resourceCode }
            : null;
    }

    public IReadOnlyList<LectureBasicData>? GetDataEnumerable() => FindContainer()?.GetEnumerable();

    public LectureBasicData? GetLectureData(string lectureCode) => FindContainer()?.GetData(lectureCode);

    /// <summary>Looks for the table once: it is there from the start, or never.</summary>
    private LectureBasicDataContainer? FindContainer()
    {
        if (!_isTryFindTable)
            _cachedContainer = Game.Current.Scenes.Find<LectureBasicDataContainer>();
        _isTryFindTable = true;
        return _cachedContainer;
    }
}
