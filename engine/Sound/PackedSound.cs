using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Tovana.Engine;

/// <summary>Samples of 16 bits, which nobody hears and which take half the room.</summary>
/// <param name="Samples">The channels of one moment side by side.</param>
/// <param name="Volume">How loud a full sample is: what was made before its loudness was known needn't be touched again.</param>
public sealed record PackedSound(short[] Samples, float Volume = 1)
{
    /// <summary>Packs samples from -1 to 1; what is louder is cut.</summary>
    public static PackedSound Of(ReadOnlySpan<float> samples)
    {
        var packed = new short[samples.Length];
        Pack(samples, packed, 1);
        return new(packed);
    }

    public static short Pack(float sample) => (short)MathF.Round(Math.Clamp(sample, -1, 1) * short.MaxValue);

    /// <summary>Packs samples at this volume.</summary>
    public static void Pack(ReadOnlySpan<float> samples, Span<short> packed, float volume)
    {
        var (full, most) = (Vector128.Create(volume * short.MaxValue), Vector128.Create((float)short.MaxValue));
        var from = MemoryMarshal.Cast<float, Vector128<float>>(samples);
        var to = MemoryMarshal.Cast<short, Vector128<short>>(packed);
        var pairs = Math.Min(from.Length / 2, to.Length);
        for (var i = 0; i < pairs; i++)
            to[i] = Vector128.Narrow(Whole(from[i * 2]), Whole(from[(i * 2) + 1]));
        for (var i = pairs * Vector128<short>.Count; i < samples.Length; i++)
            packed[i] = Pack(samples[i] * volume);

        Vector128<int> Whole(Vector128<float> part) => Vector128.ConvertToInt32(Vector128.Round(Vector128.Min(Vector128.Max(part * full, -most), most)));
    }

    internal float[] Unpack()
    {
        var (samples, full) = (new float[Samples.Length], Volume / short.MaxValue);
        for (var i = 0; i < samples.Length; i++)
            samples[i] = Samples[i] * full;
        return samples;
    }
}
