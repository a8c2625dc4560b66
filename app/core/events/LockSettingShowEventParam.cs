namespace Tovana.Common.Script.Common.SceneEvent;

/// <summary>Which lock the parent wants to set.</summary>
public sealed record LockSettingShowEventParam(string? sceneOption);
