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
    private readonly Lock _turn = new();
    private Loudspeaker? _speaker;
    private Thread? _change;
    private double _nextLook;
    private bool _rests;

    public SoundOutput(Game game)
    {
        _game = game;
        _speaker = Loudspeaker.Open(game.Sound, Frames);
        if (_speaker is null)
            game.Log.Warning($"No sound: {SDL.SDL3.SDL_GetError()}");
    }

    /// <summary>How many samples the device is asked to keep.</summary>
    public int Frames { get; private set; } = FewFrames;

    /// <summary>Looks now and then whether there is a device; call it in each frame.</summary>
    public void Follow()
    {
        if (_change is { IsAlive: true } || _game.Clock.RealTime < _nextLook)
            return;
        _nextLook = _game.Clock.RealTime + SecondsBetweenLooks;
        var isLate = _speaker?.Delays > MostDelays && Frames < ManyFrames;
        if (_speaker is not null && !isLate && !Loudspeaker.IsGone)
            return;
        if (isLate)
            Frames *= 2;
        // One that hangs lets nobody go before it goes on: the child must not wait for that.
        var before = _speaker;
        _speaker = null;
        _change = new Thread(() => Replace(before)) { Name = "Sound device", IsBackground = true };
        _change.Start();
    }

    /// <inheritdoc cref="Loudspeaker.MakeAhead"/>
    public void MakeAhead(float seconds) => _speaker?.MakeAhead(seconds);

    /// <summary>Holds every sound where it is.</summary>
    public void Pause()
    {
        lock (_turn)
        {
            _rests = true;
            _speaker?.Pause();
        }
    }

    public void Resume()
    {
        lock (_turn)
        {
            _rests = false;
            _speaker?.Resume();
        }
    }

    public void Dispose()
    {
        _change?.Join(Loudspeaker.Patience);
        _speaker?.Dispose();
    }

    private void Replace(Loudspeaker? before)
    {
        before?.Dispose();
        var speaker = Loudspeaker.Open(_game.Sound, Frames);
        lock (_turn)
        {
            if (_rests)
                speaker?.Pause();
            _speaker = speaker;
        }
    }
}
