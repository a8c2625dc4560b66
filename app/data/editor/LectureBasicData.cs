namespace EditorTool.ProjectManage;

/// <summary>What is known of a lecture outside the server's lists.</summary>
public sealed record LectureBasicData : ISame<LectureBasicData>
{
    public string lectureCode { get; set; } = "";

    /// <summary>The scene that plays it; empty when it is called like the lecture.</summary>
    public string? resourceCode { get; set; }

    public string? name { get; set; }
    public string? description { get; set; }
    public int releaseMilestone { get; set; }
    public string? subject { get; set; }
    public string? designerName { get; set; }
    public string? programmerName { get; set; }
    public string? earlyProgrammerName { get; set; }
    public string? category { get; set; }
    public int round { get; set; }
    public int order { get; set; }

    string ISame<LectureBasicData>.Key => lectureCode;

    public bool Same(LectureBasicData other) => Equals(other);
}
