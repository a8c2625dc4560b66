namespace Tovana.Common.Utils;

/// <summary>Finds where a child is in the curriculum, and whether the next day has begun. A day begins at six in the morning.</summary>
public static class CurriculumUtils
{
    private static readonly TimeSpan s_dayBegins = TimeSpan.FromHours(6);

    public static LectureDataInfo GetFirstLecture(CurriculumList curriculumList) => curriculumList.GetLectures().First();

    public static LectureDataInfo GetLastLecture(CurriculumList curriculumList) => curriculumList.GetLectures().Last();

    public static LectureDataInfo? GetLastCompleteLecture(CurriculumList curriculumList) =>
        curriculumList.GetLectures().LastOrDefault(static lecture => lecture.IsCompleted);

    /// <summary>The round that holds a day, or null.</summary>
    public static Curriculum? GetCurriculumByDay(CurriculumList curriculumList, int day) =>
        curriculumList.curriculum.ElementAtOrDefault((Math.Max(day, 1) - 1) / CurriculumList.NumberOfDayPerCurriculum);

    public static CurriculumInfo? GetCurriculumInfoByDay(CurriculumList curriculumList, int day) =>
        GetCurriculumByDay(curriculumList, day)?.curriculumInfo.ElementAtOrDefault((Math.Max(day, 1) - 1) % CurriculumList.NumberOfDayPerCurriculum);

    /// <summary>What comes after the last finished lecture: first what was left out on its day. At the very end it stays the last one.</summary>
    public static CurriculumTodayData GetToday(CurriculumList curriculumList)
    {
        var last = GetLastCompleteLecture(curriculumList);
        var days = curriculumList.curriculum.SelectMany(static round => round.curriculumInfo.Select(day => (Round: round, Day: day))).ToArray();
        var open = days
            .SkipWhile(place => last is not null && !place.Day.courses.Contains(last))
            .SelectMany(static place => place.Day.courses.Select(lecture => (place.Round, place.Day, Lecture: lecture)));
        var next = open.FirstOrDefault(static place => !place.Lecture.IsCompleted);
        if (next.Lecture is null)
            next = (days[^1].Round, days[^1].Day, days[^1].Day.courses[^1]);
        return new CurriculumTodayData(curriculumList, next.Round, next.Day, next.Lecture);
    }

    /// <summary>
    /// Whether today's lectures are open: those of a day that has begun are, others from the morning after the day before was finished,
    /// or as soon as another month has begun.
    /// </summary>
    public static bool CanPlayToday(CurriculumTodayData today, DateTime currentDateTime)
    {
        if (today.curriculumInfo.day <= 1 || today.curriculumInfo.courses.Exists(static lecture => lecture.IsCompleted))
            return true;
        var before = GetCurriculumInfoByDay(today.curriculumList, today.curriculumInfo.day - 1);
        return before is not null && before.courses.TrueForAll(static lecture => lecture.IsCompleted)
            && (LastCompletion(before) is not { } finished || currentDateTime.Month != finished.Month || IsOtherDay(currentDateTime, finished));
    }

    /// <summary>The day that a family would say it is: before the morning it is still the one before.</summary>
    public static DateTime DayOf(DateTime time) => (time - s_dayBegins).Date;

    /// <summary>Whether the day after a finished one has begun.</summary>
    public static bool CanPlayNextCurriculum(CurriculumInfo curriculumInfo, DateTime currentDateTime) =>
        curriculumInfo.courses.TrueForAll(static lecture => lecture.IsCompleted && CompletionOf(lecture) is not null)
        && LastCompletion(curriculumInfo) is { } finished && IsOtherDay(currentDateTime, finished);

    /// <summary>Any other day will do: a day that was finished "tomorrow" was finished before the computer's clock was set right.</summary>
    private static bool IsOtherDay(DateTime now, DateTime finished) => DayOf(now) != DayOf(finished);

    private static DateTime? LastCompletion(CurriculumInfo day) => day.courses.Max(CompletionOf);

    private static DateTime? CompletionOf(LectureDataInfo lecture) => lecture.TryCompleteDateToDateTime(out var date) ? date : null;
}
