namespace Tovana.Common.Script.Global;

/// <summary>The front end of the host's logging service.</summary>
public sealed class Gresk : Singleton<Gresk>
{
    public void SendDebugLog(string errorCode, string errorMessage, string location) => APIManager.Current?.SendDebugLog(errorCode, errorMessage, location);
    public void SendInfoLog(string errorCode, string errorMessage, string location) => APIManager.Current?.SendInfoLog(errorCode, errorMessage, location);
    public void SendWarnLog(string errorCode, string errorMessage, string location) => APIManager.Current?.SendWarnLog(errorCode, errorMessage, location);
    public void SendErrorLog(string errorCode, string errorMessage, string location) => APIManager.Current?.SendErrorLog(errorCode, errorMessage, location);
    public void SendFatalLog(string errorCode, string errorMessage, string location) => APIManager.Current?.SendFatalLog(errorCode, errorMessage, location);
}
