namespace Tovana.Common.Script.Manager.API;

/// <summary>The kinds of events in the statistics.</summary>
public static class LogEventCategoryType
{
    public const string Scene = "scene", Action = "action", Touch = "touch", Status = "status";
}
