/*
 * Checks how lists of lectures come from the host, from the files of a child and from memory, and
 * which of them wins. A test sets Host.Answers and often Host.ListSeconds, starts a request, ends
 * it with End or FailureOf, and compares the lists and the files. Run lets time pass, so that a
 * late answer can arrive after a request has already ended. Day and Ages write the answers as JSON
 * through Courses, where a star marks a finished lecture.
 */
using System.Diagnostics;

namespace Tovana.App.Tests.Data;

/// <summary>The lists of lectures: from the server, from the last time, and for another child.</summary>
public sealed class GameListTests : HostedApp
{
    /// <summary>
    /// The first two ask for child 1, so a test with another child needs an answer under its own
    /// kidId. Series and Hearts carry no child.
    /// </summary>
    private const string Curriculum = "/v1/school/curriculum?kidId=1", Catalogue = "/v3/school/overall?kidId=1", Series = "/v1/school/curation", Hearts = "/v1/school/bookmark";

    /// <summary>
    /// No kept file gives the NullJson failures. Half a text, a round without days and an empty
    /// list give the Parsing ones.
    /// </summary>
    [Theory]
    [InlineData(null, ManagerExceptionType.CurriculumListDataNullJson, ManagerExceptionType.OverallListDataNullJson)]
    [InlineData("[{", ManagerExceptionType.CurriculumListDataParsing, ManagerExceptionType.OverallListDataParsing)]
    [InlineData("[{\"round\":1}]", ManagerExceptionType.CurriculumListDataParsing, ManagerExceptionType.OverallListDataParsing)]
    [InlineData("[]", ManagerExceptionType.CurriculumListDataParsing, ManagerExceptionType.OverallListDataParsing)]
    public void WithoutAServerAndAListFromTheLastTimeThereIsNone(string? kept, ManagerExceptionType curriculum, ManagerExceptionType catalogue)
    {
        (Host.Answers[Curriculum], Host.Answers[Catalogue]) = (null, "no list");
        // The files lie in the folder of child 1 and must be there before the request, which turns
        // to them when the host gives nothing useful.
        if (kept is not null)
        {
            Game.Files.Write("1/data/CurriculumList.json", kept);
            Game.Files.Write("1/data/OverallList.json", kept);
        }
        Assert.Equal(curriculum, FailureOf(Data.GetCurriculumListData()));
        Assert.Equal(catalogue, FailureOf(Data.GetOverallListData()));
        Assert.Equal((null, null, CurriculumListLoadType.None), (Data.CurriculumListDataInfo, Data.OverAllListDataInfo, Data.CurriculumListType));
    }

    /// <summary>
    /// The answers fail in different ways: a lecture without a code, a round without days, no
    /// rounds, and no JSON. The same answer serves both lists.
    /// </summary>
    [Theory]
    [InlineData("""[{"round":1,"curriculumInfo":[{"day":1,"courses":[{"courseCode":null}]}]}]""")]
    [InlineData("""[{"round":1,"curriculumInfo":[]}]""")]
    [InlineData("[]")]
    [InlineData("no list")]
    public void AListThatCannotBeReadOrIsEmptyLeavesTheOneBefore(string answer)
    {
        Load(Day("A*", "B"));
        Data.SetOverallListData(Ages("A"));
        Assert.True(Data.IsCompletedOnceInCurriculum);
        (Host.Answers[Curriculum], Host.Answers[Catalogue]) = (answer, answer);
        // The request still fails, but with the LocalData kind, which tells that an older list is
        // in use.
        Assert.Equal(ManagerExceptionType.CurriculumListLocalData, FailureOf(Data.GetCurriculumListData()));
        Assert.Equal(ManagerExceptionType.OverallListLocalData, FailureOf(Data.GetOverallListData()));
        Assert.Equal(CurriculumListLoadType.Local, Data.CurriculumListType);
        Assert.Equal([("A", true), ("B", false)], Data.GetLectureCompletionInfos());
        // The files hold the old text letter for letter, so an unusable answer is not written over
        // a good list.
        Assert.Equal((Day("A*", "B"), Ages("A")), (Game.Files.ReadText("1/data/CurriculumList.json"), Game.Files.ReadText("1/data/OverallList.json")));
    }

