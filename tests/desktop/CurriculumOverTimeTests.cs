using Tovana.Common.Script.Manager.GameData;
using Tovana.Common.Utils;
using Tovana.Desktop.Host;

namespace Tovana.Desktop.Tests;

/// <summary>A child on its way through the courses, day after day.</summary>
public sealed class CurriculumOverTimeTests : FamilyOnDisk
{
    /// <summary>A new child meets its course as it is written, and grows when that ends.</summary>
    [Fact]
    public void AfterTheFirstCourseComesTheSecond()
    {
        var days = LectureCatalogue.Days.Where(static day => day.Level == EKidLevel.FourAge).ToArray();
        Assert.Equal(days.Select(static day => day.Title), Play(KidLevel.FourAge, days.Length));
        Assert.True(Today(KidLevel.FourAge).lectureDataInfo.IsCompleted);
        Assert.Equal(LectureCatalogue.Days.Skip(days.Length).Take(6).Select(static day => day.Title), Play(KidLevel.SixAge, 6));
    }

    /// <summary>Courses change. Whoever has played keeps its days, finds each of them done, and meets nothing again.</summary>
    [Theory]
    [InlineData(KidLevel.FourAge, 90), InlineData(KidLevel.SixAge, 90), InlineData(KidLevel.SixAge, 91), InlineData(KidLevel.FourAge, 630)]
    public void WhoeverIsOnItsWayLosesNothing(string level, int count)
    {
        // Another order of all lectures that have a day.
        var before = LectureCatalogue.Days.SelectMany(static day => day.Lectures).OrderBy(static lecture => lecture.Id % 7).ThenBy(static lecture => lecture.Id).Take(count).ToArray();
        foreach (var lecture in before)
        {
            Game.Clock.CatchUp(Game.Clock.Now.AddHours(8));
            Finish(lecture.Id);
        }
        var way = Read(level).GetLectures().Select(static lecture => (lecture.courseCode!, lecture.IsCompleted)).ToArray();
        Assert.Distinct(way.Select(static lecture => lecture.Item1));
        foreach (var (day, now) in before.Chunk(3).Zip(way.Chunk(3)))
            Assert.Subset(now.ToHashSet(), day.Select(static lecture => (lecture.Code, true)).ToHashSet());
        Assert.Equal(count, way.Count(static lecture => lecture.IsCompleted));
        if (count < way.Length)
            Play(level, 3);
    }

    /// <summary>Plays each day's lectures, the last one first, and gives the titles of the days.</summary>
    private List<string?> Play(string level, int days)
    {
        var titles = new List<string?>();
        for (var i = 0; i < days; i++)
        {
            Game.Clock.CatchUp(Game.Clock.Now.Date.AddDays(1).AddHours(7));
            var today = Today(level);
            Assert.True(CurriculumUtils.CanPlayToday(today, Game.Clock.Now), $"Day {today.curriculumInfo.day} is closed in the morning.");
            titles.Add(today.curriculumInfo.title);
            var order = today.curriculumInfo.courses.Select(static lecture => lecture.courseCode!).ToArray();
            foreach (var lecture in today.curriculumInfo.courses.AsEnumerable().Reverse().Where(static lecture => !lecture.IsCompleted))
            {
                Finish(lecture.id);
                Assert.Equal(order, CurriculumUtils.GetCurriculumInfoByDay(Read(level), today.curriculumInfo.day)!.courses.Select(static one => one.courseCode));
            }
            Assert.False(Today(level) is { lectureDataInfo.IsCompleted: false } next && CurriculumUtils.CanPlayToday(next, Game.Clock.Now));
        }
        return titles;
    }

    private void Finish(int lecture) => Ask("POST", $"/v1/school/curriculum/{lecture}/progress?kidId=1", Finished);

    private CurriculumTodayData Today(string level) => CurriculumUtils.GetToday(Read(level));

    private CurriculumList Read(string level) => new() { curriculum = Json.Copy(LectureLists.Curriculum(Family.PlaysOf(1), level)) };
}
