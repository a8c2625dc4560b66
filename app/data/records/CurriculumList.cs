namespace Tovana.Common.Script.Manager.GameData;

/// <summary>All that a child learns, round by round.</summary>
public sealed class CurriculumList
{
    public const int NumberOfDayPerCurriculum = 5, NumberOfLecturesPerDay = 3;

    public string? version { get; set; }
    public List<Curriculum> curriculum { get; set; } = [];

    /// <summary>All lectures in their order.</summary>
    public IEnumerable<LectureDataInfo> GetLectures() => curriculum.SelectMany(static round => round.curriculumInfo).SelectMany(static day => day.courses);
}
