namespace Tovana.Common.Script.Manager;

/// <summary>
/// Replaces the scene that the child sees: covers the screen, lets the old scene finish, unloads it, and loads the new one beside the
/// managers. The cover stays until the new scene says that it is ready. Each step is told on <see cref="SceneLoadState"/>.
/// </summary>
public sealed partial class SceneLoadManager : MonoManager<SceneLoadManager, DontDestroyable>, IDisposable
{
    private const string LoadSceneName = "LoadScene";

    /// <summary>The longest that the old scene may take to finish, in seconds.</summary>
    private const float LongestFarewell = 30;

    private Scene? _currentScene;
    private Scene? _loadScene;

    /// <summary>Whether a change is under way; a second one is refused meanwhile.</summary>
    public bool IsChanging { get; private set; }

    public Subject<SceneLoadStateInfo> SceneLoadState { get; private set; } = new();

    private static SceneTransitionManager Transition => SceneTransitionManager.Instance;

    /// <summary>Holds whatever is made while no content scene is there.</summary>
    private Scene LoadScene => _loadScene is { IsLoaded: true } ? _loadScene : _loadScene = Game.Scenes.Create(LoadSceneName);

    public override void Reset()
    {
        SceneLoadState.Dispose();
        SceneLoadState = new Subject<SceneLoadStateInfo>();
    }

    public override void Terminate() => SceneLoadState.Dispose();

    public void Dispose() => SceneLoadState.Dispose();

    /// <summary>The content scene, else the one that is active.</summary>
    public Scene GetCurrentScene() => _currentScene is { IsLoaded: true } ? _currentScene : Game.Scenes.Active;

    /// <summary>Starts a change of scene; the state stream tells how it goes.</summary>
    /// <param name="sceneDataInfo">The scene to come.</param>
    /// <param name="readyWaitTask">Ends when the old scene may be covered for good: its record is sent, its end is celebrated.</param>
    /// <param name="waitTask">Ends when the old scene has let go of everything.</param>
    /// <param name="isSaveCurrentScene">Makes the scene to come the current record.</param>
    /// <param name="sceneTransitionOption">How it looks, when it is not the usual way.</param>
    /// <param name="progressAction">Hears of the loading, from 0 to 100.</param>
    public void LoadAdditiveSceneWithWaitTask(
        SceneDataInfo sceneDataInfo,
        Task? readyWaitTask = null,
        Task? waitTask = null,
        bool isSaveCurrentScene = true,
        SceneTransitionOption? sceneTransitionOption = null,
        Action<float>? progressAction = null)
    {
        if (IsChanging)
        {
            FWDebug.LogWarning($"[SceneLoadManager] {sceneDataInfo.courseCode} has to wait: another scene is loading.");
            return;
        }
        IsChanging = true;
        Change(sceneDataInfo, readyWaitTask, waitTask, isSaveCurrentScene, sceneTransitionOption, progressAction).Forget();
    }

    /// <summary>The new scene stands: takes the cover away.</summary>
    public void ReadyCompleteScene(SceneDataInfo? sceneDataInfo) => Uncover(sceneDataInfo).Forget();

    private async Task Change(
        SceneDataInfo target, Task? readyWaitTask, Task? waitTask, bool isSaveCurrentScene, SceneTransitionOption? option, Action<float>? progress)
    {
        try
        {
            Transition.CoverActive(true);
            if (!await CanDownloadWithNetwork(target) || !await CanDownloadHasFreeDiskSpace(target))
            {
                await Refuse(target, readyWaitTask, waitTask);
                return;
            }
            if (isSaveCurrentScene)
                GameDataManager.Instance.SetCurrentSceneData(target);
            SoundLoader.MakeAhead(target.resourceCode!).Forget();
            Transition._sceneTransitionOption = option;
            Tell(SceneLoadStateType.SceneTransitionFadeOutStart);
            await Transition.FadeOut(target, 0.5f);
            Tell(SceneLoadStateType.SceneTransitionFadeOutEnd);
            await Farewell(readyWaitTask, "Ready Wait");
            if (option?.type == SceneTransitionType.Capture)
                await Transition.CaptureScreen();
            Tell(SceneLoadStateType.SceneTransitionCapture);
            if (option?.type == SceneTransitionType.Capture)
                await SoundManager.Instance.SceneTransitionBgSoundOn(1);
            await Farewell(waitTask, "All Wait Work");
            await UnLoadScene();
            if (IsLectureResourceCode(target.resourceCode))
                AppSettingManager.Instance.LockCountCheck(ELockCountCheckType.ShowToast);
            await LoadAdditiveScene(target.resourceCode!, progressAction: progress);
            GameDataManager.Instance.SetDownLoadCompleteScene(target.resourceCode!);
        }
        catch (Exception) when (!IsAlive)
        {
            // The app was closed meanwhile.
        }
        catch (Exception error)
        {
            await GoHomeInstead(target, error, progress);
        }
        finally
        {
            IsChanging = false;
        }
    }

