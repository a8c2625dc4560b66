namespace Tovana.Contents.Math.Ants;

/// <summary>Earth, and what ants have dug into it.</summary>
internal static class AntEarth
{
    private const float Rim = 14;

    public static readonly Color Soil = Color.Rgb(0x9A6A45), Grass = Color.Rgb(0x6DB84E);

    private static readonly Color s_dark = Color.Rgb(0x6E4A33), s_light = Color.Rgb(0xE9C79A);

    /// <summary>Tunnels along lines, and rooms, which run into each other.</summary>
    public static void Dig(Painter p, Shape[] tunnels, float width, params Rect[] rooms)
    {
        foreach (var (color, rim) in new[] { (s_dark, Rim), (s_light, 0) })
        {
            foreach (var tunnel in tunnels)
                p.Stroke(tunnel, color, width + (2 * rim));
            foreach (var room in rooms)
                p.Fill(Shape.Box(room.Grow(rim), (MathF.Min(room.Height, 260) / 2) - 14 + rim), color);
        }
    }

    /// <summary>Only the light inside of tunnels: it opens what lies before them.</summary>
    public static void Open(Painter p, Shape[] tunnels, float width)
    {
        foreach (var tunnel in tunnels)
            p.Stroke(tunnel, s_light, width);
    }

    public static void Stone(Painter p, float x, float y, float size) => p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(size * 2, size * 1.4f))), s_dark.WithAlpha(0.45f));
}
