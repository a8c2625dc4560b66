using SkiaSharp;

namespace Tovana.Engine;

/// <summary>A picture made of pixels. Whoever makes one disposes it.</summary>
public sealed class Texture : IDisposable, ILiving
{
    internal Texture(SKImage image) => Image = image;

    public int Width { get; private set; }
    public int Height { get; private set; }

    /// <summary>False once it was disposed; then nothing shows where it is still used.</summary>
    public bool IsAlive => Image.Handle != IntPtr.Zero;

    internal SKImage Image
    {
        get;
        set
        {
            field = value;
            (Width, Height) = (value.Width, value.Height);
        }
    }

    /// <summary>Reads a PNG or JPEG file's bytes.</summary>
    public static Texture Decode(ReadOnlySpan<byte> file)
    {
        using var data = SKData.CreateCopy(file);
        using var encoded = SKImage.FromEncodedData(data);
        return new(encoded?.ToRasterImage(true) ?? throw new FormatException("This is no picture file."));
    }

    /// <summary>The colour at a point counted from the lower left.</summary>
    public Color GetPixel(int x, int y)
    {
        ObjectDisposedException.ThrowIf(!IsAlive, this);
        using var pixels = Image.PeekPixels();
        var color = pixels.GetPixelColorF(x, Height - 1 - y);
        return new Color(color.Red, color.Green, color.Blue, color.Alpha);
    }

    public byte[] ToPng() => Encode(SKEncodedImageFormat.Png, 100);

    public byte[] ToJpeg(int quality = 75) => Encode(SKEncodedImageFormat.Jpeg, quality);

    public void Dispose() => Image.Dispose();

    private byte[] Encode(SKEncodedImageFormat format, int quality)
    {
        ObjectDisposedException.ThrowIf(!IsAlive, this);
        using var data = Image.Encode(format, quality);
        return data.ToArray();
    }
}
