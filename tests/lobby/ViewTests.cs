namespace Tovana.Lobby.Tests;

public sealed class ViewTests : RunningLobby
{
    /// <summary>Every view opens, fits each shape of window, and the key for leaving leads back, step by step.</summary>
    [Fact]
    public void EveryViewCanBeOpenedAndLeft()
    {
        OpenHome();
        foreach (var type in Enum.GetValues<HomeViewType>().Except([HomeViewType.HomeMain, HomeViewType.Login, HomeViewType.TermsConditionsConsent]))
        {
            Home!.ViewManager.homeDataInfo.OnNext(type);
            Until(() => Home.ViewManager.CurrentUIView is HomeMain_View { ViewStateReactiveProperty.CurrentValue: EViewState.Shown } view && view.viewType == type);
            Assert.Single(Home.ViewManager.Views, static view => view.Node.IsActive);
            foreach (var shape in new[] { 0.7f, 4 / 3f, 20 / 9f })
            {
                Game.Screen.FixAspect(shape);
                Step(0.1f);
            }
            while (Data.homeDataInfo.homeViewType != HomeViewType.HomeMain)
            {
                Game.Input.Press(Key.Escape);
                Step(0.1f);
                Game.Input.Release(Key.Escape);
                Step(0.5f);
            }
        }
    }

    /// <summary>Views that lie on each other come and go from the top; one that is wanted again while it is still being set up appears.</summary>
    [Fact]
    public void ViewsLieOnEachOther()
    {
        var pages = new Node("pages").Add<StackUINavigation>();
        var told = new List<KeyViewStatePair>();
        pages.ViewStateChangeObservable.Subscribe(told.Add);
        var (first, second) = (AddPage("first"), AddPage("second"));
        Assert.Equal(first, pages.GetUIView(AddPage("first").Identifier));
        pages.ShowAsync("first").Forget();
        pages.ShowAsync("second").Forget();
        pages.ShowAsync("nothing").Forget();
        Assert.Equal([new("first", EViewState.Hidden), new("second", EViewState.Hidden), new("first", EViewState.Shown), new("second", EViewState.Shown)], told);
        pages.Hide();
        Assert.Equal((first, true, false), (pages.CurrentUIView, first.Node.IsActive, second.Node.IsActive));
        Assert.True(pages.UnRegisterUIView(second));
        second.ShowAsync().Forget();
        Assert.Equal(5, told.Count);

        first.Hide();
        first.Ready = new();
        var shown = first.ShowAsync();
        first.Hide();
        first.ShowAsync().Forget();
        first.Ready.SetResult();
        Until(() => shown.IsCompleted);
        Assert.Equal((true, EViewState.Shown), (first.Node.IsActive, first.ViewStateReactiveProperty.CurrentValue));

        Page AddPage(string name)
        {
            var page = new Node(name, pages.Node).Add<Page>();
            pages.RegisterUIView(page);
            return page;
        }
    }

    /// <summary>However long the words of a language are, what stands side by side on a tablet's screen doesn't overlap.</summary>
    [Theory]
    [InlineData(HomeViewType.HomeMain, "Title", "Levels", "More")]
    [InlineData(HomeViewType.GlobalParentView, "ParentAbout", "ParentSettings", "ChildrenPage")]
    public void LongWordsFindRoom(HomeViewType view, params string[] parts)
    {
        const string Long = "Nahrungsmittelunverträglichkeit";
        Game.Locales.Add(Locales.MainTable, "de-DE", static () => new[] { "HomeMore", "ParentAbout", "ParentSettings", "ParentChildren" }.ToDictionary(static key => key, static _ => Long));
        Game.Locales.Select("de-DE");
        Game.Screen.FixAspect(4 / 3f);
        OpenHome(view);
        Step(0.5f);
        var places = parts.Select(name => Home!.ViewManager.CurrentUIView!.Node.FindAll<UiRect>(Among.Active).First(part => part.Node.Name == name).WorldCorners).ToArray();
        Assert.All(places.Zip(places.Skip(1)), static pair => Assert.True(pair.First[2].X < pair.Second[0].X));
    }

    private new sealed class Page : UIView
    {
        public TaskCompletionSource Ready { get; set; } = Done();

        public override string Identifier => Node.Name;

        protected override Task SetUp() => Ready.Task;

        private static TaskCompletionSource Done()
        {
            var done = new TaskCompletionSource();
            done.SetResult();
            return done;
        }
    }
}
