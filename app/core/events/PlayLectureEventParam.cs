namespace Tovana.Common.Script.Common.SceneEvent;

/// <summary>Which lecture is to be opened.</summary>
public sealed record PlayLectureEventParam(string? sceneOption);
