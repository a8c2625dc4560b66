using Tovana.Common.Utils;
using Tovana.Stock;

namespace Tovana.App.Tests.Data;

/// <summary>The catalogue of lectures, which people write by hand.</summary>
public sealed class CatalogueTests
{
    [Fact]
    public void EveryLectureCanBeToldFromTheOthersAndHasAPicture()
    {
        Assert.NotEmpty(LectureCatalogue.Lectures);
        Assert.Empty(Twice(static lecture => lecture.Id));
        Assert.Empty(Twice(static lecture => lecture.Code));
        Assert.All(LectureCatalogue.Lectures, static lecture => Assert.True(Pictures.Has(lecture.PictureName), $"{lecture.Code}: {lecture.PictureName}"));
        Assert.DoesNotContain(LectureCatalogue.Lectures, static lecture => lecture.Subject is ELectureSubject.None or ELectureSubject.Test);
    }

    [Fact]
    public void LecturesHaveTheirDaysAndNoNameComesTwice()
    {
        var planned = LectureCatalogue.Days.SelectMany(static day => day.Lectures).ToArray();
        Assert.Distinct(planned);
        // What is left over doesn't fill a day.
        Assert.InRange(LectureCatalogue.Lectures.Except(planned).Count(), 0, CurriculumList.NumberOfLecturesPerDay - 1);
        Assert.All(LectureCatalogue.Days, static day => Assert.Equal(CurriculumList.NumberOfLecturesPerDay, day.Lectures.Count));
        Assert.Distinct(LectureCatalogue.Days.Select(static day => day.Name));
        Assert.Distinct(LectureCatalogue.Groups.Select(static group => group.Key.Name));
    }

    /// <summary>The overall view finds mathematics by the names of its parts.</summary>
    [Fact]
    public void MathematicsHasItsFourParts() =>
        Assert.Equal(
            Enum.GetNames<OverAllViewSubCategoryType>().Order(),
            LectureCatalogue.Lectures.Where(static lecture => lecture.Subject == ELectureSubject.Math).Select(static lecture => lecture.Group.Chapter).Distinct().Order());

    private static IEnumerable<string> Twice<T>(Func<CatalogueLecture, T> key) =>
        LectureCatalogue.Lectures.GroupBy(key).Where(static same => same.Count() > 1).Select(static same => $"{same.Key}: {string.Join(", ", same.Select(static lecture => lecture.Code))}");
}
