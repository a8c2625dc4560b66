namespace Tovana.Common.Script.Manager;

/// <summary>A step of a change of scene, and the scene that it concerns.</summary>
public sealed record SceneLoadStateInfo(SceneLoadStateType stateType, string? sceneName);
