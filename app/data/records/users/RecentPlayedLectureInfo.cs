namespace Tovana.Common.Script.Manager.GameData;

/// <summary>When a lecture was played last.</summary>
public sealed record RecentPlayedLectureInfo(DateTime playedTime, string lectureCode);
