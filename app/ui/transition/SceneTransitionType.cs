namespace Tovana.Common.Script.Manager.SceneTransition;

/// <summary>How one scene gives way to the next.</summary>
public enum SceneTransitionType
{
    /// <summary>A still picture of the old scene stays until the new one is there.</summary>
    Capture,
}
