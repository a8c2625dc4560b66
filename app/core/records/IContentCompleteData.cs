namespace Tovana.Common.Script.Global;

/// <summary>Says how a lecture ended, and what comes next.</summary>
public interface IContentCompleteData : IContentData
{
    bool IsFirstComplete { get; set; }

    /// <summary>The lecture that follows; empty for home.</summary>
    string? nextCourseCode { get; set; }
}
