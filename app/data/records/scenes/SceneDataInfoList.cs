namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Scenes in their order.</summary>
public sealed class SceneDataInfoList(IEnumerable<SceneDataInfo> sceneDataInfos) : ISceneDataInfoEnumerable
{
    public IEnumerable<SceneDataInfo> SceneDataInfos { get; } = sceneDataInfos;

    /// <summary>A list in which each lecture leads to the one after it.</summary>
    public static SceneDataInfoList Chain(IReadOnlyList<ChainedSceneDataInfo> lectures)
    {
        for (var i = 0; i < lectures.Count - 1; i++)
            lectures[i].NextCourseCode = lectures[i + 1].courseCode;
        return new SceneDataInfoList(lectures);
    }
}
