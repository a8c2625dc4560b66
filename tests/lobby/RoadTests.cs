using Tovana.Common.Utils;
using Tovana.Lobby.HomeMain.Views.CurriculumView;

namespace Tovana.Lobby.Tests;

/// <summary>The road of days: what stands on it, how it moves, and what a finished day brings.</summary>
public sealed class RoadTests : RunningLobby
{
    private HomeMain_CurriculumView View => Home!.ViewManager.View<HomeMain_CurriculumView>();

    [Theory]
    [InlineData(1, 0, true, true, false, "Intro 1 2 SeeMore")]
    [InlineData(2, 5, false, true, false, "Intro 1 2 3 4 5 ProtectorConfirm 6 SeeMore")]
    [InlineData(2, 6, true, true, false, "Intro 1 2 3 4 5 ProtectorConfirm 6 7 8 SeeMore")]
    [InlineData(1, 4, true, true, false, "Intro 1 2 3 4 5 SeeMore")]
    [InlineData(1, 5, true, true, true, "Intro 1 2 3 4 5 GoToAge6")]
    [InlineData(1, 5, true, true, false, "Intro 1 2 3 4 5")]
    [InlineData(1, 0, true, false, false, "Intro 1 2 GoToLogin")]
    public void TheRoadEndsBehindTheNextDay(int rounds, int finishedDays, bool canPlay, bool isLoggedIn, bool goesOn, string expected)
    {
        var list = new CurriculumList
        {
            curriculum = [.. Enumerable.Range(1, rounds).Select(round => new Curriculum
            {
                round = round,
                curriculumInfo = [.. Enumerable.Range(((round - 1) * 5) + 1, 5).Select(day => new CurriculumInfo { day = day, courses = [Lecture(day, day <= finishedDays)] })],
            })],
        };
        list.OnDeserialized();
        var today = CurriculumUtils.GetToday(list);
        today.CanPlay = canPlay;
        Assert.Equal(expected, string.Join(' ', LectureGroupCellInfos.CreateValues(today, isLoggedIn, goesOn).Select(static stop => $"{stop.Day?.day}" is { Length: > 0 } day ? day : $"{stop.Kind}")));
    }

    /// <summary>A flick leads one stop on; who turns back at the end of a drag gets only the stops that were really passed.</summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(-0.1f, -1, 1)]
    [InlineData(0.1f, 1, -1)]
    [InlineData(-0.1f, 1, 0)]
    [InlineData(-2.5f, -1, 3)]
    [InlineData(-2.5f, 1, 2)]
    [InlineData(2.5f, 0, -2)]
    public void ADragEndsAtAStop(float widths, float lastWay, int stops)
    {
        var way = widths * HomeMain_Scroller.CellViewMaxWidth;
        Assert.Equal(stops, HomeMain_EnhancedScroller.Stops(way, [way, way - lastWay, way - (2 * lastWay), way - (3 * lastWay)]));
    }

    [Fact]
    public void FoodLiesInTheMiddleOrBesideWhatStandsThere()
    {
        var slots = new RewardSlots(720, 6);
        Assert.Equal([-495, -330, -165, 0, 165, 330], Enumerable.Range(0, 6).Select(slots.PlaceOf));
        Assert.Equal([0, 0, 0, -165, 0], new int?[] { null, 0, 2, 3, 5 }.Select(slots.PlaceOfFood));
    }

