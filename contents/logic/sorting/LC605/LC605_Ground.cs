namespace Tovana.Contents.Logic.LC605;

/// <summary>What the animals are in.</summary>
internal static class LC605_Ground
{
    private static readonly Color s_water = Color.Rgb(0x5FB8E8), s_grass = Color.Rgb(0x5FAE45);

    public static Picture Pond(float width, float height) => Picture.Draw($"large pond {width}x{height}", width, height, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(width, height))), Color.Rgb(0xE6CF9A));
        var water = Shape.Ellipse(Rect.Around(new(0, 4), new(width - 46, height - 44)));
        p.Fill(water, s_water);
        p.Within(water, p =>
        {
            for (var i = 0; i < 9; i++)
                p.Glint(Rect.Around(new(((i * 263) % width) - (width / 2), ((i % 4) - 1.5f) * height * 0.2f), new(120, 9)), 0.4f);
        });
    });

    /// <summary>Before the feet of whoever swims.</summary>
    public static Picture Wave { get; } = Picture.Draw("wave", 230, 62, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -4), new(230, 52))), s_water);
        p.Stroke(Shape.Draw(static o => o.Move(-96, 4).Curve(-64, 26, -34, 26, 0, 8).Curve(34, 26, 64, 26, 96, 4)), Color.White.WithAlpha(0.75f), 7);
    });

    /// <summary>Before the feet of whoever eats.</summary>
    public static Picture Grass { get; } = Picture.Draw("tall grass", 230, 90, static p =>
    {
        for (var i = 0; i < 15; i++)
        {
            var (x, top) = (-102f + (i * 14.5f), 8f + (i * 37 % 30));
            p.Fill(Shape.Polygon(new(x - 9, -45), new(x + 9, -45), new(x + ((i % 3) - 1) * 9, top)), i % 2 == 0 ? s_grass : s_grass.Lighter(0.2f));
        }
    });
}
