using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Finds what of an image isn't transparent.</summary>
internal static class UsedPart
{
    /// <summary>The smallest area around all that shows, with a transparent edge where there is one, so that it ends as softly as before.</summary>
    public static SKRect Of(SKImage image)
    {
        using var pixels = image.PeekPixels();
        var all = MemoryMarshal.Cast<byte, uint>(pixels.GetPixelSpan());
        var row = pixels.RowBytes / sizeof(uint);
        var (left, top, right, bottom) = (image.Width, image.Height, 0, 0);
        for (var y = 0; y < image.Height; y++)
        {
            var line = all.Slice(y * row, image.Width);
            var first = line.IndexOfAnyExcept(0u);
            if (first < 0)
                continue;
            (left, right) = (Math.Min(left, first), Math.Max(right, line.LastIndexOfAnyExcept(0u) + 1));
            (top, bottom) = (Math.Min(top, y), y + 1);
        }
        return right == 0 ? SKRect.Empty : SKRect.Intersect(new(left - 1, top - 1, right + 1, bottom + 1), new(0, 0, image.Width, image.Height));
    }
}
