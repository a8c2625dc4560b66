/*
 * Sends a figure off with Go and GoBy inside a Game that is stepped by hand, and checks its
 * facing, animation, sound and place on the way and afterwards. The constructor enters the game
 * before each case, and Dispose leaves that scope before the game itself is disposed. A test
 * starts the walk as a task, steps the game, and looks at the figure in between.
 */
namespace Tovana.Stock.Tests;

public sealed class StepTests : IDisposable
{
    private readonly Game _game = new();
    private readonly Game.Scope _here;

    public StepTests() => _here = _game.Enter();

    public void Dispose()
    {
        _here.Dispose();
        _game.Dispose();
    }

    /// <summary>
    /// The last value is the ScaleX of the skeleton alone. On a node scaled by -1 it must be -1 for
    /// a way to the right, as -1 * -1 = 1. The way by (-20, 300) leads mostly upwards and does not
    /// turn the figure.
    /// </summary>
    [Theory]
    [InlineData(-300, 0, 1, -1), InlineData(300, 0, -1, -1), InlineData(300, 100, 1, 1), InlineData(-20, 300, 1, 1)]
    public void WhoeverGoesLooksThereAndIsHeardAndThenAllIsAsBefore(float x, float y, float size, float looks)
    {
        var bimo = new Node("bimo") { LocalScale = new(size, 1, 1) }.Add<SkeletonRenderer>(figure => figure.Data = Cast.Bimo);
        var heard = new List<Playback>();
        _game.Sound.Started += heard.Add;
        var way = bimo.Go(new(x, y, 0), Gait.Run, CancellationToken.None);
        // The condition is never true, so this just lets 0.3 s pass.
        _game.StepUntil(static () => false, 0.3f);
        Assert.Equal((looks, true, "run"), (bimo.Skeleton.ScaleX, Assert.Single(heard).IsPlaying, bimo.State.Current()!.Name));
        Assert.True(_game.StepUntil(() => way.IsCompleted, 1));
        _game.Step();
        Assert.Equal((new Vector3(x, y, 0), 1, "idle", true), (bimo.Node.Position, bimo.Skeleton.ScaleX, bimo.State.Current()!.Name, heard[0].HasEnded));
    }

    [Fact]
    public async Task WhoeverIsCalledAwayIsNoLongerHeardAndWhatItDoesOnArrivalStays()
    {
        var bimo = new Node("bimo").Add<SkeletonRenderer>(figure => figure.Data = Cast.Bimo);
        var heard = new List<Playback>();
        _game.Sound.Started += heard.Add;
        using var leaving = new CancellationTokenSource();
        var way = bimo.GoBy(300, Gait.Walk, leaving.Token);
        _game.StepUntil(static () => false, 0.3f);
        leaving.Cancel();
        _game.Step();
        Assert.True(heard[0].HasEnded);
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => way);
        way = bimo.GoBy(100, Gait.Walk, CancellationToken.None, seconds: 0.2f);
        _game.Step();
        // Set while the figure is still under way, so its arrival must not put idle over it.
        bimo.State.Set(0, "greeting");
        Assert.True(_game.StepUntil(() => way.IsCompleted, 0.3f));
        Assert.Equal("greeting", bimo.State.Current()!.Name);
    }
}
