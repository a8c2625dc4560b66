using System.Diagnostics;
using System.Globalization;
using SDL;
using static SDL.SDL3;

namespace Tovana.Desktop;

/// <summary>
/// Plays what the mixer gives. A thread of its own makes that a little before the device takes it: a slow frame is never heard, nor a moment in
/// which all of the app stands still.
/// </summary>
internal sealed unsafe class Loudspeaker : IDisposable
{
    private const int Channels = 2, FrameBytes = Channels * sizeof(float);

    /// <summary>So much is made at once, in seconds: whoever waits for the first sounds gets them soon.</summary>
    private const float Piece = 0.01f;

    /// <summary>What a device takes at once, in seconds, when it doesn't tell.</summary>
    private const float UsualFetch = 0.023f;

    /// <summary>The shortest rest between two looks at what is left, in seconds.</summary>
    private const float LeastRest = 0.004f;

    /// <summary>So long one waits for a device that is to be closed.</summary>
    public static readonly TimeSpan Patience = TimeSpan.FromSeconds(1);

    private readonly Mixer _mixer;
    private readonly SDL_AudioStream* _stream;
    private readonly SoundReserve _reserve;
    private readonly LateFetches _late;
    private readonly float _fetched;
    private readonly Lock _making = new();
    private readonly ManualResetEventSlim _plays = new(true);
    private readonly Thread _thread;
    private readonly float[] _samples = new float[(int)(Piece * SoundClip.StandardRate) * Channels];
    private readonly Stopwatch _watch = Stopwatch.StartNew();
    private bool _isHeard;
    private long _made;
    private volatile bool _isOver;

    private Loudspeaker(Mixer mixer, SDL_AudioStream* stream)
    {
        _mixer = mixer;
        _stream = stream;
        SDL_AudioSpec format;
        int frames;
        _fetched = SDL_GetAudioDeviceFormat(SDL_GetAudioStreamDevice(stream), &format, &frames) && format.freq > 0 && frames > 0 ? (float)frames / format.freq : UsualFetch;
        (_reserve, _late) = (new SoundReserve(_fetched), new LateFetches(_fetched));
        _thread = new Thread(Play) { Name = "Sound", IsBackground = true, Priority = ThreadPriority.Highest };
        _thread.Start();
    }

    /// <inheritdoc cref="LateFetches.Count"/>
    public int Delays => _late.Count;

    /// <summary>Opens the standard device; null without one.</summary>
    /// <param name="mixer">What is heard.</param>
    /// <param name="frames">How many samples the device keeps for itself.</param>
    public static Loudspeaker? Open(Mixer mixer, int frames)
    {
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, frames.ToString(CultureInfo.InvariantCulture));
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_AUDIO))
            return null;
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Channels, freq = SoundClip.StandardRate };
        var stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, null, IntPtr.Zero);
        if (stream is not null && SDL_ResumeAudioStreamDevice(stream))
            return new Loudspeaker(mixer, stream);
        SDL_DestroyAudioStream(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        return null;
    }

    /// <summary>Whether no device is left that could sound: the system may have taken them all away.</summary>
    public static bool IsGone
    {
        get
        {
            int count;
            SDL_free(SDL_GetAudioPlaybackDevices(&count));
            return count == 0;
        }
    }

    private float Left => (float)SDL_GetAudioStreamQueued(_stream) / FrameBytes / SoundClip.StandardRate;

    /// <summary>How many samples the device has taken so far.</summary>
    private long Taken
    {
        get
        {
            lock (_making)
                return _made - (SDL_GetAudioStreamQueued(_stream) / FrameBytes);
        }
    }

    /// <summary>Makes so many seconds more than usual, because in a moment the whole app will stand still for a short time.</summary>
    public void MakeAhead(float seconds)
    {
        _late.Excuse(_watch.Elapsed.TotalSeconds);
        Make(_reserve.Seconds + seconds - Left);
    }

    /// <summary>Holds every sound where it is.</summary>
    public void Pause()
    {
        _plays.Reset();
        SDL_PauseAudioStreamDevice(_stream);
    }

    public void Resume()
    {
        SDL_ResumeAudioStreamDevice(_stream);
        _plays.Set();
    }

    /// <summary>Its own thread closes the device. One that hangs may take as long as it likes for that.</summary>
    public void Dispose()
    {
        _isOver = true;
        _plays.Set();
        if (_thread.Join(Patience))
            _plays.Dispose();
    }

    private void Play()
    {
        while (!_isOver)
        {
            // Often enough to see each time that the device takes something.
            SDL_DelayNS((ulong)(MathF.Max(LeastRest, MathF.Min(_reserve.Seconds - _fetched, _fetched) / 2) * 1e9f));
            _plays.Wait();
            _late.Look(_watch.Elapsed.TotalSeconds, Taken, _isHeard);
            Make(_reserve.Follow(Left, _isHeard));
        }
        SDL_DestroyAudioStream(_stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    private void Make(float seconds)
    {
        for (; seconds > 0; seconds -= Piece)
            lock (_making)
            {
                _mixer.Read(_samples);
                _isHeard = _samples.AsSpan().ContainsAnyExcept(0);
                fixed (float* first = _samples)
                    SDL_PutAudioStreamData(_stream, (IntPtr)first, _samples.Length * sizeof(float));
                _made += _samples.Length / Channels;
            }
    }
}
