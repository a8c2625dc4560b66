using Tovana.Common.Script.Manager.Look;
using Tovana.Common.Script.Manager.Pages;

namespace Tovana.Lobby.Tests;

/// <summary>The first page as a child and its family use it.</summary>
public sealed class HomeTests : RunningLobby
{
    /// <summary>A friend explains the page once on each device, whatever is touched, and nothing opens by that. Nor does the page move away below.</summary>
    [Fact]
    public void ANewChildIsShownRoundOnce()
    {
        OpenHome(knowsHome: false);
        Until(() => Page.IsExplaining, 1);
        Step(0.5f);
        var today = Page.Node.Find<MiniCurriculumPanel>()!.Node;
        var place = today.Position;
        while (Page.IsExplaining)
        {
            var drag = Game.Input.Drag(new(960, 400), new(960, 900));
            Until(() => drag.IsCompleted, 3);
            Assert.Equal(place, today.Position);
            if (Page.IsExplaining)
                Tap("Next");
        }
        Assert.False(Page.IsExplaining);
        Assert.Same(Data.homeDataInfo, Data.CurrentSceneDataInfo);
        Restart();
        OpenHome(knowsHome: false);
        Assert.False(Page.IsExplaining);
    }

    /// <summary>"Touch a picture to play!" is meant so.</summary>
    [Fact]
    public void ACardInTheLightStartsItsGame()
    {
        OpenHome(knowsHome: false);
        var first = Today()[0].Lecture!.courseCode;
        Tap($"card {first}");
        Assert.Equal(first, Data.CurrentSceneDataInfo!.courseCode);
    }

    /// <summary>Days follow each other with a night between them, also when the app stays open.</summary>
    [Fact]
    public void TheNextDayOpensInTheMorning()
    {
        var first = Data.CurriculumListDataInfo!.GetLectures().Take(3).ToArray();
        foreach (var lecture in first)
            Finish(lecture);
        EverythingIsBuilt();
        OpenHome();
        Assert.Equal(first.Select(static lecture => lecture.courseCode), Today().Select(static card => card.Lecture!.courseCode));
        Assert.All(Today(), static card => Assert.False(card.IsMarked));
        Game.Clock.CatchUp(Game.Clock.Now.AddDays(1));
        Step(1);
        Assert.DoesNotContain(Today(), card => first.Any(lecture => lecture.courseCode == card.Lecture!.courseCode));
        Assert.Single(Today(), static card => card.IsMarked);
    }

    /// <summary>The last day of a course stays for the evening. In the morning the games of the next age wait, and are open at once.</summary>
    [Fact]
    public void WhoeverHasPlayedItsCourseGrows()
    {
        foreach (var lecture in Data.CurriculumListDataInfo!.GetLectures())
            Finish(lecture);
        OpenHome();
        Assert.Null(Find("GoOn"));
        Game.Clock.CatchUp(Game.Clock.Now.AddDays(1));
        Tap("GoOn");
        Tap(Icons.Confirm.Name);
        Until(() => Today().Any(static card => card.IsMarked), 5);
        Assert.Equal(LectureCatalogue.Days.First(static day => day.Level == EKidLevel.SixAge).Lectures.Select(static lecture => lecture.Code), Today().Select(static card => card.Lecture!.courseCode));
    }

    /// <summary>A slow server's list shows as soon as it is there, and the child stays where it was.</summary>
    [Fact]
    public void AListThatComesLateShowsAtOnce()
    {
        OpenHome();
        var page = Page.Node.Find<ScrollView>()!;
        page.Position = new(0, 0.4f);
        Finish(Today()[0].Lecture!);
        var load = Data.GetCurriculumListData();
        Until(() => load.IsCompleted);
        Assert.True(Today()[0].IsMarked);
        ((Subject<Unit>)Data.ListsRefreshed).OnNext(Unit.Default);
        Step(0.2f);
        Assert.True(Today()[1].IsMarked);
        Assert.Equal(0.4f, page.Position.Y, 0.01f);
    }

