namespace Tovana.Stock.Tests;

/// <summary>What an ear would notice first, in numbers. The samples are in stereo.</summary>
internal sealed class Heard
{
    private const float Audible = 0.01f;

    public Heard(float[] samples)
    {
        Samples = samples;
        for (var i = 0; i < samples.Length; i++)
        {
            Peak = Math.Max(Peak, Math.Abs(samples[i]));
            if (Peak < Audible)
                SilenceBefore = i / 2f / SoundClip.StandardRate;
            if (i > 1)
                LargestStep = Math.Max(LargestStep, Math.Abs(samples[i] - samples[i - 2]));
        }
    }

    public float[] Samples { get; }
    public float Peak { get; }
    public float LargestStep { get; }
    public float SilenceBefore { get; }
    public float Start => Math.Max(Math.Abs(Samples[0]), Math.Abs(Samples[1]));
    public float End => Math.Max(Math.Abs(Samples[^2]), Math.Abs(Samples[^1]));

    /// <summary>The step from the last moment to the first.</summary>
    public float Seam => Math.Max(Math.Abs(Samples[^2] - Samples[0]), Math.Abs(Samples[^1] - Samples[1]));
}
