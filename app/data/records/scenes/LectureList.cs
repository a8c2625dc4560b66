namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A list from the server, in which lectures are found by their codes.</summary>
public abstract class LectureList
{
    public abstract SceneDataInfo? GetSceneDataInfo(string? courseCode);

    public abstract void Clear();
}
