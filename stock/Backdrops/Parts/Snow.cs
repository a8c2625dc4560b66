namespace Tovana.Stock;

internal static class Snow
{
    /// <summary>Glittering flakes, and soft heaps at the sides, near to the eye.</summary>
    public static void SnowDrifts(this Scenery s)
    {
        foreach (var at in Scatter.Over(new(-1180, -520, 2360, 230), 26))
            s.Fill(Shape.Star(4, 9, 3).Move(at.X, at.Y), Palette.Sky.WithAlpha(0.5f));
        s.Hills(-420, -500, -570, -600, -570, -500, -420);
    }

    /// <summary>In winter, snow above a wavy line; the caller keeps it within the thing on which it lies.</summary>
    public static void SnowOn(this Scenery s, float x, float y, float width, float height)
    {
        if (!s.Light.IsWinter)
            return;
        var (half, wave) = (width / 2, height * 0.12f);
        s.Fill(Shape.Soft(
            new(x - half, y + height), new(x - (half * 0.9f), y), new(x - (half * 0.5f), y + wave), new(x - (half * 0.25f), y - (wave * 1.4f)), new(x, y + wave),
            new(x + (half * 0.25f), y - wave), new(x + (half * 0.5f), y + wave), new(x + (half * 0.9f), y), new(x + half, y + height)), Palette.White);
    }
}