    /// <summary>
    /// The last lecture of a day was played for the first time, wherever it was started: its reward waits on the road. There it comes out of the
    /// box, once, and the road moves on.
    /// </summary>
    [Theory]
    [InlineData(HomeViewType.Curriculum)]
    [InlineData(HomeViewType.HomeMain)]
    public void AFinishedDayBringsItsReward(HomeViewType startedFrom)
    {
        var day = Data.CurriculumListDataInfo!.GetLectures().Take(3).ToArray();
        foreach (var lecture in day)
            Finish(lecture);
        Data.FinishedDay = 1;
        // Neither a closed window nor the parents' limit takes it away.
        Restart();
        Data.appSettingLockInfo.Change(LockType.Count, new SettingViewOptionItemInfo("", 0));
        OpenHome(startedFrom);
        Assert.True(AppSettingManager.Instance.IsShown);
        Step(10);
        AppSettingManager.Instance.BeginLimitAnew();
        Assert.Equal(startedFrom, Data.homeDataInfo.homeViewType);
        if (startedFrom != HomeViewType.Curriculum)
            GoHomeAndBack();
        Assert.True(View.RewardGround.IsRevealing);
        Assert.Equal(1, View.Scroller.RecentJumpToDataIndex);
        // Whoever can't wait finds the box again.
        Step(1);
        GoHomeAndBack();
        Until(() => !View.RewardGround.IsRevealing, 10);
        Assert.Equal("kickboard", Assert.Single(View.RewardGround.Items).Info.Name);
        Assert.Equal(2, View.Scroller.RecentJumpToDataIndex);

        // The next day waits for the morning, and the child is told so.
        Step(1);
        Tap("locked");
        Assert.NotNull(View.Node.FindAll<HomeMain_Toast>(Among.Active).SingleOrDefault());

        GoHomeAndBack();
        Assert.False(View.RewardGround.IsRevealing);
        Assert.Single(View.RewardGround.Items);
    }

    /// <summary>Behind a finished round a grown-up signs with the finger, and the signature stays there.</summary>
    [Fact]
    public void ParentsSignAFinishedRound()
    {
        var round = Data.CurriculumListDataInfo!.GetLectures().Take(15).ToArray();
        foreach (var lecture in round)
            Finish(lecture);
        // One of the next round, whatever is built.
        Finish(new LectureDataInfo { id = LectureCatalogue.Lectures.First(other => !Array.Exists(round, lecture => lecture.id == other.Id)).Id });
        Data.SetCurrentSceneData(round[^1]);
        Data.FinishedDay = 5;
        OpenHome(HomeViewType.Curriculum);
        Tap("Sign");
        AnswerAsAGrownUp();
        Step(1);
        var pad = Find("Pad")!.Value;
        var writing = Game.Input.Drag(pad, pad + new Vector2(120, 40));
        Until(() => writing.IsCompleted);
        Tap("Signed");
        Until(() => View.Node.Find<RawImage>()?.Texture is not null, 10);

        Restart();
        OpenHome(HomeViewType.Curriculum);
        Assert.NotNull(Data.CurriculumListDataInfo!.curriculum[0].signature);
        Assert.Null(Data.CurriculumListDataInfo.curriculum[1].signature);
    }

    [Fact]
    public void TheWheelGoesFromDayToDayAndAButtonBackToToday()
    {
        OpenHome(HomeViewType.Curriculum);
        Step(1);
        Game.Input.Scroll(Game.Screen.Size / 2, new Vector2(0, -1));
        Step(0.5f);
        Assert.Equal(2, View.Scroller.RecentJumpToDataIndex);
        Tap("ToToday");
        Assert.Equal(1, View.Scroller.RecentJumpToDataIndex);
    }

    /// <summary>The widest windows have bars at their sides; the day stands between them in the middle.</summary>
    [Theory]
    [InlineData(4 / 3f)]
    [InlineData(12 / 5f)]
    public void TodayStandsInTheMiddleOfAnyWindow(float shape)
    {
        OpenHome(HomeViewType.Curriculum);
        Game.Screen.FixAspect(shape);
        Step(1);
        var today = View.Node.FindAll<HomeMain_LectureGroup>(Among.Active).Single(group => group.DataIndex == View.Scroller.TodayIndexInCellInfos);
        Assert.Equal(View.Rect.WorldCorners.Average(static corner => corner.X), today.Node.Rect!.WorldCorners.Average(static corner => corner.X), 1f);
    }

    private void GoHomeAndBack()
    {
        Home!.ViewManager.homeDataInfo.OnNext(HomeViewType.HomeMain);
        Step(1);
        Home.ViewManager.homeDataInfo.OnNext(HomeViewType.Curriculum);
        Step(1);
    }

    private static LectureDataInfo Lecture(int day, bool isDone)
    {
        var lecture = new LectureDataInfo { courseCode = $"{day}", day = day };
        lecture.SetIsCompletedByClient(isDone);
        return lecture;
    }
}
