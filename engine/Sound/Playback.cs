namespace Tovana.Engine;

/// <summary>
/// One sound that plays. The game's thread says what it wants by single values; the thread that mixes moves it on,
/// so neither ever waits for the other.
/// </summary>
public sealed class Playback
{
    /// <summary>Per sample, the share of the way to the wanted volume: about 20 ms for the whole of it, so nothing clicks.</summary>
    private const float Smoothing = 0.005f;
    private const float Silence = 0.0005f;

    private volatile float _volume = 1;
    private volatile float _pitch = 1;
    private volatile bool _loops;
    private volatile bool _isPaused;
    private volatile bool _isStopped;
    private volatile bool _hasEnded;
    private double _position;

    // What was heard beyond the position while a pause or a stop faded out.
    private double _overrun;
    private float _gain = -1;

    internal Playback(SoundClip clip, SoundRole role, double start = 0) =>
        (Clip, Role, _position) = (clip, clip.IsSpeech ? SoundRole.Voice : role, start);

    public SoundClip Clip { get; }

    /// <summary>What it is for. Speech is a voice wherever it is played.</summary>
    public SoundRole Role { get; }

    /// <summary>Whether it is over, at its end or because somebody stopped it.</summary>
    public bool HasEnded => _hasEnded || _isStopped;

    /// <summary>Whether it goes on now.</summary>
    public bool IsPlaying => !_isPaused && !HasEnded;

    /// <summary>The moment it has reached, in moments of its clip.</summary>
    public double Position => Volatile.Read(ref _position);

    internal float Volume { get => _volume; set => _volume = Math.Max(0, value); }
    internal float Pitch { set => _pitch = Math.Max(0, value); }
    internal bool Loops { set => _loops = value; }
    internal bool IsPaused { get => _isPaused; set => _isPaused = value; }

    /// <summary>When it was first mixed, in moments of the mixer.</summary>
    internal long Began { get; set; }

    /// <summary>Whether the mixer has nothing more to do with it.</summary>
    internal bool IsDone { get; private set; }

    internal void Stop() => _isStopped = true;

    /// <summary>Copies what is heard from now on, as loud as it is, from the first channel.</summary>
    internal void CopyTo(Span<float> samples)
    {
        if (Clip.IsAwaited)
            return;
        var (from, position) = (Clip.Reader, (int)Position);
        for (var i = 0; i < samples.Length && position + i < Clip.Frames; i++)
            samples[i] = from[(position + i) * Clip.Channels] * _volume;
    }

    /// <summary>Moves on by this many moments of the mixer without a sound.</summary>
    internal void Skip(int frames)
    {
        if (IsPlaying)
            MoveTo(_position + (frames * Step()));
        _gain = IsPlaying ? _volume : 0;
        IsDone = HasEnded;
    }

    /// <summary>Adds its sound to the mix, at this share of its volume, and moves on.</summary>
    internal void Mix(Span<float> stereo, float share)
    {
        var (plays, step) = (IsPlaying && !Clip.IsAwaited, Step());
        if (_gain < 0)
            _gain = plays && _position == 0 ? _volume * share : 0;
        if (plays)
            _overrun = 0;
        else if (_gain < Silence)
        {
            IsDone = HasEnded;
            return;
        }
        var from = _position + _overrun;
        AddTo(stereo, from, step, plays ? _volume * share : 0);
        if (plays)
            MoveTo(from + (stereo.Length / 2 * step));
        else
            _overrun += stereo.Length / 2 * step;
        IsDone = _hasEnded;
    }

    private double Step() => (double)_pitch * Clip.Rate / SoundClip.StandardRate;

    private void MoveTo(double position)
    {
        if (position >= Clip.Frames)
        {
            _hasEnded = !_loops || Clip.Frames == 0;
            position = _hasEnded ? Clip.Frames : position % Clip.Frames;
        }
        Volatile.Write(ref _position, position);
    }

    private void AddTo(Span<float> stereo, double position, double step, float volume)
    {
        var (samples, loops) = (Clip.Reader, _loops);
        for (var i = 0; i < stereo.Length; i += 2, position += step)
        {
            if (position >= Clip.Frames)
            {
                if (!loops || Clip.Frames == 0)
                {
                    _gain = 0;
                    return;
                }
                position %= Clip.Frames;
            }
            _gain += (volume - _gain) * Smoothing;
            var left = Between(samples, position, 0, loops);
            stereo[i] += left * _gain;
            stereo[i + 1] += (Clip.Channels == 1 ? left : Between(samples, position, 1, loops)) * _gain;
        }
    }

    /// <summary>The sound at any point between two moments, on a smooth curve through its neighbours.</summary>
    private float Between(in SampleReader samples, double position, int channel, bool loops)
    {
        var moment = (int)position;
        var t = (float)(position - moment);
        if (t == 0)
            return samples[(moment * Clip.Channels) + channel];
        var (a, b) = (Neighbour(samples, moment - 1, channel, loops), Neighbour(samples, moment, channel, loops));
        var (c, d) = (Neighbour(samples, moment + 1, channel, loops), Neighbour(samples, moment + 2, channel, loops));
        return b + (0.5f * t * (c - a + (t * ((2 * a) - (5 * b) + (4 * c) - d + (t * ((3 * (b - c)) + d - a))))));
    }

    private float Neighbour(in SampleReader samples, int moment, int channel, bool loops)
    {
        if ((uint)moment >= (uint)Clip.Frames)
            moment = loops ? (moment + Clip.Frames) % Clip.Frames : Math.Clamp(moment, 0, Clip.Frames - 1);
        return samples[(moment * Clip.Channels) + channel];
    }
}