    [Fact]
    public void AnotherChildGetsItsOwnListsAlsoWhenTheAnswerForTheLastOneIsStillUnderWay()
    {
        Host.Answers[Curriculum] = Day("A*");
        Host.Answers["/v1/school/curriculum?kidId=2"] = Day("B");
        Load(Day("A*"));
        // The request is started but not ended, so that the child changes while it is under way.
        var list = Data.GetCurriculumListData();
        Data.SetUserInfo(Child(2));
        // The change empties the list at once. Otherwise child 2 would see the lectures of child 1
        // until its own came.
        Assert.Null(Data.CurriculumListDataInfo);
        Assert.False(Data.IsCompletedOnceInCurriculum);
        // The request that began for child 1 ends with the list of child 2, and each folder keeps
        // the list of its own child.
        End(list);
        Assert.Equal([("B", false)], Data.GetLectureCompletionInfos());
        Assert.Equal(Day("B"), Game.Files.ReadText("2/data/CurriculumList.json"));
        Assert.Equal(Day("A*"), Game.Files.ReadText("1/data/CurriculumList.json"));
    }

    [Fact]
    public void WhatAChildHasDoneStaysDoneWhileANewerListIsUnderWay()
    {
        Load(Day("A", "B"));
        // Only the app knows that A is done. The longer list that comes later still calls it open.
        Data.GetSceneDataInfo("A", SceneDataType.Curriculum)!.SetIsCompletedByClient(true);
        (Host.Answers[Curriculum], Host.ListSeconds) = (Day("A", "B", "C"), 3);
        // With a list at hand the request ends before the three seconds are over, so C is not
        // there yet.
        End(Data.GetCurriculumListData());
        Assert.Equal([("A", true), ("B", false)], Data.GetLectureCompletionInfos());
        // Now the newer list has come. It brings C, and the mark that the app had set on A is
        // carried over.
        Run(3);
        Assert.Equal([("A", true), ("B", false), ("C", false)], Data.GetLectureCompletionInfos());
        Host.Answers[Curriculum] = null;
        Assert.Equal(ManagerExceptionType.CurriculumListLocalData, Refusal());
        Assert.Equal([("A", true), ("B", false), ("C", false)], Data.GetLectureCompletionInfos());

        ManagerExceptionType? Refusal()
        {
            // Without a delay the missing answer is met within the request itself, so its failure
            // can be caught here.
            Host.ListSeconds = 0;
            return FailureOf(Data.GetCurriculumListData());
        }
    }

    [Fact]
    public void AtItsFirstStartAChildWaitsForItsList()
    {
        (Host.Answers[Curriculum], Host.ListSeconds) = (Day("A"), 3);
        // No list is kept, so the request ends only with the answer of the host. Unlike with a
        // kept list, no Run is needed before the lectures are there.
        End(Data.GetCurriculumListData());
        Assert.Equal([("A", false)], Data.GetLectureCompletionInfos());
    }

    /// <summary>It waits for the end of the lecture. Until then another child may have logged in, or a newer list may have come.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void AListThatCameDuringALectureIsTooOldByThen(int next)
    {
        Load(Day("A"));
        // A lecture is now the current scene, which holds back a list that arrives until the scene
        // changes.
        Data.SetCurrentSceneData(Data.GetSceneDataInfo("A", SceneDataType.Curriculum)!);
        (Host.Answers[Curriculum], Host.ListSeconds) = (Day("old"), 2);
        End(Data.GetCurriculumListData());
        // After two of these three seconds the old list is here and waits for the end of the
        // lecture.
        Run(3);
        // With 1 the child stays the same and only a newer list outdates the waiting one. With 2
        // the child changes as well.
        Data.SetUserInfo(Child(next));
        (Host.Answers[Curriculum], Host.Answers["/v1/school/curriculum?kidId=2"], Host.ListSeconds) = (Day("new"), Day("new"), 0);
        End(Data.GetCurriculumListData());
        // Leaving the lecture is the moment when the waiting list could take over. The time after
        // it shows that the old one does not come late either.
        Data.SetCurrentSceneData(Data.homeDataInfo);
        Run(3);
        Assert.Equal([("new", false)], Data.GetLectureCompletionInfos());
        Assert.Equal(Day("new"), Game.Files.ReadText($"{next}/data/CurriculumList.json"));
    }

