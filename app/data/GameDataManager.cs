namespace Tovana.Common.Script.Manager.GameData;

/// <summary>What the app knows: the child, the lists of lectures, what this device remembers, and the scene that plays.</summary>
public sealed partial class GameDataManager : MonoManager<GameDataManager, DontDestroyable>, IDisposable
{
    private readonly CompositeDisposable _subscriptions = [];

    /// <summary>The parents' limit.</summary>
    public AppSettingLockInfo appSettingLockInfo { get; set; } = new();

    /// <summary>Whether and when the server told which videos there are.</summary>
    public VideoDataState videoDataState { get; set; } = new();

    private string KidKey => KeyOf(GetKidId);

    public override void Reset()
    {
        NetworkStateObserver.Dispose();
        NetworkStateObserver = new Subject<string>();
        _subscriptions.Clear();
        _setCurriculumListSubject.Subscribe(UpdateUserPlayedLectureInfo).AddTo(_subscriptions);
        UserInfoObservable.Subscribe(OnUserChanged).AddTo(_subscriptions);
    }

    public override void Terminate() => NetworkStateObserver.Dispose();

    public void Dispose()
    {
        _subscriptions.Dispose();
        _isCurrentEntryCompleted.Dispose();
        SceneState.Dispose();
        _setCurriculumListSubject.Dispose();
        _userInfoSubject.Dispose();
        _listsRefreshed.Dispose();
        _listsRefused.Dispose();
        NetworkStateObserver.Dispose();
    }

    /// <summary>
    /// Brings in what the app needs to start: which scenes there are, which of them are on this device, and what it remembers of its children.
    /// Only the first can fail.
    /// </summary>
    public async Task DefaultLectureDataSetting()
    {
        await InitializeSceneResourceDataAsync();
        GetDownLoadListData();
        GetLocalUsersDataInfo();
        GetNotLoginUserInfo();
    }

    /// <summary>How records that are kept for each child name it.</summary>
    private static string KeyOf(int kidId) => kidId.ToString(System.Globalization.CultureInfo.InvariantCulture);

    private static void LogError(string message) => FWDebug.LogError($"[GameDataManager] {message}");

    /// <summary>Another child's lists are not this one's, nor are those of another age. A child with an account takes over from the one without.</summary>
    private void OnUserChanged(UserDataInfo user)
    {
        var owner = (user.id, user.level?.current?.code);
        if (_listsBelongTo != owner)
            ClearLists();
        _listsBelongTo = owner;
        if (user.id != NetworkAPIUtils.NotLoginUserId)
            ClearNotLoginUserInfoCache();
    }
}
