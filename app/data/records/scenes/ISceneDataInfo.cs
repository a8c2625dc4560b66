namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A scene that the app can load.</summary>
public interface ISceneDataInfo
{
    int id { get; set; }
    string? courseCode { get; set; }
    string? resourceCode { get; set; }
    string? backgroundColor { get; set; }
    bool IsCompleted { get; }
    SceneDataType GetSceneDataType();
}
