using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Something to draw on: memory, or a window.</summary>
public abstract class Surface : IDisposable, ILiving
{
    /// <summary>The width in pixels.</summary>
    public int Width { get; protected set; }

    /// <summary>The height in pixels.</summary>
    public int Height { get; protected set; }

    /// <summary>What draws on it.</summary>
    public virtual string Device => "the processor";

    /// <summary>False once it was disposed; cameras then stop drawing into it.</summary>
    public bool IsAlive { get; private set; } = true;

    /// <summary>The pixels that the last frame has changed, counted from the top left; none when it looks like the one before.</summary>
    public IEnumerable<RectInt> Changes => ChangedAreas.Select(static area => new RectInt(area.Left, area.Top, area.Width, area.Height));

    /// <summary>How much of the picture the last frame has changed, from 0 to 1.</summary>
    public float ChangedShare => ChangedAreas.Sum(static area => (float)area.Width * area.Height) / Math.Max(1, Width * Height);

    /// <summary>Whether the last frame looks different from the one before.</summary>
    public bool HasChanged => ChangedAreas.Count > 0;

    /// <summary>How far the quickest thing has moved in the last frame, in pixels.</summary>
    public float LongestWay => Finder.Way;

    /// <summary>Whether all that moves does so before a landscape at rest.</summary>
    public bool HasStillGround { get; internal set; }

    /// <summary>The world of the film that it shows, if there is one.</summary>
    public Game? Film { get; internal set; }

    internal abstract SKCanvas Canvas { get; }

    /// <summary>Whether the last frame is still there when the next one is drawn.</summary>
    internal virtual bool KeepsPicture => true;

    internal IReadOnlyList<SKRectI> ChangedAreas { get; set; } = [];

    internal ChangeFinder Finder { get; } = new();

    /// <summary>Follows the window's size.</summary>
    public abstract void Resize(int width, int height);

    /// <summary>Draws over what is there, in units of one pixel, with y upwards and the origin in the middle.</summary>
    public void Paint(Action<Painter> draw)
    {
        using var painter = new Painter(Canvas);
        Canvas.SetMatrix(new SKMatrix(1, 0, Width / 2f, 0, -1, Height / 2f, 0, 0, 1));
        draw(painter);
        Canvas.ResetMatrix();
        Forget();
        ChangedAreas = [SKRectI.Create(Width, Height)];
        Present();
    }

    /// <summary>Lets the next frame be drawn whole, because something else was drawn here or the picture is lost.</summary>
    public void Forget() => Finder.Forget();

    /// <summary>Hands over what was drawn; call it once a frame.</summary>
    public virtual void Present() { }

    /// <summary>What was drawn, as a texture of its own.</summary>
    public abstract Texture Capture();

    public virtual void Dispose()
    {
        IsAlive = false;
        GC.SuppressFinalize(this);
    }
}
