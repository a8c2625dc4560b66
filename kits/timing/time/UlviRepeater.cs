namespace Tovana.Modules.Ulvi.Common;

/// <summary>Does something every so many seconds while it plays. Its owner ticks it once a frame.</summary>
public sealed class UlviRepeater(float delay, Action func) : IDisposable
{
    private Action? _func = func;
    private float _delay = delay, _current;

    public bool playing { get; private set; }

    public void Start() => (_current, playing) = (0, true);

    public void Reset() => Start();

    public void Reset(float delay)
    {
        _delay = delay;
        Start();
    }

    public void Stop() => (_current, playing) = (0, false);

    public void Pause() => playing = false;

    /// <summary>Goes on from where it was.</summary>
    public void UnPause() => playing = true;

    public void Tick()
    {
        if (!playing)
            return;
        _current += Game.Current.Clock.Step;
        if (_current < _delay)
            return;
        // What was too long this time is too short the next.
        _current %= _delay;
        _func?.Invoke();
    }

    public void Dispose() => _func = null;
}
