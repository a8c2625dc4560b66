namespace Tovana.Contents.Logic.Patterns;

/// <summary>Water for whoever lives there.</summary>
public static class Pond
{
    /// <summary>A frozen pond, on which one sees also who is as white as snow.</summary>
    public static Picture Frozen(float width, float height) => Picture.Draw($"frozen pond {width}", width, height, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(width, height))), Color.Rgb(0x97C0DC));
        var ice = Shape.Ellipse(Rect.Around(new(0, -4), new(width - 36, height - 28)));
        p.Fill(ice, Color.Rgb(0xB6DAF0));
        p.Within(ice, p =>
        {
            foreach (var (x, y, length) in new[] { (-0.3f, 0.2f, 0.12f), (0.02f, 0.3f, 0.16f), (0.34f, -0.1f, 0.1f), (-0.2f, -0.3f, 0.09f) })
                p.At(Craft.Turned(x * width, y * height, 8), p => p.Fill(Craft.Box(0, 0, length * width, 8, 4), Color.White.WithAlpha(0.6f)));
        });
    });

    /// <summary>A pond with a leaf on which a frog can sit.</summary>
    /// <param name="leafAt">How far from its middle the leaf floats.</param>
    public static Picture WithLeaf(float width, float height, float leafAt = 0) => Picture.Draw($"pond {width} {leafAt}", width, height, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(width - 10, height - 10))), Color.Rgb(0x5F9E58));
        var water = Shape.Ellipse(Rect.Around(new(0, -6), new(width - 44, height - 34)));
        p.Fill(water, Color.Rgb(0x62B9E8));
        p.Within(water, p =>
        {
            foreach (var (x, y, length) in new[] { (-0.32f, 0.1f, 0.1f), (0.07f, 0.24f, 0.14f), (0.26f, -0.22f, 0.11f), (-0.14f, -0.28f, 0.08f) })
                p.Fill(Craft.Box(x * width, y * height, length * width, 8, 4), Color.White.WithAlpha(0.5f));
        });
        p.Draw(Things.LotusLeaf(hasFlower: true), Rect.Around(new(leafAt, 4), new(216, 120)));
    });
}
