/*
 * Replaces the alpha of colours, starts fades and turns colours grey. The fades of sprites and
 * graphics all end in the private Fade, which tweens one IColored thing; the version for a node
 * with children collects one such tween per active sprite in a sequence. ExToGrayScale works on
 * the colour value alone and hands back a new one.
 */
namespace Tovana.Common.Extensions;

/// <summary>Everyday helpers for colours.</summary>
public static class ColorExtension
{
    /// <summary>The ways to turn a colour grey.</summary>
    public enum GrayScaleFormula
    {
        Standard,
        Average,
        Lightness,
        Luminosity,
        BT709,
        RMY,
        YGrayScale,
    }

    public static Color ExNewAlpha(this Color color, float a) => color.WithAlpha(a);

    /// <summary>
    /// Writes into the caller's own variable through ref, so it can't be given a property. The
    /// overload for IColored reads the property, changes the copy and assigns it back.
    /// </summary>
    public static void ExSetAlpha(this ref Color color, float a) => color = color.WithAlpha(a);

    public static void ExSetAlpha(this IColored thing, float a) => thing.Color = thing.Color.WithAlpha(a);

    /// <summary>Fades a sprite from one alpha, which shows at once, to another.</summary>
    public static ValueTween<float> ExFadeSpriteRenderer(this SpriteRenderer renderer, float from, float to, float duration) => Fade(renderer, from, to, duration);

    /// <summary>Fades the node's own sprite; null when it shows none.</summary>
    public static ValueTween<float>? ExFadeSpriteRenderer(this Node gameObject, float from, float to, float duration) =>
        gameObject.Get<SpriteRenderer>()?.ExFadeSpriteRenderer(from, to, duration);

    public static ValueTween<float> ExFadeGraphic(this Graphic graphic, float from, float to, float duration) => Fade(graphic, from, to, duration);

    /// <summary>Fades everything that shows below a node, all together.</summary>
    public static Sequence ExFadeSpriteRendererWithChildren(this Node gameObject, float from, float to, float duration)
    {
        var sequence = new Sequence(gameObject);
        foreach (var renderer in gameObject.FindAll<SpriteRenderer>(Among.Active))
            sequence.With(renderer.ExFadeSpriteRenderer(from, to, duration));
        return sequence;
    }

    /// <summary>
    /// The weights of each weighted formula add up to 1, so white stays white. Pure red (1, 0, 0)
    /// gives 0.299 by Standard, 0.333 by Average, 0.5 by Lightness, which takes the middle of the
    /// strongest and weakest channel, and 0.21 by Luminosity. A value outside the enumeration gives
    /// 0, which is black. Alpha is kept in all cases.
    /// </summary>
    public static Color ExToGrayScale(this Color color, GrayScaleFormula grayScaleFormula = GrayScaleFormula.Standard)
    {
        var (r, g, b, a) = color;
        var gray = grayScaleFormula switch
        {
            GrayScaleFormula.Standard or GrayScaleFormula.YGrayScale => (0.299f * r) + (0.587f * g) + (0.114f * b),
            GrayScaleFormula.Average => (r + g + b) / 3,
            GrayScaleFormula.Lightness => (MathF.Max(r, MathF.Max(g, b)) + MathF.Min(r, MathF.Min(g, b))) / 2,
            GrayScaleFormula.Luminosity => (0.21f * r) + (0.72f * g) + (0.07f * b),
            GrayScaleFormula.BT709 => (0.2125f * r) + (0.7154f * g) + (0.0721f * b),
            GrayScaleFormula.RMY => (0.5f * r) + (0.419f * g) + (0.081f * b),
            _ => 0,
        };
        return new Color(gray, gray, gray, a);
    }

    private static ValueTween<float> Fade(IColored thing, float from, float to, float duration) => thing.FadeTo(to, duration).From(from);
}
