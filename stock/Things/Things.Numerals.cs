/*
 * Draws text as stacked copies, from back to front: optional glow, shadow, white edge, darker side
 * and face. The picture's width follows from the measured text.
 */
namespace Tovana.Stock;

public static partial class Things
{
    private const float NumeralSize = 250, NumeralHeight = 230;

    private static readonly Color s_unlit = Color.Rgb(0xB4B9C8), s_glow = Color.Rgb(0xFFE45C);

    /// <summary>A large number or sign with a white edge, to be read on any ground: "7", "12", "?".</summary>
    public static Picture Numeral(string text, Color? color = null, NumeralLook look = NumeralLook.Plain)
    {
        // Grey overrides a given colour.
        var paint = look == NumeralLook.Grey ? s_unlit : color ?? Colors.Blue;
        // Shrinking and wrapping are off so that the drawn text keeps the width measured below.
        var style = Letters(NumeralSize, paint) with { Shrinks = false, Wraps = false };
        // The extra 70 leaves 35 on each side, room for the widest halo of 27.
        return Make(style.Measure(text).X + 70, NumeralHeight, p =>
        {
            var area = Rect.Around(new(0, -6), new(2000, NumeralSize));
            if (look == NumeralLook.Glowing)
                foreach (var (width, strength) in new[] { (27f, 0.35f), (20, 0.75f) })
                    p.Filtered(PictureFilter.Halo(s_glow.WithAlpha(strength), width), p => p.Text(text, area, style));
            p.Filtered(PictureFilter.Halo(Colors.Ink.WithAlpha(0.2f), 11), p => p.At(0, -7, p => p.Text(text, area, style)));
            p.Filtered(PictureFilter.Halo(Color.White, 11), p => p.Text(text, area, style));
            // Four below and two above: the face stands 6 over its side.
            p.At(0, -4, p => p.Text(text, area, style with { Color = paint.Darker(0.22f) }));
            p.At(0, 2, p => p.Text(text, area, style));
        }, $"{text} {paint} {look}");
    }
}
