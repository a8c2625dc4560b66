namespace Tovana.Stock;

/// <summary>What one walks and drives on.</summary>
internal static class Roads
{
    private static readonly Color s_asphalt = Color.Rgb(0x8E93A6);

    /// <summary>A road across the whole picture, with a broken line in its middle.</summary>
    public static void Road(this Scenery s, float top, float bottom, bool isMarked = true)
    {
        s.Fill(s.Ground(Shape.Box(Rect.FromEdges(-1200, bottom, 1200, top))), s_asphalt, s_asphalt.Darker(0.07f));
        if (isMarked)
            for (var x = -1180; x < 1200; x += 200)
                s.Box(x, ((top + bottom) / 2) - 7, 112, 14, 7, Palette.Cream.WithAlpha(0.9f));
    }

    /// <summary>A piece of such a road that goes up and down again.</summary>
    public static void RoadBump(this Scenery s, float top, float bottom, float width, float height, Func<float, float> rise)
    {
        Vector2[] edge = [.. Enumerable.Range(0, 41).Select(i => i / 40f).Select(share => new Vector2((share - 0.5f) * width, top + (rise(share - 0.5f) * height)))];
        s.Fill(Shape.Polygon([new(-width / 2, bottom), .. edge, new(width / 2, bottom)]), s_asphalt, s_asphalt.Darker(0.07f));
        s.Line(s_asphalt.Lighter(0.25f), 8, [.. edge[4..^4]]);
        for (var x = (-width / 2) + 44; x < width / 2; x += 200)
            s.Line(Palette.Cream.WithAlpha(0.9f), 14, [.. Enumerable.Range(0, 8).Select(i => x + (i * 14f)).Select(at => new Vector2(at, ((top + bottom) / 2) + (rise(at / width) * height)))]);
    }

    /// <summary>A pavement of slabs with a kerb below.</summary>
    public static void Pavement(this Scenery s, float top, float bottom)
    {
        var color = Color.Rgb(0xEFE3D2);
        s.Fill(s.Ground(Shape.Box(Rect.FromEdges(-1200, bottom, 1200, top))), color.Lighter(0.2f), color);
        for (var x = -1120; x < 1200; x += 160)
            s.Line(color.Darker(0.07f), 4, new(x, top - 4), new(x - 14, bottom + 18));
        s.Box(-1200, bottom, 2400, 16, 0, color.Darker(0.14f));
    }

    public static void StreetLamp(this Scenery s, float x, float y, float size = 1) => s.At(x, y, size, s =>
    {
        s.Shadow(0, 0, 70);
        s.Box(-7, 0, 14, 330, 6, Palette.Coal);
        s.Box(-18, 0, 36, 22, 8, Palette.Coal);
        if (s.Light.IsDark)
            s.Halo(0, 356, 170, Palette.Lamplight.WithAlpha(0.7f));
        var lamp = Shape.Rounded(8, new(-16, 328), new(-27, 384), new(27, 384), new(16, 328));
        s.Pane(lamp, Palette.Butter);
        s.Fill(Shape.Rounded(8, new(-36, 382), new(0, 414), new(36, 382)), Palette.Coal);
    });

    /// <summary>A low rail beside a road.</summary>
    public static void Guardrail(this Scenery s, float y)
    {
        for (var x = -1160; x < 1200; x += 200)
            s.Box(x, y - 4, 14, 52, 4, Palette.Slate);
        s.Box(-1200, y + 26, 2400, 22, 6, Palette.Mist);
        s.Box(-1200, y + 34, 2400, 5, 0, Palette.Slate.WithAlpha(0.35f));
    }
}
