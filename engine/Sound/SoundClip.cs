namespace Tovana.Engine;

/// <summary>A piece of sound: samples from -1 to 1, the channels of one moment side by side.</summary>
public sealed class SoundClip
{
    private readonly Lock _making = new();
    private readonly Func<float[]>? _make;
    private volatile float[]? _samples;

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
    public string? Voice { get; private init; }

    public bool IsSpeech => Voice is not null;

    /// <summary>What it was mixed from, with the seconds at which each begins; empty for a single sound.</summary>
    public IReadOnlyList<(float Time, SoundClip Clip)> Parts { get; init; } = [];

    public int Channels { get; }
    public int Rate { get; }

    /// <summary>The number of moments: samples in one channel.</summary>
    public int Frames { get; }

    /// <summary>The length in seconds, exact to the sample.</summary>
    public float Length => (float)((double)Frames / Rate);

    public float[] Samples => _samples ?? Make();

    /// <summary>The same sound as a line of this speaker.</summary>
    public SoundClip SpokenBy(string voice) => new(Name, Frames, () => Samples, Channels, Rate) { Voice = voice };

    private float[] Make()
    {
        lock (_making)
        {
            if (_samples is { } samples)
                return samples;
            samples = _make!();
            if (samples.Length != Frames * Channels)
                throw new InvalidOperationException($"{Name} has {samples.Length} samples instead of {Frames * Channels}.");
            return _samples = samples;
        }
    }
}
