namespace Tovana.Engine;

/// <summary>A timer that fires with the game's frames.</summary>
internal sealed class GameTimer(Game game, Func<Clock, double> time, TimerCallback callback, object? state) : ITimer
{
    private Lifetime _running = new();

    public GameTimer Started(TimeSpan dueTime, TimeSpan period)
    {
        Change(dueTime, period);
        return this;
    }

    public bool Change(TimeSpan dueTime, TimeSpan period)
    {
        _running.End(game.Log);
        _running = new Lifetime();
        if (dueTime != Timeout.InfiniteTimeSpan)
            Run(dueTime, period, _running.Token).Forget();
        return true;
    }

    public void Dispose() => _running.End(game.Log);

    public ValueTask DisposeAsync()
    {
        Dispose();
        return default;
    }

    private async Task Run(TimeSpan dueTime, TimeSpan period, CancellationToken token)
    {
        // Each due time counts from the one before it, so that a period does not drift with the frames. What a computer slept through is not made up for.
        var due = time(game.Clock) + dueTime.TotalSeconds;
        while (true)
        {
            await Wait.Until(() => time(game.Clock) >= due - WaitQueue.Tolerance, token);
            callback(state);
            if (period == Timeout.InfiniteTimeSpan)
                return;
            due = Math.Max(due + period.TotalSeconds, time(game.Clock));
        }
    }
}
