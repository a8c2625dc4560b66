using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Draws into a window through OpenGL. The window's context must be current on this thread.</summary>
public sealed class OpenGlSurface : Surface
{
    private const uint Rgba8 = 0x8058;
    private const int StencilBits = 8;

    private readonly GRContext _context;
    private SKSurface? _target;

    /// <summary>Makes the surface; the function finds OpenGL's procedures by name.</summary>
    public OpenGlSurface(Func<string, IntPtr> findProcedure, int width, int height)
    {
        // Under X11 the set-up crashes when it is handed the functions of the other window system.
        using var gl = GRGlInterface.Create(name => name.StartsWith("egl", StringComparison.Ordinal) ? IntPtr.Zero : findProcedure(name));
        _context = GRContext.CreateGl(gl) ?? throw new NotSupportedException("OpenGL is too old here.");
        Resize(width, height);
    }

    internal override SKCanvas Canvas => _target!.Canvas;

    public override void Resize(int width, int height)
    {
        if ((width, height) == (Width, Height))
            return;
        (Width, Height) = (width, height);
        _target?.Dispose();
        using var window = new GRBackendRenderTarget(width, height, 0, StencilBits, new GRGlFramebufferInfo(0, Rgba8));
        _target = SKSurface.Create(_context, window, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
            ?? throw new NotSupportedException("OpenGL gives no surface here.");
    }

    public override void Present() => _context.Flush();

    public override Texture Capture()
    {
        using var onCard = _target!.Snapshot();
        return new(onCard.ToRasterImage(true));
    }

    public override void Dispose()
    {
        _target?.Dispose();
        _context.Dispose();
        base.Dispose();
    }
}
