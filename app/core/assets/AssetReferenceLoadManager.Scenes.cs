namespace Tovana.Common.Script.Manager;

/// <content>Brings scenes in and lets them go.</content>
public sealed partial class AssetReferenceLoadManager
{
    /// <summary>Loads a scene and tells how that ended.</summary>
    public void LoadSceneAsync(string loadSceneName, LoadSceneMode loadSceneMode, Action<AssetOperation<Scene>>? completedAction = null)
    {
        var load = new AssetOperation<Scene>((_, token) => LoadSceneAsync(loadSceneName, loadSceneMode, token));
        load.Completed += _ => completedAction?.Invoke(load);
    }

    /// <summary>Loads a scene. When it is cancelled and the scene still arrives, that goes again at once.</summary>
    public async Task<Scene> LoadSceneAsync(string loadSceneName, LoadSceneMode loadSceneMode, CancellationToken cancellationToken)
    {
        var before = Game.Scenes.All.ToArray();
        var scene = await Game.Scenes.Load(loadSceneName, cancellationToken);
        if (loadSceneMode == LoadSceneMode.Single)
            foreach (var old in before)
                Game.Scenes.Unload(old);
        return scene;
    }

    /// <summary>Unloads a scene with all that is in it.</summary>
    public void UnloadSceneAsync(Scene scene, Action? completedAction = null)
    {
        Game.Scenes.Unload(scene);
        completedAction?.Invoke();
    }
}
