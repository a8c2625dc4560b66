namespace Tovana.Engine;

/// <summary>All that plays animations: skeletons, clips, timelines.</summary>
public sealed class AnimationList
{
    /// <summary>However many figures there are, each new one falls between the others.</summary>
    private const float BetweenBeats = 0.381966f;

    private readonly Log _log;
    private readonly List<IAnimated?> _all = [];
    private int _beats;

    internal AnimationList(Log log) => _log = log;

    /// <summary>The <see cref="Skeleton.Beat"/> of another figure.</summary>
    internal float NextBeat() => _beats++ * BetweenBeats % 1;

    internal void Set(IAnimated animated, bool isRunning)
    {
        if (isRunning)
            _all.Add(animated);
        else
            _all[_all.IndexOf(animated)] = null;
    }

    internal void Advance(Clock clock) => ForEach(clock, static (animated, clock) =>
    {
        var seconds = animated.IsUnscaled ? clock.RealStep : clock.Step;
        if (seconds > 0)
            animated.Advance(seconds);
    });

    /// <summary>Poses what was set or woken since.</summary>
    internal void Arrange() => ForEach<Clock?>(null, static (animated, _) => animated.Arrange());

    private void ForEach<T>(T clock, Action<IAnimated, T> action)
    {
        // What comes to the list meanwhile begins in the next frame.
        var count = _all.Count;
        for (var i = 0; i < count; i++)
        {
            if (_all[i] is not { } animated)
                continue;
            try
            {
                action(animated, clock);
            }
            catch (Exception error)
            {
                _log.Exception(error, animated.ToString());
            }
        }
        _all.RemoveAll(static animated => animated is null);
    }
}
