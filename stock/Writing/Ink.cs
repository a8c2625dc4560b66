namespace Tovana.Stock;

/// <summary>What is written on a sheet, row by row from the lowest: 0 where it is empty, 1 where the pen left most.</summary>
internal sealed record Ink(float[] Strength, int Width)
{
    /// <summary>What differs less from the paper is a shadow or a fault of the picture.</summary>
    public const float Faint = 0.35f;

    private const int LeastContrast = 60;

    public int Height => Strength.Length / Width;

    /// <summary>Tells the ink from the paper. A smaller photograph in the lower left corner of the picture is a sheet of its own.</summary>
    public static Ink Find(Texture picture)
    {
        var (pixels, width) = (picture.GetPixels(), picture.Width);
        var (photograph, photographWidth) = Photograph(pixels, width);
        var paper = photographWidth == 0 ? pixels[^1] : photograph.CountBy(Rough).MaxBy(color => color.Value).Key;
        if (photographWidth > 0)
            (pixels, width) = (photograph, photographWidth);
        var contrasts = Array.ConvertAll(pixels, pixel => (float)Contrast(pixel, paper));
        var most = MathF.Max(contrasts.Max(), LeastContrast);
        return new(Array.ConvertAll(contrasts, contrast => contrast / most), width);
    }

    /// <summary>Only these points, on a sheet that ends where they do.</summary>
    public Ink Cut(IReadOnlyCollection<int> points)
    {
        int left = points.Min(point => point % Width), bottom = points.Min(point => point / Width), top = points.Max(point => point / Width);
        var width = points.Max(point => point % Width) - left + 1;
        var part = new Ink(new float[width * (top - bottom + 1)], width);
        foreach (var point in points)
            part.Strength[(((point / Width) - bottom) * width) + (point % Width) - left] = Strength[point];
        return part;
    }

    /// <summary>As one sees it in a mirror.</summary>
    public Ink Mirror() => this with { Strength = [.. Strength.Chunk(Width).SelectMany(static row => row.Reverse())] };

    private static (Pixel[] Pixels, int Width) Photograph(Pixel[] pixels, int width)
    {
        var (empty, height) = (pixels[^1], pixels.Length / width);
        var (right, top) = (0, 0);
        while (right < width && Contrast(pixels[right], empty) > LeastContrast / 2)
            right++;
        while (top < height && Contrast(pixels[top * width], empty) > LeastContrast / 2)
            top++;
        return ([.. Enumerable.Range(0, top).SelectMany(y => pixels.AsSpan(y * width, right).ToArray())], Math.Min(right, top) == 0 ? 0 : right);
    }

    /// <summary>Shades that only a fault of the picture tells apart are one.</summary>
    private static Pixel Rough(Pixel pixel) => new((byte)(pixel.R | 15), (byte)(pixel.G | 15), (byte)(pixel.B | 15));

    private static int Contrast(Pixel one, Pixel other) => Math.Max(Math.Abs(one.R - other.R), Math.Max(Math.Abs(one.G - other.G), Math.Abs(one.B - other.B)));
}
