namespace Tovana.Engine;

/// <summary>Gives streams the clock of the game that runs on the thread, so a pause stops their timers, too.</summary>
internal sealed class GameTimeProvider : TimeProvider
{
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override long GetTimestamp() =>
        Game.IsRunning ? (long)(Game.Current.Clock.Time * TimeSpan.TicksPerSecond) : System.GetTimestamp() * TimeSpan.TicksPerSecond / System.TimestampFrequency;

    public override DateTimeOffset GetUtcNow() =>
        Game.IsRunning ? new DateTimeOffset(Game.Current.Clock.Now.ToUniversalTime()) : System.GetUtcNow();

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
        new GameTimer(Game.Current, callback, state).Started(dueTime, period);
}
