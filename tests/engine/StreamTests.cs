using R3;

namespace Tovana.Engine.Tests;

public sealed class StreamTests : GameTests
{
    [Fact]
    public void TimersFollowTheGameAndStandStillWhileItIsPaused()
    {
        var (ticks, realTicks) = (0, 0);
        Observable.Interval(TimeSpan.FromSeconds(0.5)).Subscribe(_ => ticks++);
        Observable.Interval(TimeSpan.FromSeconds(0.5), GameTimeProvider.Real).Subscribe(_ => realTicks++);
        Run(1.05f);
        Assert.Equal((2, 2), (ticks, realTicks));

        Game.Clock.TimeScale = 0;
        for (var i = 0; i < 60; i++)
            Game.Step();
        Assert.Equal((2, 4), (ticks, realTicks));

        // The computer slept for an hour.
        Game.Step(3600);
        for (var i = 0; i < 20; i++)
            Game.Step();
        Assert.InRange(realTicks, 5, 6);
    }

    [Fact]
    public void AValueSetInsideItsOwnHandlerReachesEverybodyLast()
    {
        var value = new ObservableValue<int>(0);
        var heard = new List<int>();
        value.Subscribe(now => value.Value = now == 1 ? 2 : now);
        value.Subscribe(heard.Add);
        value.Value = 1;
        Assert.Equal([0, 1, 2], heard);
        Assert.Equal(2, value.Value);
    }

    [Fact]
    public void SeveralAwaitersOfOneSourceGoOnInTheFrameOfItsSetting()
    {
        var source = new TaskCompletionSource();
        var resumed = new List<long>();
        for (var i = 0; i < 3; i++)
            Await().Forget();
        Run(0.1f);
        var frame = Game.Clock.Frame + 1;
        Wait.NextFrame().ContinueWith(_ => source.SetResult(), TaskContinuationOptions.ExecuteSynchronously);
        Run(0.1f);
        Assert.Equal([frame, frame, frame], resumed);

        async Task Await()
        {
            await source.Task;
            resumed.Add(Game.Clock.Frame);
        }
    }

    [Fact]
    public void EndsOfFrames()
    {
        Game.Step();
        var asked = Game.Clock.Frame + 1;
        var ends = new List<long>();
        Observe().Forget();
        Run(0.1f);
        Assert.Equal([asked, asked + 1, asked + 2], ends);

        async Task Observe()
        {
            await Wait.NextFrame();
            await Wait.EndOfFrame();
            ends.Add(Game.Clock.Frame);
            await Wait.EndOfFrame();
            ends.Add(Game.Clock.Frame);
            await Wait.EndOfNextFrame();
            ends.Add(Game.Clock.Frame);
        }
    }
}
