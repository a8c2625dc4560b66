namespace Tovana.CommonManager.GameData.ScriptableObjects;

/// <summary>A scene in the table that comes with the app.</summary>
public sealed record ResourceDataInfo(string lectureCode, string resourceCode, string loadingTitle, List<string> videoNames, int releaseMilestone = 0);
