namespace Tovana.Stock;

/// <summary>How loud a sound is to the ear, which hears low tones less and high ones more than a meter does.</summary>
internal static class Loudness
{
    /// <summary>The ear needs about this long to judge.</summary>
    private const float Moment = 0.2f;

    private const float HighestPeak = 0.89f;

    /// <summary>The loudest moment of a sound, in decibels below full scale.</summary>
    public static float Loudest(ReadOnlySpan<float> samples, int channels, int rate = Track.Rate) => Decibels(Moments(samples, channels, rate).Max());

    /// <summary>The loudness of the whole, without its pauses.</summary>
    public static float Overall(ReadOnlySpan<float> samples, int channels, int rate = Track.Rate)
    {
        var moments = Moments(samples, channels, rate);
        var heard = moments.Max() * 0.03f;
        return Decibels(moments.Where(moment => moment >= heard).Average());
    }

    /// <summary>Brings a sound from the loudness that was measured to the one that it should have, without a peak that is cut.</summary>
    public static float[] Bring(float[] samples, float from, float to)
    {
        var volume = Math.Min(MathF.Pow(10, (to - from) / 20), HighestPeak / samples.Max(Math.Abs));
        foreach (ref var sample in samples.AsSpan())
            sample *= volume;
        return samples;
    }

    private static float Decibels(float power) => 10 * MathF.Log10(Math.Max(power, 1e-10f));

    /// <summary>The power that the ear takes in, moment by moment; each overlaps half of the one before.</summary>
    private static List<float> Moments(ReadOnlySpan<float> samples, int channels, int rate)
    {
        var half = (int)(rate * Moment / 2);
        var halves = new List<float> { 0 };
        Span<Ear> ears = stackalloc Ear[channels];
        ears.Fill(new Ear(rate));
        var power = 0f;
        var frames = samples.Length / channels;
        for (var i = 0; i < frames; i++)
        {
            for (var channel = 0; channel < channels; channel++)
            {
                var heard = ears[channel].Hear(samples[(i * channels) + channel]);
                // Every sound comes from both sides, so one channel counts as two.
                power += heard * heard * (2f / channels);
            }
            if ((i + 1) % half == 0 || i == frames - 1)
            {
                halves.Add(power / half);
                power = 0;
            }
        }
        return [.. halves.Zip(halves.Skip(1).Append(0), static (a, b) => (a + b) / 2)];
    }

    /// <summary>Head and ear: less of the lowest tones, a little more from 1,500 Hz on.</summary>
    private struct Ear(int rate)
    {
        private Biquad _head = Biquad.HighShelf(rate, 1682, 0.707f, 4);
        private Biquad _ear = Biquad.HighPass(rate, 38, 0.5f);

        public float Hear(float sample) => _ear.Push(_head.Push(sample));
    }
}
