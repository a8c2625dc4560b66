namespace Tovana.Modules.Charts;

/// <summary>Where the slices of a kind lie in a pie.</summary>
/// <param name="Size">Of the whole pie.</param>
/// <param name="Slices">How many there are of all kinds.</param>
/// <param name="First">How many come before this kind.</param>
internal sealed record PieCut(float Size, int Slices, int First)
{
    private const float Top = 90;

    private float Slice => 360f / Slices;

    /// <summary>A point so far from the middle, so many degrees after the top, clockwise.</summary>
    public static Vector2 On(float degrees, float radius)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Top - degrees));
        return new(cos * radius, sin * radius);
    }

    /// <summary>Some slices that lie side by side, as one shape.</summary>
    public Shape Shape(int from, int count) => count == Slices
        ? Engine.Shape.Circle(Size / 2)
        : Engine.Shape.Pie(Vector2.Zero, Size / 2, Top - ((First + from) * Slice), -count * Slice);

    /// <summary>Where a picture fits best on them, and how large it may be.</summary>
    public (Vector2 Middle, float Size) Room(int from, int count)
    {
        const float Out = 0.66f, Most = 0.34f, Share = 0.72f;
        var radius = Size / 2 * Out;
        var width = 2 * radius * MathF.Sin(float.DegreesToRadians(MathF.Min(90, count * Slice / 2)));
        return (On((First + from + (count / 2f)) * Slice, radius), MathF.Min(width * Share, Size * Most));
    }
}
