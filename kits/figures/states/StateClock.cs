/*
 * Counts down the seconds left for each event of a state and calls it at 0 or below.
 */
namespace Tovana.Modules.Common.Wendo;

/// <summary>Lets happen what a state brings now and then.</summary>
internal sealed class StateClock(DrissoStateEvent[] events)
{
    private readonly float[] _left = [.. events.Select(static one => one.isInvokeStart ? 0 : one.NextTime)];

    public void Advance(float seconds)
    {
        for (var i = 0; i < events.Length; i++)
        {
            _left[i] -= seconds;
            if (_left[i] > 0)
                continue;
            // Drawn anew before the call; time past 0 isn't carried over.
            _left[i] = events[i].NextTime;
            events[i].call();
        }
    }
}
