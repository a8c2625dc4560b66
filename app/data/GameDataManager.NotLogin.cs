namespace Tovana.Common.Script.Manager.GameData;

/// <content>What a child without an account may play, and has finished.</content>
public sealed partial class GameDataManager
{
    private IEnumerable<LectureDataInfo> FirstDay =>
        CurriculumListDataInfo is { } list ? CurriculumUtils.GetCurriculumInfoByDay(list, 1)?.courses ?? [] : [];

    /// <summary>Remembers that a child without an account has finished a lecture of the curriculum.</summary>
    public void UpdateNotLoginUserLectureCompleteInfo(IContentData contentData)
    {
        if (!IsNotLoginUser() || contentData.sceneDataType != SceneDataType.Curriculum || !contentData.progress.isCompleted
            || CurriculumListDataInfo?.FindSceneDataInfoById(contentData.curriculumId)?.courseCode is not { } code)
            return;
        if (notLoginUserInfo.CompleteLectureCodes.Contains(code))
            return;
        notLoginUserInfo.CompleteLectureCodes.Add(code);
        SaveNotLoginUserInfo();
    }

    /// <summary>Whether a child without an account has finished all that it may play.</summary>
    public bool IsNotLoginUserLectureAllCompleted() =>
        FirstDay.All(lecture => notLoginUserInfo.CompleteLectureCodes.Contains(lecture.courseCode!));

    /// <summary>A child without an account may play the first day.</summary>
    public bool CanPlayLectureWithNotLoginUser(string? courseCode) => FirstDay.Any(lecture => lecture.courseCode == courseCode);

    private void MarkNotLoginUserLectures(CurriculumList list)
    {
        foreach (var code in notLoginUserInfo.CompleteLectureCodes)
            list.GetSceneDataInfo(code)?.SetIsCompletedByClient(true);
    }
}
