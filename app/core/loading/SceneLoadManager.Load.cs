namespace Tovana.Common.Script.Manager;

/// <content>Unloads one scene and loads the next.</content>
public sealed partial class SceneLoadManager
{
    /// <summary>The longest that a scene may take to load, in seconds.</summary>
    private const float LoadSceneDelayTime = 80;

    /// <summary>Unloads the content scene and whatever it alone used; gives its name.</summary>
    public async Task<string> UnLoadScene()
    {
        var scene = GetCurrentScene();
        var name = scene.Name;
        var holder = LoadScene;
        Tell(SceneLoadStateType.SceneUnLoadStart, name);
        if (scene != holder)
            Game.Scenes.Unload(scene);
        Game.Scenes.Active = holder;
        await Wait.EndOfNextFrame();
        Tell(SceneLoadStateType.SceneUnLoadComplete, name);
        return name;
    }

    /// <summary>The key of the first scene under a label; the label itself when there is none.</summary>
    public async Task<string> GetSceneNameWithLoadResourceLocations(string labelName) =>
        GetSceneNameWithLoadResourceLocations(await AssetReferenceLoadManager.Instance.LoadResourceLocations(labelName)) is { Length: > 0 } name ? name : labelName;

    /// <summary>The key of the first scene among these; empty when there is none.</summary>
    public static string GetSceneNameWithLoadResourceLocations(IEnumerable<AssetLocation> resourceLocations) =>
        resourceLocations.FirstOrDefault(static location => location.Type == typeof(SceneSource))?.Address ?? "";

    /// <summary>
    /// Brings in what a scene needs, and then the scene itself, beside whatever was made meanwhile. Every failure is a <see cref="ResourceException"/>.
    /// </summary>
    /// <param name="sceneLabelName">The label of the scene's content.</param>
    /// <param name="sceneName">The scene's key; without it the first scene under the label is taken.</param>
    /// <param name="progressAction">Told the progress from 0 to 100.</param>
    /// <param name="errorAction">Told which step failed.</param>
    public async Task LoadAdditiveScene(string sceneLabelName, string sceneName = "", Action<float>? progressAction = null, Action<string>? errorAction = null)
    {
        void Report(float progress)
        {
            Transition.ProgressMessage(progress);
            progressAction?.Invoke(progress);
        }

        Game.Scenes.Active = LoadScene;
        var name = GameDataManager.Instance.IsLocalScene(sceneLabelName)
            ? await FindLocalScene(sceneLabelName, Report)
            : await FetchScene(sceneLabelName, sceneName, Report, errorAction);
        foreach (var root in GetCurrentScene().Roots)
            if (root.Get<EventSystem>() is not null)
                root.IsSwitchedOn = false;
        Tell(SceneLoadStateType.SceneLoadStart, name);
        if (name is null)
            throw new ResourceException(ManagerExceptionType.SceneLoadFail);
        await Transition.ResourceLoadComplete();
        await AddressableLoadSceneAsync(name);
    }

    /// <summary>Loads a scene and makes it the one that is played.</summary>
    public async Task AddressableLoadSceneAsync(string loadSceneName)
    {
        using var limit = new CancellationTokenSource();
        var load = AssetReferenceLoadManager.Instance.LoadSceneAsync(loadSceneName, LoadSceneMode.Additive, limit.Token);
        try
        {
            if (!await load.Within(LoadSceneDelayTime))
            {
                // Should it still arrive, it goes again at once.
                await limit.CancelAsync();
                throw new TimeoutException($"{loadSceneName} takes too long.");
            }
            _currentScene = await load;
        }
        catch (Exception error)
        {
            Game.Log.Exception(error, "[SceneLoadManager] AddressableLoadSceneAsync");
            throw new ResourceException(ManagerExceptionType.SceneLoadFail);
        }
        Game.Scenes.Active = _currentScene;
        foreach (var root in LoadScene.Roots.ToArray())
            Game.Scenes.Move(root, _currentScene);
        Tell(SceneLoadStateType.SceneLoadComplete, loadSceneName);
    }

    /// <summary>Maps the progress of one step, from 0 to 1, to its share of the whole.</summary>
    private static Action<float> CreateMultiProgressAction(float startProgress, float itemProgressMax, Action<float> progressAction) =>
        progress => progressAction((int)((itemProgressMax * progress) + startProgress));

    private async Task<string> FindLocalScene(string label, Action<float> report)
    {
        var name = GameDataManager.Instance.GetSceneResourceData(label)?.resourceKey;
        report(100);
        return string.IsNullOrEmpty(name) ? await GetSceneNameWithLoadResourceLocations(label) : name;
    }

    /// <summary>Fetches what a scene needs; gives the scene's key, or null when there is nothing under its label.</summary>
    private async Task<string?> FetchScene(string label, string sceneName, Action<float> report, Action<string>? errorAction)
    {
        var isSceneLoad = false;
        IReadOnlyList<AssetLocation> locations;
        try
        {
            locations = await AssetReferenceLoadManager.Instance.DownLoadSceneData(
                label,
                CreateMultiProgressAction(0, 50, report),
                isThere => isSceneLoad = isThere,
                () => errorAction?.Invoke("[LoadAdditiveScene] DownLoadSceneData"));
        }
        catch (Exception error)
        {
            Game.Log.Exception(error, $"[SceneLoadManager] {label}");
            throw new ResourceException(ManagerExceptionType.SceneLoadFail);
        }
        if (!isSceneLoad)
            throw new ResourceException(ManagerExceptionType.SceneLoadFail);
        if (locations.Count == 0)
            return null;
        await FetchVideos(label, report, () => errorAction?.Invoke("[LoadAdditiveScene] DownloadVideoWithLabel"));
        return sceneName.Length > 0 ? sceneName : GetSceneNameWithLoadResourceLocations(locations);
    }

    private async Task FetchVideos(string label, Action<float> report, Action errorAction)
    {
        try
        {
            var videos = VideoDownLoadManager.Instance;
            await videos.LocalVideoHasWithLabel(label, null, CreateMultiProgressAction(50, 10, report), _ => errorAction());
            await videos.DownloadVideoWithLabel(label, null, CreateMultiProgressAction(60, 40, report), _ => errorAction());
        }
        catch (VideoException error)
        {
            Game.Log.Exception(error, $"[SceneLoadManager] {label}");
            throw new ResourceException(ManagerExceptionType.VideoDownLoad);
        }
    }
}
