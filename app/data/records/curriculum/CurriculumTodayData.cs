namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The lecture that is next, and where it stands.</summary>
public sealed class CurriculumTodayData(CurriculumList curriculumList, Curriculum curriculum, CurriculumInfo curriculumInfo, LectureDataInfo lectureDataInfo)
{
    public CurriculumList curriculumList { get; } = curriculumList;
    public Curriculum curriculum { get; } = curriculum;
    public CurriculumInfo curriculumInfo { get; } = curriculumInfo;
    public LectureDataInfo lectureDataInfo { get; } = lectureDataInfo;

    /// <summary>Whether the day has begun.</summary>
    public bool CanPlay { get; set; }

    public CurriculumInfo? BeforeCurriculumInfo => CurriculumUtils.GetCurriculumInfoByDay(curriculumList, curriculumInfo.day - 1);

    /// <summary>The newest day that may be played.</summary>
    public CurriculumInfo? LastPlayableCurriculumInfo => CanPlay ? curriculumInfo : BeforeCurriculumInfo;
}
