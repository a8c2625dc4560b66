using System.Text.Json.Serialization;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A short series of lectures that somebody has picked.</summary>
public sealed class CurationData : ISceneDataInfoEnumerable
{
    public string? level { get; set; }
    public string? title { get; set; }
    public string? description { get; set; }

    /// <summary>The number of the series within its age.</summary>
    public int order { get; set; }

    public List<CurationLectureDataInfo> course { get; set; } = [];

    [JsonIgnore]
    public IEnumerable<SceneDataInfo> SceneDataInfos => [.. course];

    public CurationLectureDataInfo? GetCurationLectureDataInfo(string? courseCode) => course.Find(lecture => lecture.courseCode == courseCode);
}