    /// <summary>Each age has its own series, and the home screen remembers which one was shown.</summary>
    [Fact]
    public void AnotherAgeShowsOtherSeries()
    {
        OpenHome();
        var before = Series();
        Tap(nameof(EKidLevel.SixAge));
        Step(1);
        Assert.NotEqual(before, Series());
        Assert.Equal(EKidLevel.SixAge, Data.homeDataInfo.curationKidLevel);
    }

    /// <summary>Nothing of the parents' page stays over a home that is written in another language, nor any title in the old one.</summary>
    [Fact]
    public void ParentsChooseAnotherLanguage()
    {
        OpenHome();
        var before = Title();
        Game.Services.Get<GrownUps>().AreHere = true;
        Home!.OpenParentMainPage().Forget();
        Until(() => Game.Scenes.FindAll<Dropdown>().Any());
        var languages = Game.Scenes.FindAll<Dropdown>().Single();
        languages.Value = languages.Options.IndexOf("한국어");
        Tap(Icons.Close.Name);
        Until(() => Home is not null && !SceneTransitionManager.Instance.IsCovered && Page.Node.IsActive && Title() != before);
        Tap("All");
        Assert.Equal(HomeViewType.HomeAllView, Data.homeDataInfo.homeViewType);
    }

    /// <summary>While a page lies over the home screen only that keeps quiet: "Who is playing?" is asked aloud.</summary>
    [Fact]
    public void APageIsHeard()
    {
        OpenHome();
        Home!.OpenLoginPage().Forget();
        Until(() => Game.Scenes.Named("Page") is not null);
        Assert.Equal(0, SoundManager.Instance.MasterVolumeNar);
        var loudest = 0f;
        Game.Sound.Heard += piece =>
        {
            foreach (var sample in piece)
                loudest = MathF.Max(loudest, MathF.Abs(sample));
        };
        Step(4);
        Assert.True(loudest > 0.01f);
    }

    /// <summary>Whoever takes the agreement back is asked again before the next game; nobody gets round that with a key.</summary>
    [Fact]
    public void ParentsTakeTheirAgreementBack()
    {
        OpenHome(HomeViewType.GlobalParentView);
        Tap("ParentSettings");
        Tap("ParentEnd");
        Tap(Icons.Confirm.Name);
        Until(() => Data.homeDataInfo.homeViewType == HomeViewType.TermsConditionsConsent);
        Step(0.5f);
        Game.Input.Press(Key.Escape);
        Step(0.5f);
        Assert.Equal((HomeViewType.TermsConditionsConsent, null), (Data.homeDataInfo.homeViewType, Find("Start")));
        Tap("AgreeText");
        Tap("Start");
        Until(() => Data.homeDataInfo.homeViewType == HomeViewType.HomeMain);
    }

    /// <summary>What parents leave open isn't there any more when a child comes. "Who is playing?" waits for it.</summary>
    [Fact]
    public void PagesForGrownUpsCloseWhenNobodyIsThere()
    {
        OpenHome(HomeViewType.GlobalParentView);
        Tap("ChildrenPage");
        Tap("pencil");
        Wait(minutes: 2);
        Assert.NotNull(Find("pencil") ?? Find("confirm"));
        Wait(minutes: 2);
        Assert.Equal((HomeViewType.HomeMain, null), (Data.homeDataInfo.homeViewType, Game.Scenes.Named("Page")));
        Tap("Parents");
        Wait(minutes: 4);
        Assert.Null(Find("confirm"));
        Home!.OpenLoginPage().Forget();
        Step(1);
        Wait(minutes: 4);
        Assert.NotNull(Game.Scenes.Named("Page"));

        void Wait(int minutes)
        {
            for (var second = 0; second < minutes * 60; second++)
                Game.Step(1);
        }
    }

    private string Title() => Page.Node.Find<ListHead>()!.Title;

    private string Series() => string.Join(' ', Page.Node.FindAll<HomeMain_LectureListPanel>(Among.Active).SelectMany(static panel => panel.Node.FindAll<HomeMain_LectureCard>(Among.Active)).Select(static card => card.Lecture!.courseCode));
}
