/*
 * Checks what a lecture code tells about itself, which lecture comes next, and when it opens. The
 * tests use no game: they pass codes or small hand-made lists to static helpers. Catalogue makes
 * the lists in which levels are looked up, and List makes two days of three lectures with chosen
 * ones finished, so that every case differs only in its numbers and times.
 */
using System.Globalization;
using Tovana.Common.Utils;

namespace Tovana.App.Tests.Framework;

/// <summary>Lecture codes, and the way through the curriculum.</summary>
public sealed class CurriculumTests
{
    /// <summary>
    /// Small letters, too few digits and null give None. So does a line break at the end, which a
    /// pattern ending in "$" would let through.
    /// </summary>
    [Theory]
    [InlineData("MN401", ELectureSubject.Math)]
    [InlineData("C1265", ELectureSubject.Coding)]
    [InlineData("E0661", ELectureSubject.Experimental)]
    [InlineData("SE404", ELectureSubject.Social)]
    [InlineData("LD401", ELectureSubject.Logic)]
    [InlineData("mn401", ELectureSubject.None)]
    [InlineData("MN401\n", ELectureSubject.None)]
    [InlineData("MN40", ELectureSubject.None)]
    [InlineData(null, ELectureSubject.None)]
    public void ACodeTellsItsSubject(string? code, ELectureSubject subject) => Assert.Equal(subject, LectureCodeUtils.GetLectureSubject(code));

    /// <summary>
    /// MN401 stands in both catalogues and the first one counts. A code found in neither, also one
    /// in small letters, falls back to FOUR_TO_FIVE.
    /// </summary>
    [Theory]
    [InlineData("MN402", "SIX"), InlineData("MN401", "FOUR"), InlineData("MN999", "FOUR_TO_FIVE"), InlineData("mn402", "FOUR_TO_FIVE")]
    public void ACodeTellsItsLevel(string code, string level) =>
        Assert.Equal(level, LectureCodeUtils.GetLectureLevel([Catalogue("FOUR", "MN401"), Catalogue("SIX", "MN401", "MN402")], code));

    [Theory]
    [InlineData("SHAPE", "도형"), InlineData("shape", "도형"), InlineData("Shapes", "")]
    public void PartsOfMathematicsHaveNames(string part, string name) => Assert.Equal(name, LectureCodeUtils.GetMathSubCategoryKorName(part));

    /// <summary>
    /// With "1 3" done, the gap at the second lecture comes before the next day. With all six done
    /// it stays at the last one, day 2 and order 3.
    /// </summary>
    [Theory]
    [InlineData("", 1, 1)]
    [InlineData("1", 1, 2)]
    [InlineData("1 3", 1, 2)]
    [InlineData("1 2 3", 2, 1)]
    [InlineData("1 2 3 4 5 6", 2, 3)]
    public void TodayIsWhatWasLeftOutAndThenTheNextDay(string done, int day, int order)
    {
        var today = CurriculumUtils.GetToday(List(done, "2026-01-30T15:00:00Z"));
        Assert.Equal((day, order), (today.curriculumInfo.day, today.lectureDataInfo.order));
    }

    /// <summary>
    /// At 05:59 UTC the next day is still shut, at 06:00 it is open. A lecture finished at 03:00
    /// counts for the day before, so 07:00 on the same date is enough. The two answers may differ:
    /// at 03:00 on the first of February only CanPlayToday says yes. A clock that stands before the
    /// finish locks nobody out.
    /// </summary>
    [Theory]
    [InlineData("2026-01-30T15:00:00Z", "2026-01-30T20:00:00Z", false, false)]
    [InlineData("2026-01-30T15:00:00Z", "2026-01-31T05:59:00Z", false, false)]
    [InlineData("2026-01-31T15:00:00Z", "2026-02-01T03:00:00Z", true, false)]
    [InlineData("2026-01-31T15:00:00Z", "2026-02-01T06:00:00Z", true, true)]
    [InlineData("2026-01-31T03:00:00Z", "2026-01-31T07:00:00Z", true, true)]
    [InlineData("2026-01-31T15:00:00Z", "2026-02-12T12:00:00Z", true, true)]
    [InlineData("2026-01-31T15:00:00Z", "2026-01-05T12:00:00Z", true, true)]
    public void TheNextDayOpensInTheMorningAlsoAfterTheEndOfAMonthOrWhenTheClockIsSetRight(string finished, string now, bool isToday, bool isNext)
    {
        var list = List("1 2 3", finished);
        // Keeps the time in UTC. Parse would otherwise turn it into local time, and the result
        // would depend on the machine's zone.
        var time = DateTime.Parse(now, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal);
        Assert.Equal(isToday, CurriculumUtils.CanPlayToday(CurriculumUtils.GetToday(list), time));
        // This asks about the finished first day, the line above about the lecture that GetToday
        // picked, the first of day two.
        Assert.Equal(isNext, CurriculumUtils.CanPlayNextCurriculum(list.curriculum[0].curriculumInfo[0], time));
    }

    private static OverAllList Catalogue(string level, params string[] codes)
    {
        var list = new OverAllList { level = level, math = [new() { courses = [.. codes.Select(static code => new OverAllLectureDataInfo { courseCode = code })] }] };
        // A list made by hand doesn't pass through a deserializer, so this step is called here
        // before the list is used.
        list.OnDeserialized();
        return list;
    }

    /// <summary>Two days of three lectures, some of them finished.</summary>
    private static CurriculumList List(string done, string finished)
    {
        var lectures = Enumerable.Range(0, 6).Select(i =>
        {
            // A search for the digit is enough, because the numbers go only from 1 to 6.
            var isDone = done.Contains($"{i + 1}", StringComparison.Ordinal);
            // The fifth lecture has i = 4, which gives day 2 and order 2.
            var lecture = new LectureDataInfo { day = (i / 3) + 1, order = (i % 3) + 1, completedDate = isDone ? finished : null };
            lecture.SetIsCompletedByClient(isDone);
            return lecture;
        });
        return new() { curriculum = [new() { curriculumInfo = [.. lectures.Chunk(3).Select(static (day, i) => new CurriculumInfo { day = i + 1, courses = [.. day] })] }] };
    }
}
