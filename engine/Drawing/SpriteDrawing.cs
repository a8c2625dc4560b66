/*
 * Draw picks a mode and breaks the sprite into pairs of a source part and a target area. DrawPart
 * turns each pair into pixels: a texture goes to DrawImage directly, a picture by way of a raster
 * from the cache, or as vectors under a clip when there is none. Source parts count upwards from
 * the lower left until DrawImage turns them into image rows. The painter's soft edge setting is
 * shared state, which must be set before the parts are drawn because DrawImage reads it.
 */
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Puts sprites on a canvas: stretched, sliced or tiled, from pixels or from vectors.</summary>
internal static class SpriteDrawing
{
    private const float HalfPixel = 0.5f;

    public static SKSamplingOptions Smooth { get; } = new(SKFilterMode.Linear, SKMipmapMode.None);

    public static void Draw(Painter painter, RasterCache? rasters, Sprite sprite, Rect area, SpriteMode mode, bool flipX, bool flipY)
    {
        var canvas = painter.Canvas;
        // Mirroring about the area's own middle keeps the sprite within the same area, so the
        // modes below need not know of it.
        if (flipX || flipY)
        {
            canvas.Save();
            canvas.Translate(area.Center.X, area.Center.Y);
            canvas.Scale(flipX ? -1 : 1, flipY ? -1 : 1);
            canvas.Translate(-area.Center.X, -area.Center.Y);
        }
        // Soft edges would let a line shine through wherever two parts meet within a pixel.
        painter.HasSoftEdges = mode == SpriteMode.Simple || canvas.TotalMatrix is not { SkewX: 0, SkewY: 0 };
        // Without a border there is nothing to slice, so such a sprite is stretched whole by the
        // last branch.
        if (mode == SpriteMode.Sliced && sprite.Border != Vector4.Zero)
            DrawSliced(painter, rasters, sprite, area);
        else if (mode == SpriteMode.Tiled)
            DrawTiled(painter, rasters, sprite, area);
        else
            DrawPart(painter, rasters, sprite, sprite.Area, area, MathF.Max(area.Width / sprite.Area.Width, area.Height / sprite.Area.Height));
        painter.HasSoftEdges = true;
        if (flipX || flipY)
            canvas.Restore();
    }

    private static void DrawSliced(Painter painter, RasterCache? rasters, Sprite sprite, Rect area)
    {
        var border = sprite.Border;
        // Borders are in source units; this turns them into units of the target area.
        var unit = 1 / sprite.PixelsPerUnit;
        // A side too short for both edges shrinks them evenly.
        var shrinkX = MathF.Min(1, area.Width / MathF.Max(0.001f, (border.X + border.Z) * unit));
        // With edges of 10 and 10 at one pixel per unit, a height of 10 gives 0.5: both become 5
        // and the middle row is left empty, which DrawPart skips. The lower limit of 0.001 avoids
        // a division by zero without borders.
        var shrinkY = MathF.Min(1, area.Height / MathF.Max(0.001f, (border.Y + border.W) * unit));
        ReadOnlySpan<float> fromX = [sprite.Area.Left, sprite.Area.Left + border.X, sprite.Area.Right - border.Z, sprite.Area.Right];
        ReadOnlySpan<float> fromY = [sprite.Area.Bottom, sprite.Area.Bottom + border.Y, sprite.Area.Top - border.W, sprite.Area.Top];
        ReadOnlySpan<float> toX = [area.Left, area.Left + (border.X * unit * shrinkX), area.Right - (border.Z * unit * shrinkX), area.Right];
        ReadOnlySpan<float> toY = [area.Bottom, area.Bottom + (border.Y * unit * shrinkY), area.Top - (border.W * unit * shrinkY), area.Top];
        for (var x = 0; x < 3; x++)
            for (var y = 0; y < 3; y++)
                DrawPart(painter, rasters, sprite,
                    Rect.FromEdges(fromX[x], fromY[y], fromX[x + 1], fromY[y + 1]),
                    Rect.FromEdges(toX[x], toY[y], toX[x + 1], toY[y + 1]),
                    unit,
                    new Vector2(x == 1 ? HalfPixel : 0, y == 1 ? HalfPixel : 0));
    }

    private static void DrawTiled(Painter painter, RasterCache? rasters, Sprite sprite, Rect area)
    {
        var tile = sprite.Size;
        // A tile without size would never move the loops forward.
        if (tile.X <= 0 || tile.Y <= 0)
            return;
        for (var x = area.Left; x < area.Right; x += tile.X)
            for (var y = area.Bottom; y < area.Top; y += tile.Y)
            {
                // The last column and row are cut, not squeezed: a width of 25 with tiles of 10
                // gives 10, 10 and 5, and the source is cut by the same share.
                var size = Vector2.Min(tile, new Vector2(area.Right - x, area.Top - y));
                DrawPart(painter, rasters, sprite,
                    new Rect(sprite.Area.X, sprite.Area.Y, size.X * sprite.PixelsPerUnit, size.Y * sprite.PixelsPerUnit),
                    new Rect(x, y, size.X, size.Y),
                    1 / sprite.PixelsPerUnit);
            }
    }

