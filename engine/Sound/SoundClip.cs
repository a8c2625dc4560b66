namespace Tovana.Engine;

/// <summary>A piece of sound held in memory: samples from -1 to 1, the channels of one moment side by side.</summary>
public sealed class SoundClip
{
    public SoundClip(string name, float[] samples, int channels = 1, int rate = StandardRate)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(channels, 1);
        ArgumentOutOfRangeException.ThrowIfLessThan(rate, 1);
        (Name, Samples, Channels, Rate) = (name, samples, channels, rate);
    }

    /// <summary>The rate at which the mixer plays; clips of another rate are converted while they play.</summary>
    public const int StandardRate = 44100;

    public string Name { get; }
    public float[] Samples { get; }
    public int Channels { get; }
    public int Rate { get; }

    /// <summary>The number of moments: samples in one channel.</summary>
    public int Frames => Samples.Length / Channels;

    /// <summary>The length in seconds, exact to the sample.</summary>
    public float Length => (float)((double)Frames / Rate);
}
