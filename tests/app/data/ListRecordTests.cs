/*
 * Reads catalogues and a curriculum from JSON and checks how lectures are found when codes repeat.
 * In both kinds of list the first place of a code counts, and later ones stay out of the lookup.
 */
using System.Text.Json;

namespace Tovana.App.Tests.Data;

/// <summary>The lists as a server sends them.</summary>
public sealed class ListRecordTests
{
    /// <summary>
    /// MN401 and MN402 stand twice each. The part social is left out, so a test can add it or do
    /// without.
    /// </summary>
    private const string Groups = """
        "level":"FOUR_TO_FIVE","math":[
            {"id":1,"groupTitle":"A","category":"수","courses":[{"id":7,"courseCode":"MN401","isCompleted":true,"IsCompleted":false}],
             "groups":[{"groupTitle":"Small","courses":[{"id":8,"courseCode":"MN402"},{"id":9,"courseCode":"MN401"}]}]}],
        "logic":[{"courses":[{"id":10,"courseCode":"MN402","title":"again"}]}],"coding":[],"lab":[]
        """;

    [Fact]
    public void ACatalogueFindsEachLectureWhereItStandsFirst()
    {
        var list = Json.Read<OverAllList[]>($$"""[{{{Groups}},"social":[]}]""")![0];

        // Ids 9 and 10 repeat codes that 7 and 8 already hold.
        Assert.Equal([7, 8], list.CachedLectureInfos.Select(static lecture => lecture.id));
        // The name isCompleted counts, not the IsCompleted that follows with false.
        Assert.True(list.GetSceneDataInfo("MN401")!.IsCompleted);
        Assert.Equal("", list.GetSceneDataInfoByLectureId(8)!.title);
        var part = Assert.Single(list.GetMathSubCategorySubjectGroups("number"));
        // The small group has no id of its own and takes 1 from the group around it.
        Assert.Equal((1, "Small", 2), (part.id, part.groupTitle, part.courses.Count));
        Assert.Empty(list.GetMathSubCategorySubjectGroups("Shape"));
        Assert.Empty(list.GetSubjectGroups("math"));
        // A level without social is refused.
        Assert.Throws<JsonException>(() => Json.Read<OverAllList[]>($$"""[{{{Groups}}}]"""));
    }

    [Fact]
    public void ACurriculumKnowsItsLecturesByTheirCodesAlsoWhenOneStandsTwice()
    {
        var list = new CurriculumList { curriculum = Json.Read<List<Curriculum>>("""
            [{"round":1,"curriculumInfo":[{"day":1,"courses":[{"id":1,"courseCode":"A","day":1,"isCompleted":true},{"id":2,"courseCode":"B","day":1}]},
                                          {"day":2,"courses":[{"id":3,"courseCode":"A","day":2}]}]}]
            """)! };
        // The list was put together by hand, so this must be called before searching by code.
        list.OnDeserialized();

        Assert.Equal((1, 1), (list.GetSceneDataInfo("A")!.id, list.GetCurriculumInfo("A")!.day));
        Assert.Equal(["A"], list.Repeated);
        Assert.Null(list.FindSceneDataInfoById(3));
        Assert.Equal(["B"], list.curriculum[0].curriculumInfo[0].GetNotCompleteLectureCourseCode()!);
        Assert.Contains("\"isCompleted\":true", Json.Write(list.curriculum));
        Assert.DoesNotContain("IsAllCompleted", Json.Write(list.curriculum));
    }
}
