namespace Tovana.Contents.Math.MM627;

/// <summary>What a patchwork blanket is sewn from.</summary>
internal static class Cloths
{
    private const float FringeHeight = 26;
    private const int FringesOnEdge = 9, Stitches = 7;

    /// <summary>The edge around a patch.</summary>
    public static Picture Hem(float size, Color color) => Picture.Draw($"hem {size} {color}", size, size, p => p.Fill(Craft.Box(0, 0, size, size, 10), color.Darker(0.22f)));

    /// <summary>They hang out above and below.</summary>
    public static Picture Fringes(float width, Color color) => Picture.Draw($"fringes {width} {color}", width, FringeHeight, p =>
    {
        foreach (var at in Arrange.Row(FringesOnEdge, (width - 14) / FringesOnEdge))
            p.Fill(Craft.Box(at.X, 0, 6, FringeHeight, 3), color.Darker(0.1f));
    });

    /// <summary>A square of chequered cloth, with its stitches.</summary>
    public static Picture Patch(float size, Color color) => Picture.Draw($"patch {size} {color}", size, size, p =>
    {
        p.Fill(Craft.Box(0, 0, size, size, 8), color);
        foreach (var at in new[] { -size / 5, size / 5 })
        {
            p.Fill(Craft.Box(at, 0, size / 7, size), Color.White.WithAlpha(0.4f));
            p.Fill(Craft.Box(0, at, size, size / 7), Color.White.WithAlpha(0.4f));
        }
        foreach (var at in Arrange.Row(Stitches, (size - 10) / Stitches))
            foreach (var edge in new[] { 7 - (size / 2), (size / 2) - 7 })
            {
                p.Fill(Craft.Box(at.X, edge, 8, 3, 1), color.Darker(0.3f));
                p.Fill(Craft.Box(edge, at.X, 3, 8, 1), color.Darker(0.3f));
            }
    });
}
