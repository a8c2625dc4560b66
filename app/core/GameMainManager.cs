using Tovana.Common.Script.Common.SceneEvent;

namespace Tovana.Common.Script.Manager;

/// <summary>
/// The root of the running app: starts and stops all other managers on one node that survives every change of scene, passes the
/// host's commands on, pauses the game, and reports failures to the host's logging service.
/// </summary>
public sealed partial class GameMainManager : MonoManager<GameMainManager, DontDestroyable>, IDisposable
{
    private readonly ObservableValue<bool> _isPauseProperty = new(false);
    private readonly CriticalLogManager _criticalLogManager = new();
    private Action<LogLine>? _onLog;

    public Subject<SceneLoadStateInfo> SceneLoadState => SceneLoadManager.Instance.SceneLoadState;

    /// <summary>Whether the whole game stands still.</summary>
    public ReadOnlyReactiveProperty<bool> IsPause => _isPauseProperty;

    /// <summary>Whether the child is leaving the lecture; the next lecture clears it.</summary>
    public bool IsCloseButtonClick { get; private set; }

    /// <summary>The device runs short of memory: whoever can do without something gives it back.</summary>
    public Observable<Unit> LowMemoryObservable => Game.Notices.LowMemory;

    /// <summary>How the screen is held, see <see cref="UIOrientationType"/>: camera pictures are turned by it.</summary>
    public ObservableValue<int> UIOrientation => API.UIOrientation;

    private static APIManager API => APIManager.Instance;
    private static GameDataManager Data => GameDataManager.Instance;

    /// <summary>Makes sure that the app's managers are there, whichever scene was started first; gives the content's version.</summary>
    public static async Task<string> Version()
    {
        if (Current is null)
            await Boot();
        if (Data.BuildVersion is null)
            await ReadBuildRecord();
        return Data.BuildVersion?.contentVersion ?? "";
    }

    /// <summary>Starts everything that a scene relies on.</summary>
    public static async Task Boot()
    {
        await InitializeAndDefaultSetting();
        await Instance.DefaultGameDataInit();
        // All of it comes with the app, so the first scene needn't wait.
        Instance.DefaultCommonAsset(null, null, 0, 100).Forget();
    }

    /// <summary>Starts the root manager and everything below it.</summary>
    public static async Task InitializeAndDefaultSetting()
    {
        Initialize();
        Global.Hoxen.Hoxen.Initialize();
        Gresk.Initialize();
        Instance.InitializeManagerAll();
        await Wait.EndOfNextFrame();
        API.InitObserve();
        await Instance.AskHost();
    }

    public void InitializeManagerAll()
    {
        _criticalLogManager.Reset();
        if (_onLog is null)
            Game.Log.Received += _onLog = OnLogMessageReceived;
        InitializeManager<APIManager>();
        InitializeManager<AssetReferenceLoadManager>();
        InitializeManager<AtlasBindManager>();
        InitializeManager<GameDataManager>();
        InitializeManager<SceneTransitionManager>();
        InitializeManager<CommonUIManager>();
        InitializeManager<PopupManager>();
        InitializeManager<LectureStateManager>();
        InitializeManager<AppSettingManager>();
        InitializeManager<SceneLoadManager>();
        InitializeManager<SoundManager>();
        InitializeManager<VideoDownLoadManager>();
        API.UnityControlState.Subscribe(OnUnityControlState).AddTo(this);
        API.ChangedUnityScene.Subscribe(OnChangeApplicationPause).AddTo(this);
        API.AppSettingsInfoData.Subscribe(OnAppSettings).AddTo(this);
        API.NetworkState.Subscribe(Data.SetNetworkState).AddTo(this);
        API.ObserveSceneEvent<PlayLectureEventParam>(SceneEventKey.PlayLecture).Subscribe(static wish => Data.NativeLectureStartEventLectureCode = wish.sceneOption).AddTo(this);
        API.ScreenOrientationState.Skip(1).Subscribe(Game.Notices.Turn).AddTo(this);
        _isPauseProperty.Skip(1).Subscribe(isPaused =>
        {
            if (isPaused)
                SoundManager.Instance.PauseAll();
            else
                SoundManager.Instance.UnPauseAll();
        }).AddTo(this);
    }

