using Tovana.Common.Script.Common.WebEvent;

namespace Tovana.Common.Script.Manager.GameData;

/// <content>The scene that plays, and what one scene leaves for the next.</content>
public sealed partial class GameDataManager
{
    private readonly ObservableValue<bool> _isCurrentEntryCompleted = new(false);

    public ObservableValue<SceneStateType> SceneState { get; } = new(SceneStateType.SceneReady);

    public HomeDataInfo homeDataInfo { get; } = new();
    public IntroDataInfo introDataInfo { get; } = new();

    /// <summary>Whether this child has still to see the intro.</summary>
    public bool isFirstIntro { get; set; }

    public SceneDataInfo? CurrentSceneDataInfo { get; private set; }
    public SceneDataInfo? PrevSceneDataInfo { get; private set; }

    /// <summary>The last scene that failed to load.</summary>
    public SceneDataInfo? LoadFailScene { get; set; }

    /// <summary>The number of the day that the child has finished, until its present has come, also after a restart.</summary>
    public int? FinishedDay
    {
        get => LocalUsersData.finishedDayUser.TryGetValue(KidKey, out var day) ? day : null;
        set
        {
            if (value == FinishedDay)
                return;
            if (value is { } day)
                LocalUsersData.finishedDayUser[KidKey] = day;
            else
                LocalUsersData.finishedDayUser.Remove(KidKey);
            SaveLocalUsersDataInfoToFile();
        }
    }

    /// <summary>A lecture that was chosen on the parents' page, for the home screen.</summary>
    public LectureCardInfo? WebEventData { get; set; }

    /// <summary>A lecture that the host asked to start.</summary>
    public string? NativeLectureStartEventLectureCode { get; set; }

    /// <summary>How far the child was in the stage that it left.</summary>
    public StageProgress? IncompleteStageProgressInfo { get; private set; }

    /// <summary>Whether the scene that plays has come to its end.</summary>
    public ReadOnlyReactiveProperty<bool> IsCurrentEntryCompleted => _isCurrentEntryCompleted;

    public void SetCurrentEntryCompleted(bool value) => _isCurrentEntryCompleted.Value = value;

    public void SetCurrentSceneData(SceneDataInfo sceneDataInfo) =>
        (PrevSceneDataInfo, CurrentSceneDataInfo) = (CurrentSceneDataInfo, sceneDataInfo);

    public void SetPrevSceneData(SceneDataInfo? sceneDataInfo) => PrevSceneDataInfo = sceneDataInfo;

    public void SetIncompleteStageProgressInfo(StageProgress info) => IncompleteStageProgressInfo = info;

    public void ClearInCompleteStageProgressInfo() => IncompleteStageProgressInfo = null;

    public bool IsHomeView(string sceneName) => sceneName == homeDataInfo.resourceCode;

    /// <summary>The child, the lecture that plays, and the app's version, for requests to the server.</summary>
    public (int? KidId, int? CurriculumId, string? Version) GetAPIDefaultData() => (GetKidId, CurrentSceneDataInfo?.id, AppInfo.version);

    /// <summary>The record of a lecture in one of the lists. Home and intro are in all of them.</summary>
    public SceneDataInfo? GetSceneDataInfo(string? courseCode, SceneDataType sceneDataType) =>
        courseCode == homeDataInfo.courseCode ? homeDataInfo
        : courseCode == introDataInfo.courseCode ? introDataInfo
        : sceneDataType switch
        {
            SceneDataType.Curriculum => CurriculumListDataInfo?.GetSceneDataInfo(courseCode),
            SceneDataType.OverAll => GameDataInfoUtils.FindLectureInfoInOverAllList(courseCode),
            SceneDataType.Curation => GetCurrentHomeDataInfoKidLevelCurationList()?.GetSceneDataInfo(homeDataInfo.CurrentCurationOrder, courseCode),
            SceneDataType.RecentActivity => Find(RecentActivitySceneDataInfoList, courseCode),
            SceneDataType.Favorite => Find(BookmarkSceneDataInfoList, courseCode),
            _ => null,
        };

    private static SceneDataInfo? Find(SceneDataInfoList? list, string? courseCode) =>
        list?.SceneDataInfos.FirstOrDefault(lecture => lecture.courseCode == courseCode);
}
