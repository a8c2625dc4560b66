using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>A picture made of pixels. Whoever makes one disposes it.</summary>
public sealed class Texture : IDisposable, ILiving
{
    internal Texture(SKImage image) => Image = image;

    /// <summary>A texture of this size, row by row from the lowest.</summary>
    public Texture(int width, int height, ReadOnlySpan<Pixel> pixels) => Image = Make(width, height, pixels);

    public int Width { get; private set; }
    public int Height { get; private set; }

    /// <summary>False once it was disposed; then nothing shows where it is still used.</summary>
    public bool IsAlive => Image.Handle != IntPtr.Zero;

    /// <summary>What it shows; another one takes the place of the one before, which is disposed.</summary>
    internal SKImage Image
    {
        get;
        set
        {
            if (field != value)
                field?.Dispose();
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
        // What a video shows has no pixels before it is painted.
        using var painted = Image.IsLazyGenerated ? Image.ToRasterImage(true) : null;
        using var pixels = (painted ?? Image).PeekPixels();
        var color = pixels.GetPixelColorF(x, Height - 1 - y);
        return new Color(color.Red, color.Green, color.Blue, color.Alpha);
    }

    /// <summary>All pixels, row by row from the lowest.</summary>
    public unsafe Pixel[] GetPixels()
    {
        ObjectDisposedException.ThrowIf(!IsAlive, this);
        var pixels = new Pixel[Width * Height];
        fixed (Pixel* start = pixels)
            Image.ReadPixels(Format(Width, Height), (IntPtr)start);
        Flip(pixels, Width);
        return pixels;
    }

    /// <summary>Changes all pixels; whatever shows the texture shows them at once.</summary>
    public void SetPixels(ReadOnlySpan<Pixel> pixels)
    {
        ObjectDisposedException.ThrowIf(!IsAlive, this);
        Image = Make(Width, Height, pixels);
    }

    /// <summary>Shows from now on what another texture showed, which is used up by it.</summary>
    internal void Take(Texture other) => Image = other.Image;

    /// <summary>What it shows now, also after it has changed. Nothing is painted for it.</summary>
    public Texture Copy()
    {
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(new SKRect(0, 0, Width, Height)).DrawImage(Image, 0, 0, SKSamplingOptions.Default);
        using var picture = recorder.EndRecording();
        return new(SKImage.FromPicture(picture, new SKSizeI(Width, Height)));
    }

    /// <summary>A part as a texture of its own; what lies beyond the edges is transparent.</summary>
    public Texture Cut(RectInt area) =>
        Draw(area.Width, area.Height, canvas => canvas.DrawImage(Image, -area.X, area.Y + area.Height - Height, SKSamplingOptions.Default));

    /// <summary>The whole picture in another size.</summary>
    public Texture Resize(int width, int height) => Draw(width, height, canvas =>
        canvas.DrawImage(Image, new SKRect(0, 0, width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));

    public byte[] ToPng() => Encode(SKEncodedImageFormat.Png, 100);

    public byte[] ToJpeg(int quality = 75) => Encode(SKEncodedImageFormat.Jpeg, quality);

    /// <summary>Drawn pictures take a third of the room that they need as JPEG.</summary>
    public byte[] ToWebp(int quality = 75) => Encode(SKEncodedImageFormat.Webp, quality);

    public void Dispose() => Image.Dispose();

    private static SKImageInfo Format(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul);

    private static SKImage Make(int width, int height, ReadOnlySpan<Pixel> pixels)
    {
        ArgumentOutOfRangeException.ThrowIfNotEqual(pixels.Length, width * height);
        var rows = pixels.ToArray();
        Flip(rows, width);
        return SKImage.FromPixelCopy(Format(width, height), MemoryMarshal.AsBytes<Pixel>(rows));
    }

    /// <summary>Here the lowest row is the first one, in Skia the highest.</summary>
    private static void Flip(Span<Pixel> pixels, int width)
    {
        var kept = new Pixel[width];
        for (var (low, high) = (0, pixels.Length - width); low < high; low += width, high -= width)
        {
            var lower = pixels.Slice(low, width);
            var upper = pixels.Slice(high, width);
            lower.CopyTo(kept);
            upper.CopyTo(lower);
            kept.CopyTo(upper);
        }
    }

    private Texture Draw(int width, int height, Action<SKCanvas> draw)
    {
        ObjectDisposedException.ThrowIf(!IsAlive, this);
        using var surface = new BitmapSurface(width, height);
        draw(surface.Canvas);
        return surface.Capture();
    }

    private byte[] Encode(SKEncodedImageFormat format, int quality)
    {
        ObjectDisposedException.ThrowIf(!IsAlive, this);
        using var data = Image.Encode(format, quality);
        return data.ToArray();
    }
}
