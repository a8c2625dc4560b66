using Tovana.Common.Script.Manager.Look;

namespace Tovana.Lobby.Tests;

/// <summary>What changes around a child that is at home: its age, who plays, what parents and a server say.</summary>
public sealed class ChangesAtHomeTests : RunningLobby
{
    /// <summary>The whole way, as parents go it. Whoever has grown is celebrated where that can be seen, and plays on.</summary>
    [Fact]
    public void ParentsMakeTheChildWhoPlaysOlder()
    {
        OpenHome(HomeViewType.GlobalParentView);
        Tap("ChildrenPage");
        Tap(Icons.Pencil.Name);
        Tap(KidLevel.SixAge);
        Tap(Icons.Confirm.Name);
        Tap(Icons.Close.Name);
        GoOnFromTheCelebration();
        Assert.Equal(KidLevel.SixAge, Data.UserInfo.level!.current!.code);
    }

    /// <summary>Nobody tells a child, who can't make room.</summary>
    [Fact]
    public void ParentsHearOnceThatSomethingCouldNotBeSaved()
    {
        Game.Files.HasFailed = true;
        OpenHome();
        Assert.Null(Find(Icons.Confirm.Name));
        foreach (var isTold in new[] { true, false })
        {
            Home!.ViewManager.homeDataInfo.OnNext(HomeViewType.GlobalParentView);
            Step(1);
            Assert.Equal(isTold, Find(Icons.Confirm.Name) is not null);
            if (isTold)
                Tap(Icons.Confirm.Name);
            Home.ViewManager.homeDataInfo.OnNext(HomeViewType.HomeAllView);
            Step(1);
        }
    }

    /// <summary>Whose birthday it is isn't always the one who plays.</summary>
    [Fact]
    public void AChildThatWasMadeOlderMeanwhileIsCelebratedWhenItComes()
    {
        var mina = Family.Create("Mina", "VEZEZ", KidLevel.FourAge);
        Family.HasSeenIntro(mina.Id);
        Family.Change(mina with { Level = KidLevel.SixAge });
        OpenHome();
        Home!.OpenLoginPage().Forget();
        Tap("Mina");
        GoOnFromTheCelebration();
        Assert.Equal((false, false), (Data.UserInfo.forcedChange, Family.UserOf(mina.Id).forcedChange));
    }

    /// <summary>The page may end with a wish for the playing limit. Below its settings is the home of whoever plays now.</summary>
    [Fact]
    public void ParentsLetAnotherChildPlayAndOpenTheLimit()
    {
        Family.HasSeenIntro(Family.Create("Mina", "VEZEZ", KidLevel.FourAge).Id);
        OpenHome(HomeViewType.GlobalParentView);
        Tap("ChildrenPage");
        Tap("Mina");
        APIManager.Instance.Node.Get<AbstractNativeAPI>()!.SceneEventSubject.OnNext(("manageLock", "{}"));
        Tap(Icons.Play.Name);
        Until(static () => AppSettingManager.Instance.Node.FindAll<Button>(Among.Active).Any());
        Assert.Contains(Page.Node.FindAll<TextGraphic>(Among.Active), static text => text.Text == "Mina");
    }

    /// <summary>Its greeting may have to be fetched, and the network may be gone.</summary>
    [Fact]
    public void AChildThatCannotBeGreetedIsAtHome()
    {
        Family.Create("Mina", "VEZEZ", KidLevel.FourAge);
        OpenHome();
        Data.SetDummySceneResourceDataInfo("""[{"resourceKey":"Intro"}]""");
        Data.SetNetworkState(NetworkType.Disabled);
        Home!.OpenLoginPage().Forget();
        Tap("Mina");
        Until(static () => PopupManager.Instance.Popup is { popupType: PopupType.NetWork });
        Tap("OK");
        Tap("All");
        Assert.Equal(("Mina", HomeViewType.HomeAllView), (Data.UserInfo.nickname, Data.homeDataInfo.homeViewType));
    }

    /// <summary>A list that comes late is nothing to parents who are busy with something else.</summary>
    [Fact]
    public void ALateListLeavesParentsWhereTheyAre()
    {
        OpenHome(HomeViewType.GlobalParentView);
        Tap("ParentSettings");
        TakeLateList();
        Assert.NotNull(Find("ParentEnd"));
        Home!.ViewManager.homeDataInfo.OnNext(HomeViewType.TermsConditionsConsent);
        Tap("AgreeText");
        TakeLateList();
        Tap("Start");
        Until(static () => Data.homeDataInfo.homeViewType == HomeViewType.HomeMain);
    }

    [Fact]
    public void AFriendInvitesWhoeverComesBackAfterAWhile()
    {
        OpenHome();
        Home!.ViewManager.homeDataInfo.OnNext(HomeViewType.HomeAllView);
        Step(70);
        Home.ViewManager.homeDataInfo.OnNext(HomeViewType.HomeMain);
        UntilSaid("ShelfInvitation");
    }

    [Fact]
    public void AfterTheDaysPresentTheChildHearsThatThisIsAllForToday()
    {
        var day = Data.CurriculumListDataInfo!.GetLectures().Take(3).ToArray();
        foreach (var lecture in day)
            Finish(lecture);
        Data.SetCurrentSceneData(day[^1]);
        Data.FinishedDay = 1;
        OpenHome(HomeViewType.Curriculum);
        UntilSaid("HomeMain_CurriculumView_2");
    }

    [Fact]
    public void WhoeverIsDoneForTodayIsNotAskedToPlayOn()
    {
        foreach (var lecture in Data.CurriculumListDataInfo!.GetLectures().Take(3))
            Finish(lecture);
        OpenHome();
        UntilSaid("HomeMain_CurriculumView_2");
        Until(static () => !SoundManager.Instance.IsPlayingNar, 10);
        Assert.False(Game.StepUntil(static () => SoundManager.Instance.IsPlayingNar, 60));
    }

    /// <summary>Whoever left in the middle of the tour sees it when the first page shows again.</summary>
    [Fact]
    public void TheTourWaitsForAChildThatWentElsewhere()
    {
        OpenHome(HomeViewType.HomeAllView, knowsHome: false);
        Assert.False(Page.IsExplaining);
        Home!.ViewManager.homeDataInfo.OnNext(HomeViewType.HomeMain);
        Until(() => Page.IsExplaining, 3);
    }

    private void GoOnFromTheCelebration()
    {
        Tap(Icons.Confirm.Name);
        Tap("All");
        Assert.Equal(HomeViewType.HomeAllView, Data.homeDataInfo.homeViewType);
    }

    private void TakeLateList()
    {
        ((Subject<Unit>)Data.ListsRefreshed).OnNext(Unit.Default);
        Step(0.5f);
    }
}
