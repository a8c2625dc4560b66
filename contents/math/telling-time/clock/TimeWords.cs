namespace Tovana.Contents.Math.Clocks;

/// <summary>Times as they are read: "four o'clock", "four thirty".</summary>
public static class TimeWords
{
    /// <param name="time">The minutes since midnight.</param>
    public static string Of(int time)
    {
        var (hour, minute) = HourAndMinute(time);
        return $"{NumberWords.Of(hour)} {(minute == 0 ? "o'clock" : minute < 10 ? $"oh {NumberWords.Of(minute)}" : NumberWords.Of(minute))}";
    }

    /// <summary>The hour from 1 to 12, and the minute.</summary>
    public static (int Hour, int Minute) HourAndMinute(int time)
    {
        var onDial = TurningClock.OnDial(time);
        return (onDial < TurningClock.Hour ? 12 : onDial / TurningClock.Hour, onDial % TurningClock.Hour);
    }
}
