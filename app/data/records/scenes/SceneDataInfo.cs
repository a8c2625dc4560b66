namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A scene that the app can load: a lecture, the home screen or the first-run intro.</summary>
public abstract class SceneDataInfo : ISceneDataInfo
{
    public int id { get; set; }
    public string title { get; set; } = "";

    /// <summary>The lecture's code, by which all lists know it.</summary>
    public string? courseCode { get; set; }

    /// <summary>The key of the scene that plays it; several lectures may share one.</summary>
    public string? resourceCode { get; set; }

    public string? backgroundColor { get; set; }
    public virtual bool IsCompleted { get; }

    public virtual SceneDataType GetSceneDataType() => SceneDataType.None;

    /// <summary>Marks it as done, or not, without asking the server.</summary>
    public abstract void SetIsCompletedByClient(bool isComplete);
}
