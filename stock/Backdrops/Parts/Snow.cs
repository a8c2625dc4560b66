namespace Tovana.Stock;

internal static class Snow
{
    /// <summary>Soft heaps at the sides, near to the eye, and a few glittering flakes.</summary>
    public static void SnowPiles(this Scenery s)
    {
        foreach (var at in Scatter.Over(new(-1180, -520, 2360, 230), 26))
            s.Fill(Shape.Star(4, 9, 3).Move(at.X, at.Y), Palette.Sky.WithAlpha(0.5f));
        foreach (var (x, width) in new[] { (-960f, 420f), (-700, 260), (960, 460), (690, 240) })
        {
            s.Oval(x, -470, width, width * 0.26f, Color.Rgb(0xDDEBF6));
            s.Oval(x + 10, -462, width * 0.94f, width * 0.23f, Palette.White);
        }
    }
}
