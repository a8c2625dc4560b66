namespace Tovana.Build;

/// <summary>Finds where a sentence begins and ends in what the model has said.</summary>
internal static class Ends
{
    /// <summary>What lies in the softest parts at both ends sounds like "uh". An "s" or "f" is softer still, but high.</summary>
    private const float Silence = 0.03f, Hiss = 0.0025f;

    private const float High = 2500, Moment = 0.005f;

    /// <summary>So many moments are left before and behind the sentence.</summary>
    private const int Lead = 2, Tail = 6;

    /// <summary>The sentence without the silence around it.</summary>
    public static float[] Cut(float[] samples, int rate)
    {
        var high = Array.ConvertAll(samples, Biquad.HighPass(rate, High, 0.7f).Push);
        var (peak, moment) = (Peak(samples), (int)(rate * Moment));
        int[] heard = [.. Enumerable.Range(0, samples.Length / moment).Select(i => i * moment)
            .Where(from => Peak(samples.AsSpan(from, moment)) > Silence * peak || Peak(high.AsSpan(from, moment)) > Hiss * peak)];
        return heard is [var first, .., var last] ? samples[Math.Max(0, first - (Lead * moment))..Math.Min(samples.Length, last + (Tail * moment))] : samples;
    }

    private static float Peak(ReadOnlySpan<float> samples)
    {
        var peak = 0f;
        foreach (var sample in samples)
            peak = Math.Max(peak, Math.Abs(sample));
        return peak;
    }
}
