namespace Tovana.Common.Extensions;

/// <summary>Brings numbers to a step.</summary>
public static class FloatExtension
{
    private const float Nothing = float.Epsilon * 8;

    public static float ExReverse(this float f) => 1 / f;

    public static float ExNegative(this float f) => f < 0 ? f : -f;

    /// <summary>The nearest multiple; halves go up.</summary>
    public static float ExRound(this float f, float dist)
    {
        if (MathF.Abs(dist) < Nothing)
            return f;
        var rest = MathF.Abs(f) % dist;
        var isUp = f >= 0 ? rest >= dist / 2 : rest <= dist / 2;
        return isUp ? f.ExCeiling(dist) : f.ExTruncate(dist);
    }

    /// <summary>The multiple above; from a positive multiple one step up.</summary>
    public static float ExCeiling(this float f, float dist) => Cut(f < 0 ? f : f + dist, dist);

    /// <summary>The multiple below; from a negative multiple one step down.</summary>
    public static float ExTruncate(this float f, float dist) => Cut(f < 0 ? f - dist : f, dist);

    private static float Cut(float f, float dist) => MathF.Abs(dist) < Nothing ? f : f - (f % dist);
}
