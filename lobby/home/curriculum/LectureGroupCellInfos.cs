namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>Lays out the road: from the first day to the one after the newest that can be played.</summary>
public static class LectureGroupCellInfos
{
    private const string LabCode = "E";

    /// <summary>All stops in their order.</summary>
    /// <param name="today">Where the child is.</param>
    /// <param name="isLoggedIn">Without a login the road ends with the way to one.</param>
    /// <param name="goesOn">Whether the games of the next age wait behind the last day of all.</param>
    public static List<LectureGroupCellInfo> CreateValues(CurriculumTodayData today, bool isLoggedIn, bool goesOn)
    {
        var (list, newest) = (today.curriculumList, today.LastPlayableCurriculumInfo);
        var stops = new List<LectureGroupCellInfo> { new(LectureGroupKind.Intro, list.curriculum[0]) };
        foreach (var round in list.curriculum)
        {
            foreach (var day in round.curriculumInfo)
            {
                stops.Add(DayOf(round, day));
                if (day == round.curriculumInfo[^1] && round.curriculumInfo.Count == CurriculumList.NumberOfDayPerCurriculum && round.round < today.curriculum.round)
                    stops.Add(new(LectureGroupKind.ProtectorConfirm, round));
                if (day != newest)
                    continue;
                if (CurriculumUtils.GetCurriculumInfoByDay(list, day.day + 1) is { } next)
                    stops.Add(DayOf(round, next));
                var isEnd = day == list.curriculum[^1].curriculumInfo[^1] && day.IsAllCompleted;
                if (!isEnd || goesOn)
                    stops.Add(new(!isLoggedIn ? LectureGroupKind.GoToLogin : isEnd ? LectureGroupKind.GoToAge6 : LectureGroupKind.SeeMore, round));
                return stops;
            }
        }
        return stops;
    }

    private static LectureGroupCellInfo DayOf(Curriculum round, CurriculumInfo day) =>
        new(day.background?.StartsWith(LabCode, StringComparison.Ordinal) == true ? LectureGroupKind.Exp : LectureGroupKind.Day, round, day);
}
