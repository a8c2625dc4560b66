using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Changes the look of all that is drawn through it, as one thing.</summary>
public sealed class PictureFilter
{
    private const int Directions = 24;

    private PictureFilter(SKColorFilter? colors, SKImageFilter? image = null, float reach = 0) =>
        (Layer, Reach) = (new SKPaint { ColorFilter = colors, ImageFilter = image }, reach);

    /// <summary>Without colours, light and dark as before.</summary>
    public static PictureFilter Grey { get; } = new(SKColorFilter.CreateColorMatrix(
    [
        0.3f, 0.55f, 0.15f, 0, 0,
        0.3f, 0.55f, 0.15f, 0, 0,
        0.3f, 0.55f, 0.15f, 0, 0,
        0, 0, 0, 1, 0,
    ]));

    /// <summary>The paint for a layer of what is drawn through it.</summary>
    internal SKPaint Layer { get; }

    /// <summary>How far it reaches beyond what is drawn through it.</summary>
    internal float Reach { get; }

    /// <summary>In shades of one colour, light and dark as before.</summary>
    public static PictureFilter Dye(Color color)
    {
        const float Shade = 0.4f, Light = 0.75f;
        return new PictureFilter(SKColorFilter.CreateColorMatrix([.. Row(color.R), .. Row(color.G), .. Row(color.B), 0, 0, 0, 1, 0]));

        static float[] Row(float part) => [0.3f * part * Light, 0.55f * part * Light, 0.15f * part * Light, 0, part * Shade];
    }

    /// <summary>All in one colour.</summary>
    public static PictureFilter Silhouette(Color color) => new(OneColor(color));

    /// <summary>All in one colour, and wider on every side.</summary>
    public static PictureFilter Halo(Color color, float width) => new(OneColor(color), Wider(width), width);

    /// <summary>Itself, with an edge around it that is as wide as this.</summary>
    public static PictureFilter Outline(Color color, float width)
    {
        using var colors = OneColor(color);
        using var wider = Wider(width);
        using var halo = SKImageFilter.CreateColorFilter(colors, wider);
        using var itself = SKImageFilter.CreateOffset(0, 0);
        return new PictureFilter(null, SKImageFilter.CreateMerge([halo, itself]), width);
    }

    /// <summary>Only an edge around it, as wide as this.</summary>
    public static PictureFilter Edge(Color color, float width)
    {
        using var wider = Wider(width);
        return new PictureFilter(OneColor(color), SKImageFilter.CreateBlendMode(SKBlendMode.DstOut, wider), width);
    }

    private static SKColorFilter OneColor(Color color) => SKColorFilter.CreateBlendMode((SKColor)color.ToSkia(), SKBlendMode.SrcIn);

    /// <summary>Copies moved in all directions; Skia's own filter for this makes round things square.</summary>
    private static SKImageFilter Wider(float width) => SKImageFilter.CreateMerge([.. Enumerable.Range(0, Directions).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * i / Directions);
        return SKImageFilter.CreateOffset(width * cos, width * sin);
    })]);
}
