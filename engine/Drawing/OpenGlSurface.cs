using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>
/// Draws into a window through OpenGL. The window's context must be current on this thread. What a window shows is gone once it was
/// handed over, so the picture is kept beside it.
/// </summary>
public sealed class OpenGlSurface : Surface
{
    private const uint Rgba8 = 0x8058;
    private const int StencilBits = 8;
    private const uint Renderer = 0x1F01, Version = 0x1F02;

    private readonly GRContext _context;
    private SKSurface? _window, _picture;

    /// <summary>Makes the surface; the function finds OpenGL's procedures by name.</summary>
    public OpenGlSurface(Func<string, IntPtr> findProcedure, int width, int height)
    {
        // Under X11 the set-up crashes when it is handed the functions of the other window system.
        using var gl = GRGlInterface.Create(name => name.StartsWith("egl", StringComparison.Ordinal) ? IntPtr.Zero : findProcedure(name));
        _context = GRContext.CreateGl(gl) ?? throw new NotSupportedException("OpenGL is too old here.");
        var tell = Marshal.GetDelegateForFunctionPointer<GetString>(findProcedure("glGetString"));
        Device = $"{Marshal.PtrToStringUTF8(tell(Renderer))}, OpenGL {Marshal.PtrToStringUTF8(tell(Version))}";
        Resize(width, height);
    }

    [UnmanagedFunctionPointer(CallingConvention.Winapi)]
    private delegate IntPtr GetString(uint name);

    public override string Device { get; }

    internal override SKCanvas Canvas => _picture!.Canvas;

    public override void Resize(int width, int height)
    {
        if ((width, height) == (Width, Height))
            return;
        (Width, Height) = (width, height);
        DisposeSurfaces();
        using var window = new GRBackendRenderTarget(width, height, 0, StencilBits, new GRGlFramebufferInfo(0, Rgba8));
        _window = SKSurface.Create(_context, window, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        _picture = SKSurface.Create(_context, true, new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        if (_window is null || _picture is null)
            throw new NotSupportedException("OpenGL gives no surface here.");
        Forget();
    }

    public override void Present()
    {
        _picture!.Draw(_window!.Canvas, 0, 0, null);
        _context.Flush();
    }

    public override Texture Capture()
    {
        using var onCard = _picture!.Snapshot();
        return new(onCard.ToRasterImage(true));
    }

    public override void Dispose()
    {
        DisposeSurfaces();
        _context.Dispose();
        base.Dispose();
    }

    private void DisposeSurfaces()
    {
        _window?.Dispose();
        _picture?.Dispose();
    }
}
