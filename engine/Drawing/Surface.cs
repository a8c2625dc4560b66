using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Something to draw on: memory, or a window.</summary>
public abstract class Surface : IDisposable
{
    /// <summary>The width in pixels.</summary>
    public int Width { get; protected set; }

    /// <summary>The height in pixels.</summary>
    public int Height { get; protected set; }

    internal abstract SKCanvas Canvas { get; }

    /// <summary>Follows the window's size.</summary>
    public abstract void Resize(int width, int height);

    /// <summary>Hands over what was drawn; call it once a frame.</summary>
    public virtual void Present() { }

    /// <summary>What was drawn, as a texture of its own.</summary>
    public abstract Texture Capture();

    public abstract void Dispose();
}
