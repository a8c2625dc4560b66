using Tovana.Common.Script.Manager.GameData;
using Tovana.Common.Utils;
using Tovana.Desktop.Host;

namespace Tovana.Desktop.Tests;

/// <summary>A child on its way through the curriculum, day after day.</summary>
public sealed class CurriculumOverTimeTests : FamilyOnDisk
{
    private const string Level = KidLevel.FourAge;

    /// <summary>The first version has a few lectures from here and there, the next one all.</summary>
    [Fact]
    public void EveryMorningBringsAWholeDayAlsoWhenTheAppHasGrown()
    {
        var codes = LectureCatalogue.Lectures.Select(static lecture => lecture.Code).ToArray();
        var played = new List<string>();
        Play(new LectureLists(codes.Where(static (_, i) => i % 50 == 7)), days: 4, played);
        var titles = Play(new LectureLists(codes), days: 20, played);

        Assert.Distinct(played);
        // What was begun before is finished first; from then on the days are those of the catalogue.
        Assert.Subset(LectureCatalogue.Days.Select(static day => $"{day.Title}").ToHashSet(), titles.Skip(8).ToHashSet());
        Assert.All(played.TakeLast(30).Chunk(3), static day => Assert.True(day.Count(static code => LectureCatalogue.Find(code)!.Level == EKidLevel.FourAge) > 1));
    }

    /// <summary>Plays each day's lectures, the last one first, and gives the titles of the days.</summary>
    private List<string> Play(LectureLists lists, int days, List<string> played)
    {
        var titles = new List<string>();
        for (var i = 0; i < days; i++)
        {
            Game.Clock.CatchUp(Game.Clock.Now.Date.AddDays(1).AddHours(7));
            var today = Today(lists);
            Assert.True(CurriculumUtils.CanPlayToday(today, Game.Clock.Now), $"Day {today.curriculumInfo.day} is closed in the morning.");
            Assert.Equal(played.Count / 3 + 1, today.curriculumInfo.day);
            titles.Add(today.curriculumInfo.title!);
            var order = today.curriculumInfo.courses.Select(static lecture => lecture.courseCode!).ToArray();
            foreach (var lecture in today.curriculumInfo.courses.AsEnumerable().Reverse())
            {
                Ask("POST", $"/v1/school/curriculum/{lecture.id}/progress?kidId=1", Finished);
                played.Add(lecture.courseCode!);
                Assert.Equal(order, CurriculumUtils.GetCurriculumInfoByDay(Read(lists), today.curriculumInfo.day)!.courses.Select(static one => one.courseCode));
            }
            Assert.False(CurriculumUtils.CanPlayToday(Today(lists), Game.Clock.Now));
        }
        return titles;
    }

    private CurriculumTodayData Today(LectureLists lists) => CurriculumUtils.GetToday(Read(lists));

    private CurriculumList Read(LectureLists lists) => new() { curriculum = Json.Copy(lists.Curriculum(Family.PlaysOf(1), Level)) };
}
