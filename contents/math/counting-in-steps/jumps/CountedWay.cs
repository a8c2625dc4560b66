namespace Tovana.Contents.Math.Jumps;

/// <summary>Whoever touches one stone after the other, from the next one on, counts them: that is an answer only when the child stops there.</summary>
public sealed class CountedWay
{
    private const float ThinkSeconds = 2;

    private int _counted, _touches;

    public bool IsBegun => _counted > 0;

    /// <summary>Whatever the child does now, it has counted enough.</summary>
    public void End()
    {
        _counted = 0;
        _touches++;
    }

    /// <summary>Whether a touch only counts on. Then the number is heard, and what was touched swells.</summary>
    /// <param name="ahead">How many stones ahead it is.</param>
    /// <param name="step">How many there are to count.</param>
    public bool GoesOn(int ahead, int step, Node touched)
    {
        // Whoever has lost count may begin again.
        if ((ahead != _counted + 1 && (ahead != 1 || _counted < 2)) || ahead >= step)
            return false;
        _counted = ahead;
        _touches++;
        touched.Pulse(1.1f);
        return true;
    }

    /// <summary>Says the number, and waits whether the child goes on from there; false if it does, or has been told the task again.</summary>
    public async Task<bool> HasStopped(CancellationToken token)
    {
        var touches = _touches;
        await Wait.Seconds(SpokenNumber.Say(_counted) + ThinkSeconds, token);
        return touches == _touches && !SoundManager.Instance.IsPlayingNar;
    }
}
