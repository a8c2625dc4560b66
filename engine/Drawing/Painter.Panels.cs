/*
 * Fills paths, boxes and the space between two outlines, and throws box shadows. With a Tracer
 * set, each method only reports the area it would touch and values that tell its look, then
 * returns before the canvas. Otherwise it sets up a paint kept by the painter and draws.
 */
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>The plain shapes of which an interface is made, in the present tint.</summary>
public sealed partial class Painter
{
    private const float ShadeSoftness = 28, ShadeDepth = 12;

    private static readonly Color s_shade = Color.Rgb(0x2B2247, 0.2f);

    private readonly SKPaint _shadePaint = new() { MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, ShadeSoftness / 2) };

    internal void FillPath(SKPath path)
    {
        if (Traces(path, Color.White))
            return;
        Set(Color.White, SKPaintStyle.Fill);
        Canvas.DrawPath(path, _paint);
    }

    internal void FillBox(Rect area, float radius)
    {
        if (Tracer is not null)
        {
            Tracer.Draw(null, area.ToSkia(), (Tint, radius));
            // Only square corners and full opacity cover the whole area; a radius of 4 or an alpha
            // of 0.5 lets something below show.
            if (radius <= 0 && Tint.A >= 1)
                Tracer.Hide(area.ToSkia());
            return;
        }
        Set(Color.White, SKPaintStyle.Fill);
        radius = MathF.Min(radius, MathF.Min(area.Width, area.Height) / 2);
        Canvas.DrawRoundRect(area.ToSkia(), radius, radius, _paint);
    }

    /// <summary>What lies between two outlines and within an area.</summary>
    internal void FillBetween(SKRoundRect outer, SKRoundRect inner, Rect area)
    {
        if (Tracer is not null)
        {
            Tracer.Draw(null, area.ToSkia(), (inner.Rect, Tint));
            return;
        }
        Set(Color.White, SKPaintStyle.Fill);
        Canvas.Save();
        // The area may cut the ring, and Restore ends the clip so that later drawing isn't cut
        // too.
        Canvas.ClipRect(area.ToSkia());
        Canvas.DrawRoundRectDifference(outer, inner, _paint);
        Canvas.Restore();
    }

    /// <summary>The soft shadow that such an area throws on what lies below it.</summary>
    internal void ShadeBox(Rect area, float radius)
    {
        if (Tracer is not null)
        {
            // The blur's sigma of 14 fades out after about 42; with the shift of 12 that makes 54,
            // within the margin of 56.
            Tracer.Draw(null, area.Grow(ShadeSoftness * 2).ToSkia(), (area, radius, Tint));
            return;
        }
        radius = MathF.Min(radius, MathF.Min(area.Width, area.Height) / 2);
        // Takes the tint's opacity but not its colour: an alpha of 0.5 turns 0.2 into 0.1.
        _shadePaint.ColorF = s_shade.WithAlpha(s_shade.A * Tint.A).ToSkia();
        Canvas.DrawRoundRect((area with { Y = area.Y - ShadeDepth }).ToSkia(), radius, radius, _shadePaint);
    }
}
