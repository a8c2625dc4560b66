namespace Tovana.Stock;

/// <summary>A filter that stays as it is while a sound runs through it.</summary>
internal struct Biquad
{
    private readonly float _b0, _b1, _b2, _a1, _a2;
    private float _z1, _z2;

    private Biquad(double b0, double b1, double b2, double a0, double a1, double a2) =>
        (_b0, _b1, _b2, _a1, _a2) = ((float)(b0 / a0), (float)(b1 / a0), (float)(b2 / a0), (float)(a1 / a0), (float)(a2 / a0));

    /// <summary>Takes away what lies below the frequency.</summary>
    public static Biquad HighPass(int rate, float frequency, float quality)
    {
        var (cosine, alpha) = Turn(rate, frequency, quality);
        return new Biquad((1 + cosine) / 2, -(1 + cosine), (1 + cosine) / 2, 1 + alpha, -2 * cosine, 1 - alpha);
    }

    /// <summary>Takes away what lies above the frequency.</summary>
    public static Biquad LowPass(int rate, float frequency, float quality)
    {
        var (cosine, alpha) = Turn(rate, frequency, quality);
        return new Biquad((1 - cosine) / 2, 1 - cosine, (1 - cosine) / 2, 1 + alpha, -2 * cosine, 1 - alpha);
    }

    /// <summary>Raises what lies above the frequency by this many decibels.</summary>
    public static Biquad HighShelf(int rate, float frequency, float quality, float decibels)
    {
        var (cosine, alpha) = Turn(rate, frequency, quality);
        var a = Math.Pow(10, decibels / 40);
        var root = 2 * Math.Sqrt(a) * alpha;
        return new Biquad(
            a * (a + 1 + ((a - 1) * cosine) + root), -2 * a * (a - 1 + ((a + 1) * cosine)), a * (a + 1 + ((a - 1) * cosine) - root),
            a + 1 - ((a - 1) * cosine) + root, 2 * (a - 1 - ((a + 1) * cosine)), a + 1 - ((a - 1) * cosine) - root);
    }

    public float Push(float sample)
    {
        var result = (_b0 * sample) + _z1;
        _z1 = (_b1 * sample) - (_a1 * result) + _z2;
        _z2 = (_b2 * sample) - (_a2 * result);
        return result;
    }

    private static (double Cosine, double Alpha) Turn(int rate, float frequency, float quality)
    {
        var turn = Math.Tau * frequency / rate;
        return (Math.Cos(turn), Math.Sin(turn) / (2 * quality));
    }
}
