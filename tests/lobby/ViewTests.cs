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
}
