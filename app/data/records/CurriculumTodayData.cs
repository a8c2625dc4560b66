namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The lecture that is next, and where it stands.</summary>
public sealed record CurriculumTodayData(CurriculumList List, Curriculum Round, CurriculumInfo Day, LectureDataInfo Lecture)
{
    public bool CanPlay { get; set; }
}
