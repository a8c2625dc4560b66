namespace Tovana.Stock;

/// <summary>Points that look strewn by chance, yet lie evenly and always the same.</summary>
internal static class Scatter
{
    public static IEnumerable<Vector2> Over(Rect area, int count, int start = 0)
    {
        // Steps by the golden section fill the width evenly, whatever the count; a little disorder hides their rows.
        var disorder = 0.55f * MathF.Sqrt(area.Width * area.Height / count);
        for (var i = 0; i < count; i++)
        {
            var point = new Vector2(area.Left + (Fraction((i + start + 0.5f) * 0.6180340f) * area.Width), area.Bottom + ((i + 0.5f) / count * area.Height));
            var astray = new Vector2(Chance(i + start) - 0.5f, Chance(i + start + 0.5f) - 0.5f) * disorder;
            yield return Vector2.Clamp(point + astray, new(area.Left, area.Bottom), new(area.Right, area.Top));
        }
    }

    private static float Chance(float seed) => Fraction(MathF.Sin((seed * 12.9898f) + 4.1f) * 437.585f);

    private static float Fraction(float value) => value - MathF.Floor(value);
}
