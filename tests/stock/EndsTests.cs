/*
 * Checks with made-up tones that Ends.Cut keeps a faint hiss around a vowel but drops an equally
 * faint hum.
 */
using Tovana.Build;

namespace Tovana.Stock.Tests;

/// <summary>What is recorded begins with "Shh", and ends with the "s" of many things.</summary>
public sealed class EndsTests
{
    private const int Rate = 24000;

    [Fact]
    public void SoftHissesAreKeptAndSoftHumsAreCutOff()
    {
        var vowel = Tone(0.3f, 200, 0.5f);
        float[] silence = new float[Rate / 5], hiss = Tone(0.1f, 6000, 0.01f), hum = Tone(0.1f, 120, 0.01f);
        // 0.1 + 0.3 + 0.1 s remain; losing one hiss would miss by 0.1, more than the 0.06 allowed.
        Assert.Equal(0.5f, Length(silence, hiss, vowel, hiss, silence), 0.06f);
        // Only the vowel's 0.3 s remain.
        Assert.Equal(0.3f, Length(silence, hum, vowel, hum, silence), 0.06f);
    }

    private static float Length(params float[][] parts) => (float)Ends.Cut([.. parts.SelectMany(static part => part)], Rate).Length / Rate;

    private static float[] Tone(float seconds, float pitch, float level) => [.. Enumerable.Range(0, (int)(seconds * Rate)).Select(i => level * MathF.Sin(MathF.Tau * pitch * i / Rate))];
}
