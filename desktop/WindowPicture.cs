using SDL;
using static SDL.SDL3;

namespace Tovana.Desktop;

/// <summary>Brings what the game draws into the window: through OpenGL where there is one, else from memory.</summary>
internal abstract unsafe class WindowPicture(Surface surface) : IDisposable
{
    public Surface Surface { get; } = surface;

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

    public static WindowPicture Processor(SDL_Window* window) => new ProcessorPicture(window);

    public abstract void Present();

    public virtual void Dispose() => Surface.Dispose();

    private sealed class OpenGlPicture(SDL_Window* window, SDL_GLContextState* context)
        : WindowPicture(new OpenGlSurface(static name => SDL_GL_GetProcAddress(name), 1, 1))
    {
        private readonly SDL_Window* _window = window;
        private readonly SDL_GLContextState* _context = context;

        public override void Present() => SDL_GL_SwapWindow(_window);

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
            var from = (BitmapSurface)Surface;
            var to = SDL_GetWindowSurface(_window);
            if (to is null)
                return;
            var picture = SDL_CreateSurfaceFrom(from.Width, from.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, from.Pixels, from.RowBytes);
            SDL_BlitSurface(picture, null, to, null);
            SDL_DestroySurface(picture);
            SDL_UpdateWindowSurface(_window);
        }
    }
}
