using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Draws into memory on the processor.</summary>
public sealed class BitmapSurface : Surface
{
    private SKSurface _target;
    private Texture? _texture;

    public BitmapSurface(int width, int height)
    {
        (Width, Height) = (width, height);
        _target = Create(width, height);
    }

    /// <summary>The pixels row by row from the top, four bytes each: blue, green, red, alpha.</summary>
    public IntPtr Pixels => _target.PeekPixels().GetPixels();

    /// <summary>The bytes in a row.</summary>
    public int RowBytes => _target.PeekPixels().RowBytes;

    /// <summary>Always shows what was last drawn here, so that a sprite can show what a camera sees. It goes with the surface.</summary>
    public Texture Texture => _texture ??= Capture();

    internal override SKCanvas Canvas => _target.Canvas;

    public override void Resize(int width, int height)
    {
        if ((width, height) == (Width, Height))
            return;
        (Width, Height) = (width, height);
        _target.Dispose();
        _target = Create(width, height);
        Forget();
    }

    public override void Present()
    {
        if (_texture is not null)
            _texture.Image = _target.Snapshot();
    }

    public override Texture Capture() => new(_target.Snapshot());

    public override void Dispose()
    {
        _texture?.Dispose();
        _target.Dispose();
        base.Dispose();
    }

    private static SKSurface Create(int width, int height) =>
        SKSurface.Create(new SKImageInfo(Math.Max(1, width), Math.Max(1, height), SKColorType.Bgra8888, SKAlphaType.Premul));
}
