namespace Tovana.Engine;

/// <summary>The game's only clock. Everything that waits, moves, sounds or is random keeps to it.</summary>
public sealed class Clock(DateTime startTime)
{
    /// <summary>What a frame counts at most in scaled time, so that a hitch does not make everything jump.</summary>
    public const float LongestStep = 0.1f;

    private DateTime _start = startTime;
    private TimeSpan _ahead, _missed;
    private float _fixedRest;

    /// <summary>How fast scaled time runs; 0 is a pause.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>The length of a physics step in scaled seconds; at 0 there are none.</summary>
    public float FixedStep { get; set; } = 0.02f;

    /// <summary>Seconds of scaled time in this frame.</summary>
    public float Step { get; private set; }

    /// <summary>Seconds of real time in this frame.</summary>
    public float RealStep { get; private set; }

    /// <summary>Seconds of scaled time since the start.</summary>
    public double Time { get; private set; }

    /// <summary>Seconds of real time since the start.</summary>
    public double RealTime { get; private set; }

    /// <summary>The number of this frame; the first is 1.</summary>
    public long Frame { get; private set; }

    /// <summary>The date and time of day.</summary>
    public DateTime Now => _start.AddSeconds(RealTime);

    /// <summary>The same as the computer shows it: earlier, where its clock was set back since the start.</summary>
    public DateTime Shown => Now - _ahead;

    /// <summary>By how much somebody has set the computer's clock beyond the time that has passed.</summary>
    public TimeSpan Leapt { get; private set; }

    /// <summary>
    /// Goes on to what the computer's clock shows: while the computer slept there were no frames. It never goes back, so that a limit
    /// isn't lifted by setting that clock.
    /// </summary>
    /// <param name="shown">What it shows.</param>
    /// <param name="passed">All the time since the start, asleep or not. Without it whatever is missing was slept through.</param>
    public void CatchUp(DateTime shown, TimeSpan? passed = null)
    {
        // Also where the clock was ahead the next morning comes.
        var missed = passed is { } all ? all - TimeSpan.FromSeconds(RealTime) : _missed;
        if (missed > _missed)
            (_start, _missed) = (_start + (missed - _missed), missed);
        if (shown > Now)
        {
            Leapt += passed is null ? default : shown - Now;
            _start += shown - Now;
        }
        _ahead = Now - shown;
    }

    internal void Advance(float seconds)
    {
        Frame++;
        RealStep = Math.Max(0, seconds);
        Step = Math.Min(RealStep, LongestStep) * TimeScale;
        RealTime += RealStep;
        Time += Step;
        _fixedRest += Step;
    }

    internal bool TakeFixedStep()
    {
        // A hair of tolerance: three steps of 1/60 s are 0.05 s, whatever the rounding says.
        if (FixedStep <= 0 || TimeScale <= 0 || _fixedRest < FixedStep - 1e-5f)
            return false;
        _fixedRest = Math.Max(0, _fixedRest - FixedStep);
        return true;
    }
}