    public override void Reset() { }

    public override void Terminate()
    {
        if (_onLog is not null)
            Game.Log.Received -= _onLog;
        _onLog = null;
        _criticalLogManager.Reset();
    }

    public void Dispose()
    {
        _isPauseProperty.Dispose();
        HasLateChild.Dispose();
    }

    /// <summary>Changes to another scene.</summary>
    public void NextScene(
        SceneDataInfo sceneDataInfo,
        Task? readyWaitTask = null,
        Task? waitTask = null,
        bool isSaveCurrentScene = true,
        SceneTransitionOption? sceneTransitionOption = null) =>
        SceneLoadManager.Instance.LoadAdditiveSceneWithWaitTask(sceneDataInfo, readyWaitTask, waitTask, isSaveCurrentScene, sceneTransitionOption);

    /// <summary>The new scene stands and may be shown.</summary>
    public void ReadyCompleteScene(SceneDataInfo? sceneDataInfo) => SceneLoadManager.Instance.ReadyCompleteScene(sceneDataInfo);

    /// <summary>Stops or resumes all that moves and sounds, but for what is shown over the pause itself.</summary>
    public void Pause(bool isPause)
    {
        _isPauseProperty.Value = isPause;
        Game.Clock.TimeScale = isPause ? 0 : 1;
        Game.Clock.FixedStep = 0.02f * Game.Clock.TimeScale;
    }

    public void SetIsCloseButtonClick() => IsCloseButtonClick = true;

    public void ExitApp() => Game.Quit();

    protected override void OnDestroy() => Terminate();

    /// <summary>What parents have set holds at once: the language, and whether there is music. On their page it stays quiet.</summary>
    private static void OnAppSettings(string? json)
    {
        Data.SetAppSettingsInfoData(json);
        if (Data.AppSettingsInfo?.languageKey is { Length: > 0 } language)
            Game.Current.Locales.Select(language);
        if (!SoundManager.Instance.IsMuted)
            SoundManager.Instance.InitializeBGMVolume(Data.IsBackgroundSoundOn);
    }

    private void InitializeManager<T>() where T : BaseMonoSingleton, new()
    {
        if (Node.Get<T>() is not null)
            return;
        Node.Add<T>();
        MonoSingleton<T, DontDestroyable>.Initialize();
        (Node.Get<T>() as MonoManager<T, DontDestroyable>)?.Reset();
    }

    private void OnLogMessageReceived(LogLine line)
    {
        if (!line.IsFailure || !_criticalLogManager.CheckSendLog(line.Trace))
            return;
        var data = GameDataManager.Current;
        var before = data?.PrevSceneDataInfo is { } previous ? $"{previous.courseCode} => " : "";
        var message = $"[{line.Kind}] {before} -> {data?.CurrentSceneDataInfo?.courseCode ?? "Entry"}\ncondition => {line.Text}\nstackTrace => {line.Trace}";
        var code = $"[{GreskErrorType.ApplicationLogMessage}] [{line.Kind}]";
        if (line.Kind == LogKind.Exception)
            Gresk.Instance.SendErrorLog(code, message, GetName());
        else
            Gresk.Instance.SendWarnLog(code, message, GetName());
    }

    private static void OnUnityControlState(string commandString)
    {
        switch (commandString)
        {
            case "interrupt-media":
                SoundManager.Instance.Mute();
                break;
            case "resume-media":
                SoundManager.Instance.Unmute();
                break;
        }
    }

    private void OnChangeApplicationPause(bool isInFront)
    {
        _lectureGamePlayTimer.Pause(!isInFront);
        _gamePlayTimer.Pause(!isInFront);
    }
}
