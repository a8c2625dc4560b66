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

    /// <summary>Brings in the content of a scene, then the scene itself.</summary>
    private async Task LoadAdditiveScene(string sceneLabelName, Action<float>? progressAction)
    {
        void Report(float progress)
        {
            Transition.ProgressMessage(progress);
            progressAction?.Invoke(progress);
        }

        Game.Scenes.Active = LoadScene;
        await AssetReferenceLoadManager.Instance.DownLoadSceneData(sceneLabelName, part => Report((int)(50 * part)));
        Report(100);
        var name = await GetSceneNameWithLoadResourceLocations(sceneLabelName);
        foreach (var root in GetCurrentScene().Roots)
            if (root.Get<EventSystem>() is not null)
                root.IsSwitchedOn = false;
        Tell(SceneLoadStateType.SceneLoadStart, name);
        await Transition.ResourceLoadComplete();
        await LoadSceneAsync(name);
        Tell(SceneLoadStateType.SceneLoadComplete, name);
    }

    private async Task LoadSceneAsync(string name)
    {
        using var limit = new CancellationTokenSource();
        var load = Game.Scenes.Load(name, limit.Token);
        if (await Task.WhenAny(load, Wait.RealSeconds(LoadSceneDelayTime)) != load)
        {
            // Should it still arrive, it goes again at once.
            await limit.CancelAsync();
            throw new ResourceException(ManagerExceptionType.SceneLoadFail);
        }
        _currentScene = await load;
        Game.Scenes.Active = _currentScene;
        foreach (var root in LoadScene.Roots.ToArray())
            Game.Scenes.Move(root, _currentScene);
    }
}
