namespace Tovana.Stock;

/// <summary>How loud a sound is to the ear, which hears low tones less and high ones more than a meter does.</summary>
internal static class Loudness
{
    private const float HighestPeak = 0.89f;

    /// <summary>The loudest moment of a sound, in decibels below full scale.</summary>
    public static float Loudest(ReadOnlySpan<float> samples, int channels, int rate = Track.Rate) => Listen(samples, channels, rate).Loudest;

    /// <summary>The loudness of the whole, without its pauses.</summary>
    public static float Overall(ReadOnlySpan<float> samples, int channels, int rate = Track.Rate) => Listen(samples, channels, rate).Overall;

    /// <summary>Brings a sound from the loudness that was measured to the one that it should have, without a peak that is cut.</summary>
    public static float[] Bring(float[] samples, float from, float to)
    {
        var volume = Volume(from, to, samples.Max(Math.Abs));
        foreach (ref var sample in samples.AsSpan())
            sample *= volume;
        return samples;
    }

    /// <summary>The volume that does it for a sound with this peak.</summary>
    public static float Volume(float from, float to, float peak) => Math.Min(MathF.Pow(10, (to - from) / 20), HighestPeak / peak);

    private static LoudnessMeter Listen(ReadOnlySpan<float> samples, int channels, int rate)
    {
        var meter = new LoudnessMeter(channels, rate);
        meter.Hear(samples);
        return meter;
    }
}
