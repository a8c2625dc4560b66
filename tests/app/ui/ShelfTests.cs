using Tovana.Common.Script.Manager.Home;

namespace Tovana.App.Tests;

public sealed class ShelfTests : RunningApp
{
    private static SoundManager Sound => SoundManager.Instance;

    /// <summary>A child who can't read hears what to do, and why a card doesn't open.</summary>
    [Fact]
    public void TheShelfCanBeUsedWithoutReading()
    {
        GameMainManager.Instance.NextScene(GameDataManager.Instance.homeDataInfo);
        Assert.True(Game.StepUntil(static () => Sound is { IsPlayingNar: true, IsPlayingBGM: true }));
        Assert.True(Game.StepUntil(static () => !Sound.IsPlayingNar));

        var card = Game.Scenes.Find<LectureShelf>()!.Node.FindAll<Button>(Among.Active).First(static button => button.Node.Name.StartsWith("card", StringComparison.Ordinal));
        Tap(Game.Screen.MainCamera!.WorldToScreen(card.Node.Position));
        Assert.True(Sound.IsPlayingNar);

        // Nobody is invited for ever: the child may have gone to eat.
        Step(90);
        Assert.False(Sound.IsPlayingNar);
    }

    /// <summary>Then nothing counts as a failure.</summary>
    [Theory]
    [InlineData(1), InlineData(20), InlineData(50), InlineData(80)]
    public void TheAppCanBeClosedWhileTheShelfLoads(int frames)
    {
        GameMainManager.Instance.NextScene(GameDataManager.Instance.homeDataInfo);
        Step(frames / 60f);
    }

    /// <summary>However the window is shaped later, no card is out of reach or below a button.</summary>
    [Theory]
    [InlineData(1024, 768), InlineData(500, 690), InlineData(1920, 700)]
    public void TheShelfFollowsTheWindow(int width, int height)
    {
        GameMainManager.Instance.NextScene(GameDataManager.Instance.homeDataInfo);
        Assert.True(Game.StepUntil(static () => Sound.IsPlayingNar));
        Game.Screen.SetWindow(width, height);
        Step(0.2f);
        var buttons = Game.Scenes.Find<LectureShelf>()!.Node.FindAll<Button>(Among.Active).ToLookup(static button => button.Node.Name.StartsWith("card", StringComparison.Ordinal), button =>
            button.Node.Rect!.WorldCorners.Select(corner => Game.Screen.MainCamera!.WorldToScreen(corner)).ToArray());
        Assert.InRange(buttons[true].First().Min(static corner => corner.X), 0, Game.Screen.Width / 4);
        Assert.True(buttons[false].SelectMany(static button => button).Min(static corner => corner.Y) >= buttons[true].First().Max(static corner => corner.Y));
    }
}