    [Fact]
    public void PickedSeriesAreAskedForOnceAndAgainAfterAFailure()
    {
        Host.Answers[Series] = null;
        Assert.NotNull(FailureOf(Data.GetCurationListData(EKidLevel.FourAge)));
        // A failure must not count as an answer, or the series would not be asked for again.
        Assert.False(Data.HasCurationList(EKidLevel.FourAge));
        Host.Answers[Series] = "[{";
        Assert.Equal(ManagerExceptionType.CurationListDataParsing, FailureOf(Data.GetCurationListData(EKidLevel.FourAge)));
        // The first series has no lectures and must not spoil the reading. The one with order 3
        // leads from A to C by nextCourseCode.
        Host.Answers[Series] = """[{"order":1,"title":"still empty"},{"order":3,"course":[{"courseCode":"A","nextCourseCode":"C"},{"courseCode":"C"}]}]""";
        End(Data.GetCurationListData(EKidLevel.FourAge));
        Host.Answers[Series] = null;
        // The host would fail now, so a request that ends well proves that the list from before
        // was used.
        End(Data.GetCurationListData(EKidLevel.FourAge));

        Data.SetOverallListData(Ages("A", "C*"));
        // The series say nothing of what is done. The marks come from the catalogue, which has to
        // be set first.
        Data.SynchronizeCurationCompleteDataUsingOverallCompleteData(EKidLevel.FourAge);
        Data.homeDataInfo.CurrentCurationOrder = 3;
        var first = Data.GetSceneDataInfo("A", SceneDataType.Curation)!;
        // The series gave no id, so 11 comes from the catalogue, where Courses numbers from 11.
        Assert.Equal((11, false), (first.id, first.IsCompleted));
        Assert.Equal(("C", true), (Data.GetNextLectureDataInfo(first)!.courseCode, Data.GetNextLectureDataInfo(first)!.IsCompleted));
    }

    [Fact]
    public void HeartsAndWhatWasPlayedLastLeadFromOneLectureToTheNextWithoutUnknownOnes()
    {
        // Hearts and played lectures are only codes here. The catalogue turns them into lectures,
        // and X drops out because it is not in there.
        Data.SetOverallListData(Ages("A", "B", "C"));
        Host.Answers[Hearts] = """["B","X","A","C"]""";
        End(Data.GetBookmarkSceneDataInfoList());
        // The last one played comes first and a repeated code moves to the front: C, X, A, B, A
        // becomes A, B, X, C, and without X it is A, B, C.
        foreach (var code in new[] { "C", "X", "A", "B", "A" })
            Data.SetPlayedLecture(code);
        Data.GetRecentActivitySceneDataInfoList("1");

        Assert.Equal(["B", "A", "C"], Follow(SceneDataType.Favorite, "B"));
        Assert.Equal(["A", "B", "C"], Follow(SceneDataType.RecentActivity, "A"));
        Host.Answers[Hearts] = null;
        End(Data.GetBookmarkSceneDataInfoList());
        // After a failed request there is no list of hearts, not the one from before.
        Assert.Null(Data.BookmarkSceneDataInfoList);
    }

    [Fact]
    public void ADayOffersItsOpenLecturesAndEndsWithTheLast()
    {
        Load(Day("A*", "B", "C"));
        Assert.Equal("B", Next("A"));
        // B itself is still open, yet the way leads on to C. Being done is not needed to move on.
        Assert.Equal("C", Next("B"));
        foreach (var code in new[] { "B", "C" })
            Data.GetSceneDataInfo(code, SceneDataType.Curriculum)!.SetIsCompletedByClient(true);
        // After the last lecture, with none left open, there is no next one. A scene that is no
        // lecture has none either.
        Assert.Null(Next("C"));
        Assert.Null(Data.GetNextLectureDataInfo(Data.homeDataInfo));

        string? Next(string code) => Data.GetNextLectureDataInfo(Data.GetSceneDataInfo(code, SceneDataType.Curriculum)!)?.courseCode;
    }

    [Fact]
    public void ItsLectureFollowsAChildWithoutAnAccountUntilSomebodyLogsIn()
    {
        // A child without an account has the id -1, also in its request.
        Host.Answers["/v1/school/curriculum?kidId=-1"] = Day("A", "B");
        Data.SetUserInfo((UserDataInfo?)null);
        End(Data.GetCurriculumListData());
        Assert.True(Data.CanPlayLectureWithNotLoginUser("B"));
        // Courses gives A the id 11 and B the id 12. A is reported twice, B is reported as not
        // completed, and 99 belongs to no lecture, so only A becomes done.
        foreach (var id in new[] { 11, 11, 12, 99 })
            Data.UpdateNotLoginUserLectureCompleteInfo(new ContentCompleteData { curriculumId = id, sceneDataType = SceneDataType.Curriculum, progress = { isCompleted = id != 12 } });
        // Reads back what was kept for this child, so that the list loaded next can take over its
        // marks.
        Data.GetNotLoginUserInfo();
        End(Data.GetCurriculumListData());
        Assert.Equal([("A", true), ("B", false)], Data.GetLectureCompletionInfos());
        Assert.False(Data.IsNotLoginUserLectureAllCompleted());

        // A login ends what was kept without an account. Back at -1, A is open again.
        Data.SetUserInfo(Child(1));
        Data.SetUserInfo((UserDataInfo?)null);
        Data.GetNotLoginUserInfo();
        End(Data.GetCurriculumListData());
        Assert.Equal([("A", false), ("B", false)], Data.GetLectureCompletionInfos());
    }

