namespace Tovana.Stock;

/// <summary>
/// A value that moves while a sound runs, given by points at even distances: [200, 800] rises, [1, 0] fades.
/// </summary>
internal static class Envelope
{
    /// <summary>Strikes and dies away.</summary>
    public static float[] Hit { get; } = [1, 0.45f, 0.2f, 0.09f, 0.04f, 0.015f, 0];

    /// <summary>Comes and goes.</summary>
    public static float[] Swell { get; } = [0, 0.5f, 1, 0.8f, 0.35f, 0];

    /// <summary>The value at a part of the way, from 0 to 1.</summary>
    public static float At(float[] points, float part)
    {
        var place = part * (points.Length - 1);
        var index = Math.Min((int)place, points.Length - 2);
        return points.Length == 1 ? points[0] : points[index] + ((points[index + 1] - points[index]) * (place - index));
    }
}
