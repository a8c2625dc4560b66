namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A lecture below a part of mathematics.</summary>
public sealed class OverAllSubCategoryLectureDataInfo : OverAllLectureDataInfo
{
    public string? subject { get; set; }
}
