namespace Tovana.Engine;

/// <summary>
/// Records into a clip that fills while the game runs, also in a pause. Without a device it hears silence, so that nobody waits
/// for a first sound that never comes.
/// </summary>
public sealed class Microphone : IDisposable
{
    private readonly float[] _heard = new float[4096];
    private IDisposable? _frames;
    private ISoundInput _input = null!;
    private SoundClip _clip = null!;
    private bool _loops;

    /// <summary>The names of all devices, the standard one first.</summary>
    public static IReadOnlyList<string> Devices => Game.Current.Services.Find<ISoundInput>()?.Devices ?? [];

    public bool IsRecording => _frames is not null;

    /// <summary>Whether a device records, and not only silence.</summary>
    public bool Hears { get; private set; }

    /// <summary>The moment of the clip that is heard next.</summary>
    public int Position { get; private set; }

    /// <summary>Begins a new recording of this many seconds; one that loops begins again at the start of its clip.</summary>
    public SoundClip Start(string device = "", bool loops = false, float seconds = 10, int rate = SoundClip.StandardRate)
    {
        Stop();
        (_loops, Position) = (loops, 0);
        _clip = new SoundClip("Microphone", new float[Math.Max(1, (int)(seconds * rate))], 1, rate);
        var input = Game.Current.Services.Find<ISoundInput>();
        Hears = input?.Start(device, rate) == true;
        _input = Hears ? input! : Silence(rate);
        _frames = Observable.EveryUpdate().Subscribe(_ => Listen());
        return _clip;
    }

    public void Stop()
    {
        if (IsRecording)
            Listen();
        End();
    }

    public void Dispose() => End();

    private static HeardSound Silence(int rate)
    {
        var silence = new HeardSound(new SoundClip("Silence", []));
        silence.Start("", rate);
        return silence;
    }

    private void Listen()
    {
        while (IsRecording && _input.Read(_heard) is var count and > 0)
            Keep(_heard.AsSpan(0, count));
    }

    private void Keep(ReadOnlySpan<float> heard)
    {
        foreach (var sample in heard)
        {
            if (Position == _clip.Frames)
            {
                if (!_loops)
                {
                    End();
                    return;
                }
                Position = 0;
            }
            _clip.Samples[Position++] = sample;
        }
    }

    private void End()
    {
        if (!IsRecording)
            return;
        _frames!.Dispose();
        _frames = null;
        _input.Stop();
    }
}
