namespace Tovana.Common.Script.Manager.SceneTransition;

/// <summary>How one scene gives way to the next, when it is not the usual way.</summary>
public sealed record SceneTransitionOption(SceneTransitionType type);
