using System.Text.Json.Serialization;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Lectures of one subject under a title.</summary>
public sealed class SubjectGroup
{
    public int id { get; set; }
    public string? level { get; set; }
    public string? subject { get; set; }
    public string? groupTitle { get; set; }
    public string? groupImage { get; set; }

    /// <summary>For a part of mathematics its Korean name.</summary>
    public string? category { get; set; }
    public int order { get; set; }

    [JsonRequired]
    public List<OverAllLectureDataInfo> courses { get; set; } = [];

    public List<OverAllLectureDataGroup>? groups { get; set; }
}
