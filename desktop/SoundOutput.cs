namespace Tovana.Desktop;

/// <summary>
/// The loudspeaker or headphones of this computer. They may be plugged in, or the system's sound may begin anew, while the app is open; until then
/// the game plays on silently.
/// </summary>
internal sealed class SoundOutput : IDisposable
{
    private const double SecondsBetweenLooks = 5;

    /// <summary>How many samples a device keeps for itself: few, so that a touch is heard at once, and more on a computer that is too busy for that.</summary>
    private const int FewFrames = 1024, ManyFrames = 4096;

    /// <summary>A single delay may come from anything, and to open the device anew is heard, too.</summary>
    private const int MostDelays = 2;

    private readonly Game _game;
    private Loudspeaker? _speaker;
    private Task<Loudspeaker?>? _change;
    private double _nextLook;
    private volatile bool _rests;
    private int _frames = FewFrames;

    public SoundOutput(Game game)
    {
        _game = game;
        _speaker = Loudspeaker.Open(game.Sound, _frames);
        if (_speaker is null)
            game.Log.Warning($"No sound: {SDL.SDL3.SDL_GetError()}");
    }

    /// <summary>Looks now and then whether there is a device; call it in each frame.</summary>
    public void Follow()
    {
        if (_change is { IsCompleted: true } change)
            (_speaker, _change) = (change.Result, null);
        if (_change is not null || _game.Clock.RealTime < _nextLook)
            return;
        _nextLook = _game.Clock.RealTime + SecondsBetweenLooks;
        var isLate = _speaker?.Delays > MostDelays && _frames < ManyFrames;
        if (_speaker is not null && !isLate && !Loudspeaker.IsGone)
            return;
        if (isLate)
            _frames *= 2;
        // A device that stalls lets nobody go before it goes on: the child must not wait for that.
        var (before, frames) = (_speaker, _frames);
        _speaker = null;
        _change = Task.Run(() =>
        {
            before?.Dispose();
            var speaker = Loudspeaker.Open(_game.Sound, frames);
            if (_rests)
                speaker?.Pause();
            return speaker;
        });
    }

    /// <inheritdoc cref="Loudspeaker.MakeAhead"/>
    public void MakeAhead(float seconds) => _speaker?.MakeAhead(seconds);

    /// <summary>Holds every sound where it is.</summary>
    public void Pause()
    {
        _rests = true;
        _speaker?.Pause();
    }

    public void Resume()
    {
        _rests = false;
        _speaker?.Resume();
    }

    public void Dispose()
    {
        _speaker?.Dispose();
        _speaker = null;
    }
}
