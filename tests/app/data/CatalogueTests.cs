using Tovana.Common.Utils;
using Tovana.Stock;

namespace Tovana.App.Tests.Data;

/// <summary>The catalogue of lectures, which people write by hand.</summary>
public sealed class CatalogueTests
{
    /// <summary>In letter heights: what a card can show without making its title too small to read.</summary>
    private const float WidestTitle = 9;

    [Fact]
    public void EveryLectureCanBeToldFromTheOthersAndHasAPicture()
    {
        Assert.NotEmpty(LectureCatalogue.Lectures);
        Assert.Empty(Twice(static lecture => lecture.Id));
        Assert.Empty(Twice(static lecture => lecture.Code));
        Assert.Empty(Twice(static lecture => lecture.Title.English));
        Assert.Empty(Twice(static lecture => lecture.Title.Korean));
        Assert.All(LectureCatalogue.Lectures, static lecture => Assert.True(Pictures.Has(lecture.PictureName), $"{lecture.Code}: {lecture.PictureName}"));
        Assert.DoesNotContain(LectureCatalogue.Lectures, static lecture => lecture.Subject is ELectureSubject.None or ELectureSubject.Test);
    }

    [Fact]
    public void LecturesHaveTheirDaysAndNoTitleComesTwice()
    {
        var planned = LectureCatalogue.Days.SelectMany(static day => day.Lectures).ToArray();
        Assert.Distinct(planned);
        // What is left over doesn't fill a day.
        Assert.InRange(LectureCatalogue.Lectures.Except(planned).Count(), 0, CurriculumList.NumberOfLecturesPerDay - 1);
        Assert.All(LectureCatalogue.Days, static day => Assert.Equal(CurriculumList.NumberOfLecturesPerDay, day.Lectures.Count));
        Assert.Distinct(LectureCatalogue.Days.Select(static day => day.Title));
        Assert.Distinct(LectureCatalogue.Groups.Select(static group => group.Key.Title));
    }

    /// <summary>The overall view finds mathematics by the names of its parts.</summary>
    [Fact]
    public void MathematicsHasItsFourParts() =>
        Assert.Equal(
            Enum.GetNames<OverAllViewSubCategoryType>().Select(LectureCodeUtils.GetMathSubCategoryKorName).Order(),
            LectureCatalogue.Lectures.Where(static lecture => lecture.Subject == ELectureSubject.Math).Select(static lecture => lecture.Group.Chapter!.Value.Korean).Distinct().Order());

    [Fact]
    public void NoTitleIsTooLongForItsCard()
    {
        using var game = new Game();
        using var here = game.Enter();
        Fonts.AddTo(game);
        var style = new TextStyle { Font = Fonts.Bold, Size = 100 };
        Assert.Empty(LectureCatalogue.Lectures
            .SelectMany(static lecture => new[] { lecture.Title.English, lecture.Title.Korean })
            .Where(title => style.Measure(title).X > WidestTitle * style.Size)
            .Select(title => $"{title}: {style.Measure(title).X / style.Size:0.0}"));
    }

    private static IEnumerable<string> Twice<T>(Func<CatalogueLecture, T> key) =>
        LectureCatalogue.Lectures.GroupBy(key).Where(static same => same.Count() > 1).Select(static same => $"{same.Key}: {string.Join(", ", same.Select(static lecture => lecture.Code))}");
}
