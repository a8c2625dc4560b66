namespace Tovana.Common.Script.Global;

/// <summary>The record of a lecture's end.</summary>
public class ContentCompleteData : AbstractContentData, IContentCompleteData
{
    public virtual bool IsFirstComplete { get; set; }
    public virtual string? nextCourseCode { get; set; } = "";
}
