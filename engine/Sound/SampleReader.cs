namespace Tovana.Engine;

/// <summary>The samples of a clip, kept exactly or as 16 bits.</summary>
internal readonly struct SampleReader(float[]? exact, short[]? packed)
{
    public float this[int index] => exact is not null ? exact[index] : Unpack(packed![index]);

    public static short Pack(float sample) => (short)MathF.Round(Math.Clamp(sample, -1, 1) * short.MaxValue);

    public static float Unpack(short sample) => sample / (float)short.MaxValue;
}
