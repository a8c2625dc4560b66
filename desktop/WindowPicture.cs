using SDL;
using static SDL.SDL3;

namespace Tovana.Desktop;

/// <summary>Brings what the game draws into the window: through OpenGL where there is one, else from memory.</summary>
internal abstract unsafe class WindowPicture(Surface surface) : IDisposable
{
    public Surface Surface { get; } = surface;

    /// <summary>
    /// Whether it is worth asking for OpenGL. Without a graphics card the processor would only imitate one, which costs many times
    /// as much as drawing itself.
    /// </summary>
    public static bool HasGraphicsCard => !OperatingSystem.IsLinux()
        || (Directory.Exists("/dev/dri") && Directory.EnumerateFiles("/dev/dri", "render*").Any())
        || File.Exists("/dev/nvidia0") || File.Exists("/dev/dxg");

    /// <summary>Null when this machine has no fitting OpenGL.</summary>
    public static WindowPicture? OpenGl(SDL_Window* window, Log log)
    {
        var context = SDL_GL_CreateContext(window);
        if (context is null)
        {
            log.Warning($"No OpenGL, so the processor draws: {SDL_GetError()}");
            return null;
        }
        SDL_GL_SetSwapInterval(1);
        try
        {
            return new OpenGlPicture(window, context);
        }
        catch (NotSupportedException error)
        {
            log.Warning($"{error.Message} So the processor draws.");
            SDL_GL_DestroyContext(context);
            return null;
        }
    }

    public static WindowPicture Processor(SDL_Window* window)
    {
        // Or the window system would imitate a graphics card after all.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
        return new ProcessorPicture(window);
    }

    /// <summary>Shows what has changed since the last time.</summary>
    public abstract void Present();

    public virtual void Dispose() => Surface.Dispose();

    private sealed class OpenGlPicture(SDL_Window* window, SDL_GLContextState* context)
        : WindowPicture(new OpenGlSurface(static name => SDL_GL_GetProcAddress(name), 1, 1))
    {
        private readonly SDL_Window* _window = window;
        private readonly SDL_GLContextState* _context = context;

        public override void Present()
        {
            if (Surface.HasChanged)
                SDL_GL_SwapWindow(_window);
        }

        public override void Dispose()
        {
            base.Dispose();
            SDL_GL_DestroyContext(_context);
        }
    }

    private sealed class ProcessorPicture(SDL_Window* window) : WindowPicture(new BitmapSurface(1, 1))
    {
        private readonly SDL_Window* _window = window;

        public override void Present()
        {
            if (!Surface.HasChanged)
                return;
            var from = (BitmapSurface)Surface;
            var to = SDL_GetWindowSurface(_window);
            if (to is null)
                return;
            var picture = SDL_CreateSurfaceFrom(from.Width, from.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, from.Pixels, from.RowBytes);
            SDL_Rect[] areas = [.. from.Changes.Select(static area => new SDL_Rect { x = area.X, y = area.Y, w = area.Width, h = area.Height })];
            fixed (SDL_Rect* first = areas)
            {
                for (var i = 0; i < areas.Length; i++)
                    SDL_BlitSurface(picture, first + i, to, first + i);
                SDL_UpdateWindowSurfaceRects(_window, first, areas.Length);
            }
            SDL_DestroySurface(picture);
        }
    }
}
