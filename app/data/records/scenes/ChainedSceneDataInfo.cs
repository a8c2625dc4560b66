namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A lecture as it stood when a list of the child's own was made; the next one in that list follows it.</summary>
public abstract class ChainedSceneDataInfo : SceneDataInfo, INextCourseCodeProvider
{
    protected ChainedSceneDataInfo(SceneDataInfo source) =>
        (id, title, courseCode, resourceCode, backgroundColor, IsCompleted) =
        (source.id, source.title, source.courseCode, source.resourceCode, source.backgroundColor, source.IsCompleted);

    public string? NextCourseCode { get; set; }
    public override bool IsCompleted { get; }

    public override void SetIsCompletedByClient(bool isComplete) { }
}
