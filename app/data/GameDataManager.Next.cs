namespace Tovana.Common.Script.Manager.GameData;

/// <content>What to offer after a lecture.</content>
public sealed partial class GameDataManager
{
    /// <summary>The lecture to offer after this one, or null: a day of the curriculum ends with its last open lecture.</summary>
    public SceneDataInfo? GetNextLectureDataInfo(SceneDataInfo sceneDataInfo) => sceneDataInfo switch
    {
        INextCourseCodeProvider { NextCourseCode: { Length: > 0 } next } => GetSceneDataInfo(next, SceneDataType.OverAll),
        CurationLectureDataInfo { nextCourseCode: { Length: > 0 } next } => GetSceneDataInfo(next, SceneDataType.Curation),
        LectureDataInfo lecture => NextToday(lecture),
        _ => null,
    };

    private LectureDataInfo? NextToday(LectureDataInfo finished)
    {
        var today = CurriculumListDataInfo is { } list && list.GetLectures().Any() ? CurriculumUtils.GetToday(list).curriculumInfo.courses : [];
        return today.Exists(lecture => lecture.courseCode == finished.courseCode)
            ? today.Find(lecture => !lecture.IsCompleted && lecture.courseCode != finished.courseCode)
            : null;
    }
}
