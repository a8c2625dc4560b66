/*
 * Checks the lecture catalogue for slips that the compiler can't see: doubled names, missing
 * pictures and titles, days of the wrong size, and courses that get easier. Most checks turn the
 * faults into lines of text and hand them to AssertNone, so one run shows all the faults of a
 * check together.
 */
using Tovana.Common.Utils;
using Tovana.Stock;

namespace Tovana.App.Tests.Data;

/// <summary>The catalogue of lectures, which people write by hand.</summary>
public sealed class CatalogueTests
{
    [Fact]
    public void EveryLectureCanBeToldFromTheOthersAndHasAPicture()
    {
        // Checks over an empty list would pass, so the list must be shown to have something in it.
        Assert.NotEmpty(LectureCatalogue.Lectures);
        Assert.Empty(Twice(static lecture => lecture.Id));
        Assert.Empty(Twice(static lecture => lecture.Code));
        Assert.All(LectureCatalogue.Lectures, static lecture => Assert.True(Pictures.Has(lecture.PictureName), $"{lecture.Code}: {lecture.PictureName}"));
        Assert.DoesNotContain(LectureCatalogue.Lectures, static lecture => lecture.Subject is ELectureSubject.None or ELectureSubject.Test);
        // Titles are needed for lectures, groups, days and series, and for each series also under
        // its name with _0 added. Except leaves the names that have none in English.
        AssertNone(LectureCatalogue.Lectures.Select(static lecture => lecture.Code).Concat(LectureCatalogue.Groups.Select(static group => group.Key.Name))
            .Concat(LectureCatalogue.Days.Concat(LectureCatalogue.Series).Select(static series => series.Name)).Concat(LectureCatalogue.Series.Select(static series => $"{series.Name}_0"))
            .Except(MainTexts.In("en-US").Keys).Select(static name => $"{name} has no title in app/core/texts/languages"));
    }

    [Fact]
    public void EveryLectureHasItsDayAndNoNameComesTwice()
    {
        var planned = LectureCatalogue.Days.SelectMany(static day => day.Lectures).ToArray();
        AssertNone(planned.GroupBy(static lecture => lecture.Code).Where(static days => days.Count() > 1).Select(static days => $"{days.Key} stands in {days.Count()} days"));
        var rest = LectureCatalogue.Lectures.Except(planned).Select(static lecture => lecture.Code).ToArray();
        // A few lectures may be left over, but fewer than a day holds; as many as that could make
        // a day of their own.
        Assert.True(rest.Length < CurriculumList.NumberOfLecturesPerDay, $"{string.Join(", ", rest)} stand in no day: they fill one in curriculum.days.");
        AssertNone(LectureCatalogue.Days.Where(static day => day.Lectures.Count != CurriculumList.NumberOfLecturesPerDay).Select(static day => $"{day.Name} has {day.Lectures.Count} lectures"));
        Assert.Distinct(LectureCatalogue.Days.Select(static day => day.Name));
        Assert.Distinct(LectureCatalogue.Groups.Select(static group => group.Key.Name));
    }

    /// <summary>A course climbs little by little, and no day is about one subject, but those that tell a story in the lab. These are for the older children only, as is coding.</summary>
    [Theory]
    [InlineData(EKidLevel.FourAge), InlineData(EKidLevel.SixAge)]
    public void ACourseGetsHarderLittleByLittle(EKidLevel level)
    {
        const int Together = 10;
        var days = LectureCatalogue.Days.Where(day => day.Level == level).ToArray();
        // Days are taken in tens, in catalogue order, and each day weighs the same in the average.
        // The last part may be shorter.
        var parts = days.Chunk(Together).Select(static part => (Days: part, Months: part.Average(static day => day.Lectures.Average(static lecture => lecture.Months)))).ToArray();
        // Neighbouring parts are compared, and a small step back is allowed: after an average of
        // 60 months 59.5 passes, while 59 is a fault.
        AssertNone(parts.Zip(parts.Skip(1)).Where(static pair => pair.Second.Months <= pair.First.Months - 1).Select(static pair =>
            $"{pair.Second.Days[0].Name} to {pair.Second.Days[^1].Name} are {pair.First.Months - pair.Second.Months:0.0} months easier than the days before; the easiest are {string.Join(", ", Easiest(pair.Second.Days))}"));
        // The pattern matches a day with exactly one distinct subject that isn't Experimental. A
        // day with two subjects gives a longer array and passes.
        AssertNone(days.Where(static day => day.Lectures.Select(static lecture => lecture.Subject).Distinct().ToArray() is [not ELectureSubject.Experimental])
            .Select(static day => $"{day.Name} is all {day.Lectures[0].Subject}: {string.Join(", ", day.Lectures.Select(static lecture => lecture.Code))}"));
        if (level == EKidLevel.FourAge)
            AssertNone(days.SelectMany(static day => day.Lectures).Where(static lecture => lecture.Subject is ELectureSubject.Coding or ELectureSubject.Experimental).Select(static lecture => $"{lecture.Code} is for older children"));

        // Names the three lectures with the lowest months, the likeliest ones to move when a part
        // is too easy.
        static IEnumerable<string> Easiest(CatalogueSeries[] days) => days.SelectMany(static day => day.Lectures).OrderBy(static lecture => lecture.Months).Take(3).Select(static lecture => lecture.Code);
    }

    /// <summary>The overall view finds mathematics by the names of its parts.</summary>
    [Fact]
    public void MathematicsHasItsFourParts() =>
        Assert.Equal(
            Enum.GetNames<OverAllViewSubCategoryType>().Order(),
            LectureCatalogue.Lectures.Where(static lecture => lecture.Subject == ELectureSubject.Math).Select(static lecture => lecture.Group.Chapter).Distinct().Order());

    /// <summary>
    /// Comparing with an empty text instead of counting puts the faults themselves into the failure
    /// message.
    /// </summary>
    private static void AssertNone(IEnumerable<string> faults) => Assert.Equal("", string.Join('\n', faults));

    /// <summary>
    /// Gives one line for each key that several lectures share, with their codes, and nothing when
    /// the keys are distinct.
    /// </summary>
    private static IEnumerable<string> Twice<T>(Func<CatalogueLecture, T> key) =>
        LectureCatalogue.Lectures.GroupBy(key).Where(static same => same.Count() > 1).Select(static same => $"{same.Key}: {string.Join(", ", same.Select(static lecture => lecture.Code))}");
}
