namespace Tovana.Common.Script.Manager.GameData;

/// <summary>What a scene needs to be played.</summary>
public interface ISceneResourceDataInfo
{
    string? resourceKey { get; set; }
    string? dataPathType { get; set; }
    string? sceneKey { get; set; }
    string[]? videoNames { get; set; }
}
