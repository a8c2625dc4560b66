namespace Tovana.Common.Script.Manager.API;

/// <summary>What the app needs of the computer and the server. Answers come in a later frame.</summary>
public interface IHost
{
    /// <summary>"wifi", "disabled" or another kind of network.</summary>
    Task<string> CheckNetwork();

    /// <summary>The room for downloads, or null when it is not known.</summary>
    Task<DiskSpace?> CheckForDiskSpaceForInstall();

    /// <summary>The settings as a JSON text.</summary>
    Task<string> GetAppSettings();

    /// <summary>Asks the server; a failure is thrown.</summary>
    Task<string> Request(string method, string path, string body);

    void Log(string level, string errorCode, string errorMessage, string location);
    void SendEvent(string name, string parameters);
}
