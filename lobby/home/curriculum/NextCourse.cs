namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>The games of the next age. Whoever has come to the end of its course goes on with them, and has grown by that.</summary>
internal static class NextCourse
{
    /// <summary>Whether they wait for this child: from the next morning on, when they are open at once.</summary>
    public static bool IsWaiting(CurriculumTodayData today)
    {
        var data = GameDataManager.Instance;
        return data.UserInfo.level?.current?.code == KidLevel.FourAge && today.lectureDataInfo.IsCompleted
            && CurriculumUtils.CanPlayNextCurriculum(today.curriculumInfo, data.GetCurrentDateTime()) && HasMore(today.curriculumList);
    }

    /// <summary>Who was on its way when both ages had one course may have played them all. What fills no day is no course.</summary>
    private static bool HasMore(CurriculumList road) => GameDataManager.Instance.OverAllListDataInfo?.Find(static list => list.level == KidLevel.SixAge) is not { } older
        || older.CachedLectureInfos.Count(lecture => road.GetSceneDataInfo(lecture.courseCode) is null) >= CurriculumList.NumberOfLecturesPerDay;
}
