namespace Tovana.Desktop;

/// <summary>Counts how often a device came so late for the next sounds that it had none left.</summary>
/// <param name="fetched">The seconds that it takes at once.</param>
internal sealed class LateFetches(float fetched)
{
    /// <summary>After so many seconds in time nobody speaks of what was before.</summary>
    private const double Forgotten = 60;

    /// <summary>So many seconds after a halt was announced all is in time again.</summary>
    private const double LongestHalt = 1;

    private double _lastLook, _lastFetch, _lastDelay, _halt = double.NegativeInfinity;
    private long _taken;
    private volatile int _count;

    /// <summary>How often that was lately.</summary>
    public int Count => _count;

    /// <summary>The app is about to stand still, and may keep the device waiting, too. May be called on any thread.</summary>
    public void Excuse(double time) => Volatile.Write(ref _halt, time);

    /// <summary>Call it at each look at what the device has taken.</summary>
    /// <param name="time">The seconds on any clock.</param>
    /// <param name="taken">All that it has taken so far.</param>
    /// <param name="isHeard">Whether anything sounds: nobody hears a hole in silence.</param>
    public void Look(double time, long taken, bool isHeard)
    {
        // Whoever stood still itself, as all of the app does while memory is tidied, doesn't know when the device came.
        var (isKnown, hasFetched) = (time - _lastLook < fetched && time - Volatile.Read(ref _halt) > LongestHalt, taken > _taken);
        (_lastLook, _taken) = (time, taken);
        if (time - _lastDelay > Forgotten)
            _count = 0;
        if (hasFetched && isKnown && isHeard && time - _lastFetch > 2 * fetched)
            (_count, _lastDelay) = (_count + 1, time);
        if (hasFetched || !isKnown)
            _lastFetch = time;
    }
}
