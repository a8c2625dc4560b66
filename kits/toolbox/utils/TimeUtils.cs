namespace Tovana.Common.Utils;

/// <summary>The time of day as a number.</summary>
public static class TimeUtils
{
    /// <summary>Since the beginning of 1970, in UTC.</summary>
    public static double SystemTimeInMilliseconds => (Game.Current.Clock.Now.ToUniversalTime() - DateTime.UnixEpoch).TotalMilliseconds;
}