    [Fact]
    public void OnANewDeviceAChildHasPlayedWhatTheServerSaysItHasFinished()
    {
        Load(Day("A*", "B"));
        Assert.Equal((true, false), (Data.IsPlayedLecture("A"), Data.IsPlayedLecture("B")));
        Load(Day("A*", "B*"));
        // Only the first list fills the empty history. B is done in the second list but was not
        // played here, so it stays unplayed.
        Assert.False(Data.IsPlayedLecture("B"));
    }

    [Fact]
    public void AYearOfPlayByFourChildrenComesInAtOnce()
    {
        // The numbers 0 to 749 serve as codes, each with a star, so that the first list of each
        // child brings a full history.
        string[] lectures = [.. Enumerable.Range(0, 750).Select(static number => $"{number}*")];
        var (curriculum, catalogue) = (Day(lectures), Ages(lectures));
        for (var child = 1; child <= 4; child++)
        {
            Data.SetUserInfo(Child(child));
            Data.SetCurriculumListData(curriculum);
            for (var number = 0; number < GameDataManager.MaxRecentActivityLectureCount; number++)
                Data.SetPlayedLecture($"{number}");
        }
        // Once is enough: others may be busy on this computer.
        Assert.Contains(Enumerable.Range(0, 40).Select(_ => TimeLists()), static time => time < 500);
        Assert.True(Data.IsPlayedLecture("749"));
        // However long the history is, the recent list holds no more than its maximum.
        Assert.Equal(GameDataManager.MaxRecentActivityLectureCount, Data.RecentActivitySceneDataInfoList!.SceneDataInfos.Count());

        // Measures the reading of the saved users, both lists and the recent lectures of child 4,
        // who is the current one after the loop.
        double TimeLists()
        {
            var watch = Stopwatch.StartNew();
            Data.GetLocalUsersDataInfo();
            Data.SetCurriculumListData(curriculum);
            Data.SetOverallListData(catalogue);
            Data.GetRecentActivitySceneDataInfoList("4");
            return watch.Elapsed.TotalMilliseconds;
        }
    }

    private void Load(string curriculum)
    {
        Host.Answers[Curriculum] = curriculum;
        End(Data.GetCurriculumListData());
    }

    /// <summary>Goes from lecture to lecture as a child does who always wants one more.</summary>
    private static IEnumerable<string> Follow(SceneDataType type, string first)
    {
        // A missing next lecture gives a null code, for which no lecture is found, and that ends
        // the loop.
        for (var lecture = Data.GetSceneDataInfo(first, type); lecture is not null; lecture = Data.GetSceneDataInfo(Data.GetNextLectureDataInfo(lecture)?.courseCode, type))
            yield return lecture.courseCode!;
    }

    /// <summary>A curriculum of one day; a star marks a lecture that is done.</summary>
    private static string Day(params string[] lectures) => $$"""[{"round":1,"curriculumInfo":[{"day":1,"courses":[{{Courses(lectures)}}]}]}]""";

    /// <summary>A catalogue with all lectures for the younger children.</summary>
    private static string Ages(params string[] lectures) => $$"""
        [{"level":"FOUR_TO_FIVE","math":[{"courses":[{{Courses(lectures)}}]}],"logic":[],"coding":[],"lab":[],"social":[]},
         {"level":"SIX_TO_SEVEN","math":[],"logic":[],"coding":[],"lab":[],"social":[]}]
        """;

    /// <summary>
    /// Ids count from 11 and orders from 1, and the star is cut from the code: A* and B become A
    /// with id 11, done, and B with id 12, open.
    /// </summary>
    private static string Courses(string[] lectures) => string.Join(",", lectures.Select(static (code, i) =>
        $$"""{"id":{{11 + i}},"courseCode":"{{code.TrimEnd('*')}}","day":1,"order":{{i + 1}},"isCompleted":{{(code.EndsWith('*') ? "true" : "false")}}}"""));
}