    /// <summary>
    /// Draws a part of the source, counted from its lower left, into an area; a picture has the sharpness for this scale.
    /// What is stretched leaves out half a pixel on each side, or its neighbours' colours would be stretched with it.
    /// </summary>
    private static void DrawPart(Painter painter, RasterCache? rasters, Sprite sprite, Rect from, Rect to, float scale, Vector2 inset = default)
    {
        if (from.Width <= 0 || from.Height <= 0 || to.Width <= 0 || to.Height <= 0)
            return;
        var canvas = painter.Canvas;
        if (sprite.Texture is { } texture)
        {
            DrawImage(painter, texture.Image, 1, texture.Height, Shrink(from, inset), to);
            return;
        }
        var picture = sprite.Picture!;
        var matrix = canvas.TotalMatrix;
        // The longer of the canvas's two axes counts, so the raster is sharp enough for the
        // direction that is enlarged more.
        scale *= MathF.Max(new Vector2(matrix.ScaleX, matrix.SkewY).Length(), new Vector2(matrix.SkewX, matrix.ScaleY).Length());
        if (rasters?.Get(picture, scale) is { } image)
        {
            // The raster may be finer than the picture's units: 200 pixels for a width of 100 give
            // 2, and half a pixel of inset is then 0.25 units.
            var pixelsPerUnit = image.Width / picture.Size.X;
            DrawImage(painter, image, pixelsPerUnit, image.Height, Shrink(from, inset / pixelsPerUnit), to);
            return;
        }
        canvas.Save();
        canvas.ClipRect(to.ToSkia());
        // Places the whole picture so that the wanted part falls on the clipped area. For the part
        // from 0 to 20 of a width of 100, drawn from 0 to 40, the centre is 20 + (50 - 10) * 2 =
        // 100, and the picture spans 0 to 200.
        var center = to.Center + ((new Vector2(picture.Size.X / 2, picture.Size.Y / 2) - from.Center) * to.Size / from.Size);
        painter.Draw(picture, Rect.Around(center, picture.Size * to.Size / from.Size));
        canvas.Restore();
    }

    /// <summary>
    /// Keeps the middle and never turns the size negative: with 0.5 a side of 3 becomes 2, a side
    /// of 1 becomes 0.5, and one of 0.3 stays as it is.
    /// </summary>
    private static Rect Shrink(Rect area, Vector2 by) => Rect.Around(area.Center, Vector2.Max(area.Size - (2 * by), Vector2.Min(area.Size, by)));

    public static void DrawImage(Painter painter, SKImage image, float pixelsPerUnit, float height, Rect from, Rect to)
    {
        // Skia crashes when it is handed what was disposed.
        if (image.Handle == IntPtr.Zero)
            return;
        // Rows of an image run downwards, so the area is drawn upside down.
        var source = new SKRect(
            from.Left * pixelsPerUnit, height - (from.Top * pixelsPerUnit), from.Right * pixelsPerUnit, height - (from.Bottom * pixelsPerUnit));
        if (painter.Rasters?.PartOf(image) is { } part)
        {
            part = SKRect.Intersect(part, source);
            if (part.IsEmpty)
                return;
            // The target shrinks along with the source, so what remains keeps its place and scale.
            // Vertically it is measured from the top, where the source's first row lies.
            var (x, y) = (to.Width / source.Width, to.Height / source.Height);
            to = Rect.FromEdges(to.Left + ((part.Left - source.Left) * x), to.Top - ((part.Bottom - source.Top) * y), to.Left + ((part.Right - source.Left) * x), to.Top - ((part.Top - source.Top) * y));
            source = part;
        }
        if (painter.Tracer is { } tracer)
        {
            // The tracer gets the target along with what else decides the look, and nothing is
            // painted here.
            tracer.Draw(image, to.ToSkia(), (source, painter.Tint, painter.HasSoftEdges ? 1 : 0));
            return;
        }
        var canvas = painter.Canvas;
        canvas.Save();
        // With the origin at the upper left and y turned downwards, the image's rows run the right
        // way on a canvas whose y points up.
        canvas.Translate(to.Left, to.Top);
        canvas.Scale(1, -1);
        canvas.DrawImage(image, source, new SKRect(0, 0, to.Width, to.Height), Smooth, painter.ImagePaint());
        canvas.Restore();
    }
}
