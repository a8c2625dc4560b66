using System.Runtime.InteropServices;

namespace Tovana.Stock;

/// <summary>The pixels of a picture, to be looked through on another thread while the picture itself may already show something else.</summary>
public sealed class Snapshot
{
    public Snapshot(Texture picture)
    {
        (Width, Height) = (picture.Width, picture.Height);
        var (pixels, rows) = (picture.GetPixels(), new Pixel[Width * Height]);
        // Textures begin with the lowest row, nets with the highest.
        for (var y = 0; y < Height; y++)
            pixels.AsSpan(y * Width, Width).CopyTo(rows.AsSpan((Height - 1 - y) * Width));
        Bytes = MemoryMarshal.AsBytes<Pixel>(rows).ToArray();
    }

    public int Width { get; }
    public int Height { get; }

    internal byte[] Bytes { get; }
}
