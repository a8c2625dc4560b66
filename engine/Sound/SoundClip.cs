namespace Tovana.Engine;

/// <summary>
/// A piece of sound: samples from -1 to 1, the channels of one moment side by side. What was made or packed is kept as 16 bits, which
/// nobody hears and which takes half the room.
/// </summary>
public sealed class SoundClip
{
    private readonly Lock _making = new();
    private readonly Func<float[]>? _make;
    private readonly WeakReference<float[]> _unpacked = new([]);
    private volatile float[]? _samples;
    private volatile short[]? _packed;

    public SoundClip(string name, float[] samples, int channels = 1, int rate = StandardRate)
        : this(name, samples.Length / Math.Max(1, channels), channels, rate) => _samples = samples;

    /// <summary>
    /// A clip whose length is known before its sound: the samples are made when they are first asked for,
    /// and never in a simulated run to which nobody listens.
    /// </summary>
    public SoundClip(string name, int frames, Func<float[]> make, int channels = 1, int rate = StandardRate)
        : this(name, frames, channels, rate) => _make = make;

    private SoundClip(string name, int frames, int channels, int rate)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(channels, 1);
        ArgumentOutOfRangeException.ThrowIfLessThan(rate, 1);
        (Name, Frames, Channels, Rate) = (name, frames, channels, rate);
    }

    /// <summary>The rate at which the mixer plays; clips of another rate are converted while they play.</summary>
    public const int StandardRate = 44100;

    public string Name { get; }

    /// <summary>Who speaks it, when it is a spoken line; its name is the text.</summary>
    public string? Voice { get; private set; }

    public bool IsSpeech => Voice is not null;

    /// <summary>What it was mixed from, with the seconds at which each begins; empty for a single sound.</summary>
    public IReadOnlyList<(float Time, SoundClip Clip)> Parts { get; init; } = [];

    public int Channels { get; }
    public int Rate { get; }

    /// <summary>The number of moments: samples in one channel.</summary>
    public int Frames { get; }

    /// <summary>The length in seconds, exact to the sample.</summary>
    public float Length => (float)((double)Frames / Rate);

    /// <summary>The same sound as a line of this speaker.</summary>
    public SoundClip SpokenBy(string voice)
    {
        var line = (SoundClip)MemberwiseClone();
        line.Voice = voice;
        return line;
    }

    /// <summary>All samples. Those of a packed clip are unpacked for whoever asks, and can't be changed.</summary>
    public float[] Samples
    {
        get
        {
            if (_samples is { } samples)
                return samples;
            Prepare();
            lock (_making)
            {
                if (!_unpacked.TryGetTarget(out var unpacked) || unpacked.Length != _packed!.Length)
                    _unpacked.SetTarget(unpacked = Array.ConvertAll(_packed!, SampleReader.Unpack));
                return unpacked;
            }
        }
    }

    /// <summary>Reads its samples one by one, however they are kept.</summary>
    internal SampleReader Reader
    {
        get
        {
            Prepare();
            return new(_samples, _packed);
        }
    }

    /// <summary>Makes the samples now instead of when they are first heard.</summary>
    public void Prepare()
    {
        if (_samples is not null || _packed is not null)
            return;
        lock (_making)
        {
            if (_packed is not null)
                return;
            var samples = _make!();
            if (samples.Length != Frames * Channels)
                throw new InvalidOperationException($"{Name} has {samples.Length} samples instead of {Frames * Channels}.");
            _packed = Array.ConvertAll(samples, SampleReader.Pack);
        }
    }

    /// <summary>Takes half the room from now on; its samples don't change any more.</summary>
    public SoundClip Pack()
    {
        if (_samples is { } samples)
            _packed = Array.ConvertAll(samples, SampleReader.Pack);
        _samples = null;
        return this;
    }
}
