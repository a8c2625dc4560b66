namespace Tovana.Engine;

/// <summary>Takes a moment of sound apart into its tones.</summary>
public static class Spectrum
{
    /// <summary>
    /// Tells how strong each tone is, evenly spaced from the lowest up to half the sound's rate; a full tone counts as 1.
    /// It needs twice as many samples of one channel as there are values, and their number must be a power of two.
    /// </summary>
    public static void Measure(ReadOnlySpan<float> samples, Span<float> values)
    {
        var count = values.Length * 2;
        if (!BitOperations.IsPow2(values.Length) || samples.Length < count)
            throw new ArgumentException($"{values.Length} values can't be had from {samples.Length} samples.");
        Span<Complex> waves = count <= 256 ? stackalloc Complex[count] : new Complex[count];
        for (var i = 0; i < count; i++)
        {
            // Faded at both ends, since a cut would sound like a tone of its own.
            waves[Reverse(i, BitOperations.Log2((uint)count))] = samples[i] * (0.5 - (0.5 * Math.Cos(Math.Tau * i / count)));
        }
        for (var half = 1; half < count; half *= 2)
            for (var i = 0; i < half; i++)
            {
                var turn = Complex.FromPolarCoordinates(1, -Math.PI * i / half);
                for (var start = i; start < count; start += half * 2)
                {
                    var (even, odd) = (waves[start], waves[start + half] * turn);
                    (waves[start], waves[start + half]) = (even + odd, even - odd);
                }
            }
        for (var i = 0; i < values.Length; i++)
            values[i] = (float)(waves[i].Magnitude * 4 / count);
    }

    /// <summary>The number whose bits stand in the opposite order, which is where the first step wants each sample.</summary>
    private static int Reverse(int number, int bits)
    {
        var reversed = 0;
        for (var i = 0; i < bits; i++)
            reversed |= ((number >> i) & 1) << (bits - 1 - i);
        return reversed;
    }
}
