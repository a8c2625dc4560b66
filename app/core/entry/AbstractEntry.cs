using Tovana.Common.Script.Manager.CommonUI.StageStateContent;

namespace Tovana.Common.Script.Common;

/// <summary>
/// The head of every scene. It follows the change of scenes: says when the scene may be shown, starts its record when the child sees
/// it, and lets go of everything when it is out of sight.
/// </summary>
public abstract partial class AbstractEntry : Component, IStageSkipController, IDisposable
{
    /// <summary>Set when the scene has let go of everything; its value is the lecture's code.</summary>
    protected readonly TaskCompletionSource<string> sceneCompleteTask = new();

    /// <summary>Set when the scene is covered.</summary>
    protected readonly TaskCompletionSource<string> sceneUnloadReadyTask = new();

    protected string sceneName = "";
    protected string uuid = "";
    protected SceneDataInfo? sceneDataInfo;
    protected StageState? _stageStateView;
    private readonly Subject<Unit> _skipButtonClickSubject = new();
    private string _startDate = "";

    protected static GameMainManager Main => GameMainManager.Instance;
    protected static GameDataManager Data => GameDataManager.Instance;
    protected static CommonUIManager Buttons => CommonUIManager.Instance;

    public virtual void Dispose()
    {
        _skipButtonClickSubject.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Prepares the scene. Should that fail, the child must not stay before a cover: home is always there.</summary>
    /// <param name="held">What the scene holds by then: it is given back.</param>
    protected async Task StartUp(Func<Task> prepare, IDisposable held)
    {
        try
        {
            await prepare();
        }
        catch (Exception error) when (!Lifetime.HasEnded)
        {
            Game.Log.Exception(error, $"[AbstractEntry] {sceneName}");
            held.Dispose();
            await Wait.While(static () => SceneLoadManager.Instance.IsChanging);
            Main.NextScene(Data.homeDataInfo);
        }
    }

    /// <summary>Binds the scene to the app. Every entry calls it first.</summary>
    protected async Task InitializeEntry(string currentSceneName)
    {
        sceneName = currentSceneName;
        _isCompleteEntry = false;
        await GameMainManager.Version();
        Data.SetCurrentEntryCompleted(false);
        Main.SceneLoadState.Subscribe(OnChangeSceneLoadState).AddTo(this);
        Game.Notices.Quitting.Subscribe(_ => KeepRecord()).AddTo(this);
        sceneDataInfo = Data.CurrentSceneDataInfo;
        uuid = sceneDataInfo?.courseCode is { Length: > 0 } code ? code : currentSceneName;
        if (Data.IsHomeView(currentSceneName))
            Buttons.ActiveAllButton(false);
        foreach (var camera in Game.Screen.MainCameras.ToArray())
            camera.Node.GetOrAdd<CameraResolution>();
        SettingStageStateView();
        BindButtons();
    }

    /// <summary>The scene stands: lets the app take the cover away. Every entry calls it once.</summary>
    protected void SceneReadyComplete() => Main.ReadyCompleteScene(sceneDataInfo);

    /// <summary>Changes to another scene, which waits until this one has let go of everything.</summary>
    protected void NextScene(SceneDataInfo lectureDataInfo, Task? waitTask = null, bool isSaveCurrentScene = true) =>
        Main.NextScene(lectureDataInfo, sceneUnloadReadyTask.Task, waitTask ?? sceneCompleteTask.Task, isSaveCurrentScene);

    protected virtual void OnChangeSceneLoadState(SceneLoadStateInfo state)
    {
        switch (state.stateType)
        {
            case SceneLoadStateType.SceneTransitionFadeOutEnd:
                sceneUnloadReadyTask.TrySetResult(uuid);
                break;
            case SceneLoadStateType.SceneTransitionFadeInStart:
                SceneTransitionFadeInStart();
                break;
            case SceneLoadStateType.SceneTransitionFadeInEnd:
                StartEntry();
                SceneTransitionFadeInEnd();
                ShowCloseButton();
                break;
            case SceneLoadStateType.SceneTransitionCapture:
                TearDown().Forget();
                break;
        }
    }

    protected virtual void SceneTransitionFadeInStart() => SoundManager.Instance.StopBGM();

    protected virtual void SceneTransitionFadeInEnd() { }

    /// <summary>Lets go of what can be released at once.</summary>
    protected virtual void RequestKillLectureSync() { }

    /// <summary>Lets go of what takes time.</summary>
    protected virtual Task RequestKillLectureASync() => Wait.EndOfFrame();

    private async Task TearDown()
    {
        try
        {
            if (Main.IsPause.CurrentValue)
                EndPause();
            LectureStateManager.Instance.Hide(LectureStateViewType.LectureComplete, null);
            await HideStageStateView(0);
            RequestKillLectureSync();
            await RequestKillLectureASync();
        }
        finally
        {
            // Also after a failure: the next scene waits for it.
            sceneCompleteTask.TrySetResult(uuid);
        }
    }

    private void StartEntry()
    {
        _startDate = TimeStamp.Now;
        Main.StartLecture(sceneDataInfo is null ? null : new ContentStartData { progress = { start = _startDate } });
    }
}