    /// <summary>The old scene stays. One that has come to its end can't go on, so it makes way for home, which needs no download.</summary>
    private async Task Refuse(SceneDataInfo target, Task? readyWaitTask, Task? waitTask)
    {
        Transition.CoverActive(false);
        var data = GameDataManager.Instance;
        if (!data.IsCurrentEntryCompleted.CurrentValue || !IsLectureResourceCode(target.resourceCode))
            return;
        await Change(data.homeDataInfo, readyWaitTask, waitTask, true, null, null);
    }

    /// <summary>Waits for the old scene, but not for ever: whatever it does, the child must come out from under the cover.</summary>
    private static async Task Farewell(Task? task, string name)
    {
        if (task is null)
            return;
        try
        {
            if (!await task.Within(LongestFarewell))
                FWDebug.LogError($"[SceneLoadManager] LoadAdditiveSceneWithWaitTask -> {name} takes too long");
            else
                await task;
        }
        catch (Exception error)
        {
            FWDebug.LogError($"[SceneLoadManager] LoadAdditiveSceneWithWaitTask -> {name} Faulted\n{error}");
        }
    }

    private async Task GoHomeInstead(SceneDataInfo target, Exception error, Action<float>? progress)
    {
        var errorType = (error as ManagerException)?.ErrorType ?? ManagerExceptionType.SceneLoadFail;
        Gresk.Instance.SendErrorLog(
            $"{errorType}", $"[LoadAdditiveSceneWithWaitTask] {errorType} while the scene {target.resourceCode} was loaded", GetName());
        Game.Log.Exception(error, $"[SceneLoadManager] {target.resourceCode}");
        var data = GameDataManager.Instance;
        data.LoadFailScene = target;
        data.SetDownLoadFailScene(target.resourceCode!);
        data.SetCurrentSceneData(data.homeDataInfo);
        await Transition.ResourceLoadFail();
        await Wait.EndOfNextFrame();
        if (!IsLectureResourceCode(target.resourceCode))
        {
            MainHomeLoadFail(error);
            return;
        }
        try
        {
            if (GetCurrentScene() != LoadScene)
                await UnLoadScene();
            await LoadAdditiveScene(data.homeDataInfo.resourceCode!, progressAction: progress);
        }
        catch (Exception homeError)
        {
            MainHomeLoadFail(homeError);
        }
    }

    private async Task Uncover(SceneDataInfo? sceneDataInfo)
    {
        await Wait.EndOfNextFrame();
        // Two voices at once say nothing.
        if (AppSettingManager.Instance.IsTelling)
            await Wait.While(static () => AppSettingManager.Instance.IsTelling);
        Tell(SceneLoadStateType.SceneTransitionFadeInStart, sceneDataInfo?.courseCode);
        await Transition.FadeIn(sceneDataInfo, 0.5f);
        Tell(SceneLoadStateType.SceneTransitionFadeInEnd, sceneDataInfo?.courseCode);
    }

    private void Tell(SceneLoadStateType stateType, string? sceneName = null)
    {
        if (!SceneLoadState.IsDisposed)
            SceneLoadState.OnNext(new SceneLoadStateInfo(stateType, sceneName));
    }
}
