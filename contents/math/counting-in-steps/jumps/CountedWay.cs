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

    /// <summary>Whether a touch would only count on.</summary>
    /// <param name="ahead">How many stones ahead it is.</param>
    /// <param name="most">So many are there to count, at most.</param>
    public bool CanGoOn(int ahead, int most) => (ahead == _counted + 1 || (ahead == 1 && _counted > 1)) && ahead <= most;

    /// <summary>Counts on with what was touched, and says its number.</summary>
    /// <returns>How long that takes.</returns>
    public float GoOn(int ahead, Node touched)
    {
        _counted = ahead;
        _touches++;
        touched.Pulse(1.1f);
        return SpokenNumber.Say(ahead);
    }

    /// <summary>Counts on, and waits whether the child does so, too; false if it does, or has been told the task again.</summary>
    public async Task<bool> HasStopped(int ahead, Node touched, CancellationToken token)
    {
        var seconds = GoOn(ahead, touched);
        var touches = _touches;
        await Wait.Seconds(seconds + ThinkSeconds, token);
        return touches == _touches && !SoundManager.Instance.IsPlayingNar;
    }
}
