using System.Text.Json.Serialization;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>All that a child learns, round by round.</summary>
public sealed class CurriculumList : LectureList
{
    public const int NumberOfDayPerCurriculum = 5, NumberOfLecturesPerDay = 3;

    private readonly Dictionary<string, LectureDataInfo> _cachedLectureInfos = [];

    public string? version { get; set; }
    public List<Curriculum> curriculum { get; set; } = [];

    /// <summary>The codes that stood in the list twice; their first place counts.</summary>
    [JsonIgnore]
    public IReadOnlyList<string> Repeated { get; private set; } = [];

    /// <summary>All lectures in their order.</summary>
    public IEnumerable<LectureDataInfo> GetLectures() => curriculum.SelectMany(static round => round.curriculumInfo).SelectMany(static day => day.courses);

    public override SceneDataInfo? GetSceneDataInfo(string? courseCode) => courseCode is null ? null : _cachedLectureInfos.GetValueOrDefault(courseCode);

    public Curriculum? GetCurriculum(string? courseCode) =>
        GetSceneDataInfo(courseCode) is LectureDataInfo lecture ? CurriculumUtils.GetCurriculumByDay(this, lecture.day) : null;

    public CurriculumInfo? GetCurriculumInfo(string? courseCode) =>
        GetSceneDataInfo(courseCode) is LectureDataInfo lecture ? CurriculumUtils.GetCurriculumInfoByDay(this, lecture.day) : null;

    public SceneDataInfo? FindSceneDataInfoById(int curriculumId) => _cachedLectureInfos.Values.FirstOrDefault(lecture => lecture.id == curriculumId);

    /// <summary>Forgets the rounds; lectures are still found by their codes until another list takes its place.</summary>
    public override void Clear() => curriculum.Clear();

    /// <summary>Makes the lectures known by their codes, when the list is whole.</summary>
    public void OnDeserialized()
    {
        var repeated = new List<string>();
        _cachedLectureInfos.Clear();
        foreach (var lecture in GetLectures())
            if (!_cachedLectureInfos.TryAdd(lecture.courseCode!, lecture))
                repeated.Add(lecture.courseCode!);
        Repeated = repeated;
    }
}
