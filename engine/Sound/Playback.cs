namespace Tovana.Engine;

/// <summary>
/// One sound that plays. The game's thread says what it wants by single values; the thread that mixes moves it on,
/// so neither ever waits for the other.
/// </summary>
internal sealed class Playback(SoundClip clip, SoundRole role, double start = 0)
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
    private double _position = start;

    // What was heard beyond the position while a pause or a stop faded out.
    private double _overrun;
    private float _gain = -1;

    public SoundClip Clip => clip;
    public SoundRole Role => role;
    public float Volume { set => _volume = Math.Max(0, value); }
    public float Pitch { set => _pitch = Math.Max(0, value); }
    public bool Loops { set => _loops = value; }
    public bool IsPaused { get => _isPaused; set => _isPaused = value; }
    public bool HasEnded => _hasEnded || _isStopped;
    public bool IsPlaying => !_isPaused && !HasEnded;

    /// <summary>The moment it has reached, in moments of its clip.</summary>
    public double Position => Volatile.Read(ref _position);

    /// <summary>Whether the mixer has nothing more to do with it.</summary>
    public bool IsDone { get; private set; }

    public void Stop() => _isStopped = true;

    /// <summary>Copies what is heard from now on, as loud as it is, from the first channel.</summary>
    public void CopyTo(Span<float> samples)
    {
        var (from, position) = (clip.Samples, (int)Position);
        for (var i = 0; i < samples.Length && position + i < clip.Frames; i++)
            samples[i] = from[(position + i) * clip.Channels] * _volume;
    }

    /// <summary>Moves on by this many moments of the mixer without a sound.</summary>
    public void Skip(int frames)
    {
        if (IsPlaying)
            MoveTo(_position + (frames * Step()));
        _gain = IsPlaying ? _volume : 0;
        IsDone = HasEnded;
    }

    /// <summary>Adds its sound to the mix, at this share of its volume, and moves on.</summary>
    public void Mix(Span<float> stereo, float share)
    {
        var (plays, step) = (IsPlaying, Step());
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

    private double Step() => (double)_pitch * clip.Rate / SoundClip.StandardRate;

    private void MoveTo(double position)
    {
        if (position >= clip.Frames)
        {
            _hasEnded = !_loops || clip.Frames == 0;
            position = _hasEnded ? clip.Frames : position % clip.Frames;
        }
        Volatile.Write(ref _position, position);
    }

    private void AddTo(Span<float> stereo, double position, double step, float volume)
    {
        var (samples, loops) = (clip.Samples, _loops);
        for (var i = 0; i < stereo.Length; i += 2, position += step)
        {
            if (position >= clip.Frames)
            {
                if (!loops || clip.Frames == 0)
                {
                    _gain = 0;
                    return;
                }
                position %= clip.Frames;
            }
            _gain += (volume - _gain) * Smoothing;
            var left = Between(samples, position, 0, loops);
            stereo[i] += left * _gain;
            stereo[i + 1] += (clip.Channels == 1 ? left : Between(samples, position, 1, loops)) * _gain;
        }
    }

    /// <summary>The sound at any point between two moments, on a smooth curve through its neighbours.</summary>
    private float Between(float[] samples, double position, int channel, bool loops)
    {
        var moment = (int)position;
        var t = (float)(position - moment);
        if (t == 0)
            return samples[(moment * clip.Channels) + channel];
        var (a, b) = (Neighbour(samples, moment - 1, channel, loops), Neighbour(samples, moment, channel, loops));
        var (c, d) = (Neighbour(samples, moment + 1, channel, loops), Neighbour(samples, moment + 2, channel, loops));
        return b + (0.5f * t * (c - a + (t * ((2 * a) - (5 * b) + (4 * c) - d + (t * ((3 * (b - c)) + d - a))))));
    }

    private float Neighbour(float[] samples, int moment, int channel, bool loops)
    {
        if ((uint)moment >= (uint)clip.Frames)
            moment = loops ? (moment + clip.Frames) % clip.Frames : Math.Clamp(moment, 0, clip.Frames - 1);
        return samples[(moment * clip.Channels) + channel];
    }
}
