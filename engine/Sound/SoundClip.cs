namespace Tovana.Engine;

/// <summary>
/// A piece of sound: samples from -1 to 1, the channels of one moment side by side. What was made is kept packed.
/// </summary>
public sealed class SoundClip
{
    /// <summary>How fast one that varies plays, in turns.</summary>
    private static readonly float[] s_variations = [1, 1.05f, 0.96f, 1.02f, 0.93f, 1.07f, 0.98f];

    private readonly Lock _making = new();
    private readonly Func<PackedSound>? _make;
    private readonly WeakReference<float[]> _unpacked = new([]);
    private volatile float[]? _samples;
    private volatile PackedSound? _packed;
    private volatile bool _isBeingMade;

    private int _variation;

    public SoundClip(string name, float[] samples, int channels = 1, int rate = StandardRate)
        : this(name, samples.Length / Math.Max(1, channels), channels, rate) => _samples = samples;

    /// <summary>
    /// A clip whose length is known before its sound: the samples are made when they are first asked for,
    /// and never in a simulated run to which nobody listens.
    /// </summary>
    public SoundClip(string name, int frames, Func<float[]> make, int channels = 1, int rate = StandardRate)
        : this(name, frames, () => PackedSound.Of(make()), channels, rate) { }

    /// <summary>The same for a sound that is packed while it is made.</summary>
    public SoundClip(string name, int frames, Func<PackedSound> make, int channels = 1, int rate = StandardRate)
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

    /// <summary>So many parts of the same length, each of which can be its beginning.</summary>
    public int Verses { get; init; } = 1;

    /// <summary>Whether it is a little higher or lower each time that it is played once.</summary>
    public bool Varies { get; init; }

    public int Channels { get; }
    public int Rate { get; private set; }

    /// <summary>The number of moments: samples in one channel.</summary>
    public int Frames { get; private set; }

    /// <summary>Whether its sound is still to come.</summary>
    public bool IsAwaited => _samples is null && _packed is null && (_make is null || _isBeingMade);

    /// <summary>The length in seconds, exact to the sample.</summary>
    public float Length => (float)((double)Frames / Rate);

    /// <summary>
    /// A clip that is wanted before there is a sound: it takes about so many seconds. Whoever plays it is silent until the sound has come,
    /// and plays all of it then.
    /// </summary>
    public static SoundClip Awaited(string name, float seconds) => new(name, (int)(seconds * StandardRate), 1, StandardRate);

    /// <summary>Brings the sound that was awaited. From now on its length is exact.</summary>
    public void Bring(SoundClip sound)
    {
        ArgumentOutOfRangeException.ThrowIfNotEqual(sound.Channels, Channels);
        sound.Prepare();
        (Frames, Rate) = (sound.Frames, sound.Rate);
        // Last of all: from then on it is played.
        _packed = sound._packed ?? PackedSound.Of(sound.Samples);
    }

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
            if (_packed is not { } packed)
                return new float[Frames * Channels];
            lock (_making)
            {
                if (!_unpacked.TryGetTarget(out var unpacked) || unpacked.Length != packed.Samples.Length)
                    _unpacked.SetTarget(unpacked = packed.Unpack());
                return unpacked;
            }
        }
    }

    /// <summary>How loud it is from a second on, for about as long as a syllable takes. Null before its sound is made: a simulated run has none.</summary>
    public float? LoudnessAt(float seconds)
    {
        const float Syllable = 0.08f;
        const int Step = 8;
        if (_samples is null && _packed is null)
            return null;
        var (reader, sum, count) = (new SampleReader(_samples, _packed), 0f, 0);
        var end = Math.Min(Frames, (int)((seconds + Syllable) * Rate));
        for (var i = Math.Max(0, (int)(seconds * Rate)); i < end; i += Step, count++)
            sum += MathF.Abs(reader[i * Channels]);
        return count == 0 ? 0 : sum / count;
    }

    /// <summary>How fast it plays this time.</summary>
    internal float NextPitch() => Varies ? s_variations[_variation++ % s_variations.Length] : 1;

    /// <summary>Reads its samples one by one, however they are kept.</summary>
    internal SampleReader Reader
    {
        get
        {
            Prepare();
            return new(_samples, _packed);
        }
    }

    /// <summary>Makes the samples now instead of when they are first heard. What can't be made is silent from then on: nobody waits for it.</summary>
    public void Prepare()
    {
        if (_samples is not null || _packed is not null || _make is null)
            return;
        lock (_making)
        {
            if (_packed is not null)
                return;
            try
            {
                var sound = _make();
                if (sound.Samples.Length != Frames * Channels)
                    throw new InvalidOperationException($"{Name} has {sound.Samples.Length} samples instead of {Frames * Channels}.");
                _packed = sound;
            }
            catch
            {
                _packed = new(new short[Frames * Channels]);
                throw;
            }
        }
    }

    /// <summary>Makes the samples on another thread. Whoever plays it before that hears it as soon as it is made.</summary>
    public SoundClip PrepareMeanwhile(BackgroundWork work)
    {
        _isBeingMade = true;
        work.Run(Prepare).Forget();
        return this;
    }

    /// <summary>Takes half the room from now on; its samples don't change any more.</summary>
    public SoundClip Pack()
    {
        if (_samples is { } samples)
            _packed = PackedSound.Of(samples);
        _samples = null;
        return this;
    }
}
