namespace Tovana.Common.Script.Manager.API;

/// <summary>What the host may ask of the app.</summary>
public static class UnityControlStateType
{
    public const string ClearDownloadedCache = "clear-downloadedCache", LoadedMain = "loaded-main", InterruptMedia = "interrupt-media", ResumeMedia = "resume-media";
}
