namespace Tovana.Common.Script.Manager.GameData;

/// <summary>How far a scene is.</summary>
public enum SceneStateType
{
    LoadStart,
    Loading,
    SceneReady,
    SceneRunning,
    SceneComplete,
}
