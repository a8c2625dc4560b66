namespace Tovana.Common.Script.Global;

/// <summary>The record of a lecture's end.</summary>
public class ContentCompleteData : AbstractContentData, IContentCompleteData
{
    public virtual bool IsFirstComplete { get; set; }
    public virtual string? nextCourseCode { get; set; } = "";

    /// <summary>A copy for the screens that follow, without stages and next lecture.</summary>
    public virtual IContentData Concat() => new ContentCompleteData
    {
        version = version,
        curriculumId = curriculumId,
        kidId = kidId,
        IsFirstComplete = IsFirstComplete,
        sceneDataType = sceneDataType,
        progress = progress.Concat(),
    };
}
