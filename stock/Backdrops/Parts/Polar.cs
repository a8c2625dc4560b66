namespace Tovana.Stock;

internal static class Polar
{
    /// <summary>A flat piece of ice that swims; its upper side is at this height.</summary>
    public static void Floe(this Scenery s, float x, float y, float width)
    {
        var depth = 26 + (width * 0.035f);
        s.Oval(x, y - depth - 8, width * 1.06f, width * 0.11f, Palette.White.WithAlpha(0.3f));
        s.Fill(Sheet(x, y - depth, width * 0.98f), Color.Rgb(0x8FC7E6));
        s.Fill(Sheet(x, y - (depth * 0.5f), width), Color.Rgb(0xB7DDF2));
        s.Fill(s.Ground(Sheet(x, y, width)), Palette.White, Color.Rgb(0xEAF5FC));
    }

    public static void Iceberg(this Scenery s, float x, float y, float size, bool mirrored = false) => s.At(x, y, mirrored ? -size : size, size, s =>
    {
        var ice = Shape.Rounded(16, new(-210, 0), new(-160, 120), new(-70, 250), new(-10, 210), new(60, 330), new(140, 170), new(200, 110), new(230, 0));
        s.Fill(ice, Color.Rgb(0xD9EEFA));
        s.Within(ice, s =>
        {
            s.Fill(Shape.Polygon(new(60, 340), new(20, 130), new(70, 0), new(260, 0), new(260, 340)), Palette.White);
            s.Fill(Shape.Polygon(new(-70, 260), new(-110, 100), new(-60, 0), new(-260, 0), new(-260, 260)), Color.Rgb(0xBADDF1));
        });
        s.Box(-236, -10, 492, 14, 7, Palette.White.WithAlpha(0.6f));
    });

    private static Shape Sheet(float x, float y, float width)
    {
        var (half, depth) = (width / 2, width * 0.044f);
        return Shape.Rounded(26, new(x - half, y + (depth * 0.2f)), new(x - (half * 0.8f), y + depth), new(x - (half * 0.2f), y + (depth * 0.8f)), new(x + (half * 0.4f), y + (depth * 1.1f)), new(x + (half * 0.94f), y + (depth * 0.6f)),
            new(x + half, y - (depth * 0.3f)), new(x + (half * 0.6f), y - depth), new(x, y - (depth * 0.86f)), new(x - (half * 0.66f), y - (depth * 1.1f)));
    }
}
