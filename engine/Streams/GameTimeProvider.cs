namespace Tovana.Engine;

/// <summary>Gives streams the clock of the game that runs on the thread.</summary>
public sealed class GameTimeProvider : TimeProvider
{
    private readonly Func<Clock, double> _time;

    private GameTimeProvider(Func<Clock, double> time) => _time = time;

    /// <summary>Scaled time: a pause stops its timers, too. Streams use it unless they are told otherwise.</summary>
    public static TimeProvider Scaled { get; } = new GameTimeProvider(static clock => clock.Time);

    /// <summary>Real time, which goes on in a pause.</summary>
    public static TimeProvider Real { get; } = new GameTimeProvider(static clock => clock.RealTime);

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override long GetTimestamp() =>
        Game.IsRunning ? (long)(_time(Game.Current.Clock) * TimeSpan.TicksPerSecond) : System.GetTimestamp() * TimeSpan.TicksPerSecond / System.TimestampFrequency;

    public override DateTimeOffset GetUtcNow() =>
        Game.IsRunning ? new DateTimeOffset(Game.Current.Clock.Now.ToUniversalTime()) : System.GetUtcNow();

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
        new GameTimer(Game.Current, _time, callback, state).Started(dueTime, period);
}
