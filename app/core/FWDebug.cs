namespace Tovana.Common.Script.Utils;

/// <summary>The app's lines in the log. Errors also reach the host's logging service.</summary>
public static class FWDebug
{
    public static void LogWarning(object message) => Game.Current.Log.Warning($"{message}");
    public static void LogError(object message) => Game.Current.Log.Error($"{message}");
}
