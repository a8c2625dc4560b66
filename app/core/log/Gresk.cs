namespace Tovana.Common.Script.Global;

/// <summary>The front end of the host's logging service.</summary>
public sealed class Gresk : Singleton<Gresk>
{
    public void SendDebugLog(string errorCode, string errorMessage, string location) => Send("Debug", errorCode, errorMessage, location);
    public void SendInfoLog(string errorCode, string errorMessage, string location) => Send("Info", errorCode, errorMessage, location);
    public void SendWarnLog(string errorCode, string errorMessage, string location) => Send("Warn", errorCode, errorMessage, location);
    public void SendErrorLog(string errorCode, string errorMessage, string location) => Send("Error", errorCode, errorMessage, location);
    public void SendFatalLog(string errorCode, string errorMessage, string location) => Send("Fatal", errorCode, errorMessage, location);

    private static void Send(string level, string errorCode, string errorMessage, string location) =>
        APIManager.Current?.Host.Log(level, errorCode, errorMessage, location);
}
