namespace Tovana.Common.Script.Manager;

/// <summary>The steps of a change of scene.</summary>
public enum SceneLoadStateType
{
    SceneLoadStart,
    SceneLoadComplete,
    SceneUnLoadStart,
    SceneUnLoadComplete,
    SceneTransitionFadeOutStart,
    SceneTransitionFadeOutEnd,
    SceneTransitionFadeInStart,
    SceneTransitionFadeInEnd,

    /// <summary>The old scene is out of sight and lets go of what it holds.</summary>
    SceneTransitionCapture,
}
