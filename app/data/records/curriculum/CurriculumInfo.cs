using System.Text.Json.Serialization;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>One day of the curriculum, counted from 1 through all rounds.</summary>
public sealed class CurriculumInfo : ISceneDataInfoEnumerable
{
    public int day { get; set; }
    public string? title { get; set; }
    public string? background { get; set; }
    public string? category { get; set; }

    [JsonRequired]
    public List<LectureDataInfo> courses { get; set; } = [];

    /// <summary>What a finished day is rewarded with.</summary>
    public LectureItemDataInfo? item { get; set; }

    [JsonIgnore]
    public bool IsAllCompleted => courses.TrueForAll(static lecture => lecture.IsCompleted);

    [JsonIgnore]
    public IEnumerable<SceneDataInfo> SceneDataInfos => [.. courses];

    /// <summary>The codes of the lectures that are open; null for a day without lectures.</summary>
    public string[]? GetNotCompleteLectureCourseCode() =>
        courses.Count == 0 ? null : [.. GetNotCompleteLectureDataInfos().Select(static lecture => lecture.courseCode!)];

    public LectureDataInfo[] GetNotCompleteLectureDataInfos() => [.. courses.Where(static lecture => !lecture.IsCompleted)];

    public LectureDataInfo[] GetCompleteLectureDataInfos() => [.. courses.Where(static lecture => lecture.IsCompleted)];
}
