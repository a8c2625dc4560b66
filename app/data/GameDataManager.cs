namespace Tovana.Common.Script.Manager.GameData;

/// <summary>What the app knows: the child, the lists of lectures, and the scene that plays.</summary>
public sealed partial class GameDataManager : MonoManager<GameDataManager, DontDestroyable>, IDisposable
{
    private readonly ObservableValue<bool> _isCurrentEntryCompleted = new(false);
    private readonly HashSet<string> _downloaded = [];

    /// <summary>The parents' limit.</summary>
    public AppSettingLockInfo appSettingLockInfo { get; set; } = new();

    public HomeDataInfo homeDataInfo { get; } = new();
    public IntroDataInfo introDataInfo { get; } = new();
    public bool isFirstIntro { get; set; }

    public SceneDataInfo? CurrentSceneDataInfo { get; private set; }
    public SceneDataInfo? PrevSceneDataInfo { get; private set; }

    /// <summary>The last scene that failed to load.</summary>
    public SceneDataInfo? LoadFailScene { get; set; }

    public IContentData? ContentCompleteData { get; set; }
    public StageProgress? IncompleteStageProgressInfo { get; private set; }
    public string ContentVersion { get; set; } = "";

    /// <summary>The app as its host knows it.</summary>
    public AppInfoData AppInfo { get; private set; } = new();

    /// <summary>The settings that the host keeps.</summary>
    public AppSettingsDataInfo? AppSettingsInfo { get; private set; }

    /// <summary>Whether the parents want background music.</summary>
    public bool IsBackgroundSoundOn => AppSettingsInfo?.IsEnableBGM() ?? true;

    public Subject<string> NetworkStateObserver { get; } = new();
    public string NetworkState { get; private set; } = "wifi";

    /// <summary>Whether the scene that plays has come to its end.</summary>
    public ReadOnlyReactiveProperty<bool> IsCurrentEntryCompleted => _isCurrentEntryCompleted;

    /// <summary>The catalogue, a list for each age.</summary>
    public List<OverAllList>? OverAllListDataInfo { get; private set; }

    /// <summary>All lectures that the child can choose.</summary>
    public List<SceneDataInfo> Lectures { get; } = [];

    public override void Reset() => LoadHistory();

    public override void Terminate() { }

    public void Dispose()
    {
        _isCurrentEntryCompleted.Dispose();
        _userInfoSubject.Dispose();
        NetworkStateObserver.Dispose();
    }

    public void SetCurrentEntryCompleted(bool value) => _isCurrentEntryCompleted.Value = value;

    public void SetCurrentSceneData(SceneDataInfo sceneDataInfo) =>
        (PrevSceneDataInfo, CurrentSceneDataInfo) = (CurrentSceneDataInfo, sceneDataInfo);

    public void SetIncompleteStageProgressInfo(StageProgress info) => IncompleteStageProgressInfo = info;

    public void ClearInCompleteStageProgressInfo() => IncompleteStageProgressInfo = null;

    /// <summary>Takes over the host's settings, a JSON text.</summary>
    public void SetAppSettingsInfoData(string? json) => AppSettingsInfo = string.IsNullOrEmpty(json) ? null : Json.Read<AppSettingsDataInfo>(json);

    public void SetAppInfoData(AppInfoData appInfo) => AppInfo = appInfo;

    public void SetNetworkState(string networkType)
    {
        NetworkState = networkType;
        NetworkStateObserver.OnNext(networkType);
    }

    public bool IsHomeView(string sceneName) => sceneName == homeDataInfo.resourceCode;

    /// <summary>Whether all that the scene needs came with the app.</summary>
    public bool IsLocalScene(SceneDataInfo sceneDataInfo) => true;

    public bool IsDownLoadScene(string resourceKey) => _downloaded.Contains(resourceKey);

    public void SetDownLoadCompleteScene(string resourceKey) => _downloaded.Add(resourceKey);

    public void SetDownLoadFailScene(string resourceKey) => _downloaded.Remove(resourceKey);

    public NetworkLoadableType IsNetworkLoadable() =>
        NetworkState == "disabled" ? NetworkLoadableType.Disabled : NetworkLoadableType.NetworkLoadable;

    public SceneDataInfo? GetSceneDataInfo(string courseCode, SceneDataType sceneDataType) =>
        courseCode == homeDataInfo.courseCode ? homeDataInfo
        : courseCode == introDataInfo.courseCode ? introDataInfo
        : Lectures.Find(lecture => lecture.courseCode == courseCode && lecture.GetSceneDataType() == sceneDataType);

    /// <summary>The lecture after this one, or null after the last.</summary>
    public SceneDataInfo? GetNextLectureDataInfo(SceneDataInfo currentSceneDataInfo)
    {
        var index = Lectures.IndexOf(currentSceneDataInfo);
        return index >= 0 && index + 1 < Lectures.Count ? Lectures[index + 1] : null;
    }
}
