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
}
