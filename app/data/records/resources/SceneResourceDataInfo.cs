namespace Tovana.Common.Script.Manager.GameData;

/// <summary>What a scene needs to be played, and whether it came with the app.</summary>
public sealed class SceneResourceDataInfo : ISceneResourceDataInfo
{
    public string? resourceKey { get; set; }
    public string? dataPathType { get; set; }
    public string? sceneKey { get; set; }

    /// <summary>What the cover says while the scene loads.</summary>
    public string? loadingTitle { get; set; }
    public string[]? videoNames { get; set; }

    public bool IsLocal => dataPathType == SceneResourceDataPathType.Local;
}
