namespace Tovana.Engine;

/// <summary>
/// Waits that keep to the game's clock. One that is cancelled ends its caller, too; whoever has something to do then asks it
/// <see cref="WaitExtensions.Quietly"/>.
/// No wait ends in the frame in which it began, except those for the end of a frame or a fixed step.
/// </summary>
public static class Wait
{
    /// <summary>Until the next frame.</summary>
    public static Task NextFrame(CancellationToken token = default) => Frames(1, token);

    /// <summary>Until this many frames later.</summary>
    public static Task Frames(int count, CancellationToken token = default)
    {
        var clock = Game.Current.Clock;
        var end = clock.Frame + Math.Max(1, count);
        return Queue(Phase.Waits, () => clock.Frame >= end, token);
    }

    /// <summary>Until the first frame in which this many seconds of scaled time have passed.</summary>
    public static Task Seconds(float seconds, CancellationToken token = default)
    {
        var clock = Game.Current.Clock;
        var end = clock.Time + seconds;
        return Queue(Phase.Waits, () => clock.Time >= end - WaitQueue.Tolerance, token);
    }

    /// <summary>The same in real time, which a pause does not stop.</summary>
    public static Task RealSeconds(float seconds, CancellationToken token = default)
    {
        var clock = Game.Current.Clock;
        var end = clock.RealTime + seconds;
        return Queue(Phase.Waits, () => clock.RealTime >= end - WaitQueue.Tolerance, token);
    }

    /// <summary>Until the condition holds; it is tested once a frame.</summary>
    public static Task Until(Func<bool> condition, CancellationToken token = default) => Queue(Phase.Waits, condition, token);

    /// <summary>As long as the condition holds; it is tested once a frame.</summary>
    public static Task While(Func<bool> condition, CancellationToken token = default) => Queue(Phase.Waits, () => !condition(), token);

    /// <summary>Until after the next physics step.</summary>
    public static Task FixedStep(CancellationToken token = default) => Queue(Phase.Fixed, static () => true, token);

    /// <summary>Until this frame has been drawn; asked after that, until the next one has.</summary>
    public static Task EndOfFrame(CancellationToken token = default) => Queue(Phase.End, static () => true, token);

    /// <summary>Until the next frame has been drawn, wherever it is asked.</summary>
    public static Task EndOfNextFrame(CancellationToken token = default)
    {
        var clock = Game.Current.Clock;
        var asked = clock.Frame;
        return Queue(Phase.End, () => clock.Frame > asked, token);
    }

    private static Task Queue(Phase phase, Func<bool> isDue, CancellationToken token) =>
        Game.Current.Waits.Add(phase, isDue, token);
}
