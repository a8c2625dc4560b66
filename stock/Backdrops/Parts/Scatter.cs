namespace Tovana.Stock;

/// <summary>Points that look strewn by chance, yet lie evenly and always the same.</summary>
internal static class Scatter
{
    public static IEnumerable<Vector2> Over(Rect area, int count, int start = 0)
    {
        for (var i = start; i < start + count; i++)
            yield return new(area.Left + (Fraction(0.5f + (i * 0.7548777f)) * area.Width), area.Bottom + (Fraction(0.5f + (i * 0.5698403f)) * area.Height));
    }

    private static float Fraction(float value) => value - MathF.Floor(value);
}
