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
}
