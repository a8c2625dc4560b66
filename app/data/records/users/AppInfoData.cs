namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The app as its host knows it.</summary>
public sealed class AppInfoData
{
    public string version { get; set; } = "1.0.0.0";
    public string appId { get; set; } = "";

    /// <summary>Stands for this installation, not for a child.</summary>
    public string installKey { get; set; } = "";
    public string systemLanguageKey { get; set; } = "";
}
