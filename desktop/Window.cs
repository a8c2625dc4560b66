using SDL;
using static SDL.SDL3;

namespace Tovana.Desktop;

/// <summary>The app's window: at first as large as the screen lets it, later as it was left. Sharp on every screen, full screen on F11.</summary>
internal sealed unsafe class Window : IDisposable
{
    private const int LeastWidth = 640, LeastHeight = 360;

    /// <summary>In a narrower window there would be black bars above and below a lecture.</summary>
    private const float Narrowest = 4 / 3f;

    /// <summary>So much of a screen the window takes when it doesn't fill it; the rest is for its title bar.</summary>
    private const float Share = 0.9f;

    private const int CalmFrames = 10;

    private readonly SDL_Window* _window;
    private readonly WindowPicture _picture;
    private readonly bool _isOnWayland;
    private readonly SessionEnd? _sessionEnd;
    private WindowState _before;
    private (SDL_WindowFlags Flags, int Width, int Height) _seen;
    private int _calmFrames;

    public Window(string title, WindowState? before, Log log)
    {
        // On a plain build the window system's own choice of driver is as good as any.
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new InvalidOperationException($"No screen: {SDL_GetError()}");
        _isOnWayland = SDL_GetCurrentVideoDriver() == "wayland";
        // Otherwise Windows only lets it blink in the task bar when somebody starts the app once more.
        SDL_SetHint(SDL_HINT_FORCE_RAISEWINDOW, "1");
        // The touch that brings the window to the front already means what it touches.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        var room = RoomOnScreen();
        // A child doesn't touch beside a window that leaves no room for that.
        _before = before?.Within(room) ?? new(FillsScreen: false, IsMaximized: true, StartSize(room).Width, StartSize(room).Height);
        var flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY
            | (_before.IsMaximized ? SDL_WindowFlags.SDL_WINDOW_MAXIMIZED : 0) | (_before.FillsScreen ? SDL_WindowFlags.SDL_WINDOW_FULLSCREEN : 0);
        if (WindowPicture.HasGraphicsCard)
        {
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
            _window = SDL_CreateWindow(title, _before.Width, _before.Height, flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
            _picture = _window is null ? null! : WindowPicture.OpenGl(_window, log)!;
        }
        if (_picture is null)
        {
            SDL_DestroyWindow(_window);
            _window = SDL_CreateWindow(title, _before.Width, _before.Height, flags);
            if (_window is null)
                throw new InvalidOperationException($"No window: {SDL_GetError()}");
            _picture = WindowPicture.Processor(_window);
        }
        if (OperatingSystem.IsWindows())
            _sessionEnd = new(SDL_GetPointerProperty(SDL_GetWindowProperties(_window), SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0), () => SessionEnded?.Invoke());
        SDL_SetWindowMinimumSize(_window, LeastWidth, LeastHeight);
        KeepShape(lies: true);
        // The first picture is as large as the window that it fills.
        SDL_SyncWindow(_window);
    }

    /// <summary>Somebody logs out of Windows or shuts it down: the program ends as soon as this was heard. Other systems send a signal.</summary>
    public event Action? SessionEnded;

    public Surface Surface => _picture.Surface;

    /// <summary>The size in pixels.</summary>
    public Vector2 PixelSize
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(_window, &width, &height);
            return new Vector2(width, height);
        }
    }

    /// <summary>Pixels for each unit in which the mouse is reported.</summary>
    public float PixelDensity => SDL_GetWindowPixelDensity(_window);

    /// <summary>Frames a second of the display that the window is on.</summary>
    public float RefreshRate
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(_window));
            return mode is null || mode->refresh_rate <= 0 ? 60 : mode->refresh_rate;
        }
    }

    /// <summary>The size of the display that the window is on, in pixels.</summary>
    public Vector2 DisplaySize
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(_window));
            return mode is null ? PixelSize : new Vector2(mode->w, mode->h) * mode->pixel_density;
        }
    }

    /// <summary>The size of a standard inch of this display, in pixels.</summary>
    public float DotsPerInch => 96 * SDL_GetWindowDisplayScale(_window);

    public bool HasTouchScreen
    {
        get
        {
            int count;
            SDL_free(SDL_GetTouchDevices(&count));
            return count > 0;
        }
    }

    /// <summary>Whether it was minimised. Wayland never tells that, but it tells when nobody sees the window.</summary>
    public bool IsHidden => (SDL_GetWindowFlags(_window) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | (_isOnWayland ? SDL_WindowFlags.SDL_WINDOW_OCCLUDED : 0))) != 0;

    /// <summary>Whether the keyboard gives letters; a device without one shows it on its screen then.</summary>
    public bool OffersKeyboard
    {
        get => SDL_TextInputActive(_window);
        set
        {
            if (value == OffersKeyboard)
                return;
            if (value)
                SDL_StartTextInput(_window);
            else
                SDL_StopTextInput(_window);
        }
    }

    public bool IsFullScreen
    {
        get => (SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
        set
        {
            _before = State with { FillsScreen = value };
            SDL_SetWindowFullscreen(_window, value);
        }
    }

    /// <summary>How it opens the next time.</summary>
    public WindowState State
    {
        get
        {
            if (IsFullScreen)
                return _before with { FillsScreen = true };
            // Whoever closes it from the task bar has minimised it, and doesn't want it smaller for that.
            if ((SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0)
                return _before;
            int width, height;
            SDL_GetWindowSize(_window, &width, &height);
            var state = _before with { FillsScreen = false, IsMaximized = IsMaximized };
            return IsMaximized || width < height ? state : state with { Width = width, Height = height };
        }
    }

    private bool IsMaximized => (SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) != 0;

    /// <summary>
    /// The size that it has at first where it doesn't fill the screen: as large as fits well. A small laptop would hide the lower edge of a fixed
    /// size, and on a very sharp screen that would be tiny.
    /// </summary>
    internal static (int Width, int Height) StartSize(Vector2 room)
    {
        var scale = MathF.Max(1, MathF.Min(room.X / LeastWidth, room.Y / LeastHeight) * Share);
        return ((int)(LeastWidth * scale), (int)(LeastHeight * scale));
    }

    /// <summary>
    /// Remembers how it is, for whoever closes it while it is minimised; called once a frame. Only what stays so for a moment counts: while it changes, its size
    /// and its marks don't fit together.
    /// </summary>
    public void Remember()
    {
        int width, height;
        SDL_GetWindowSize(_window, &width, &height);
        var now = (SDL_GetWindowFlags(_window) & (SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_MINIMIZED), width, height);
        _calmFrames = now == _seen ? _calmFrames + 1 : 0;
        _seen = now;
        if (_calmFrames == CalmFrames)
            _before = State;
    }

    /// <summary>Lets it be wider than high, or the other way round. What fills the display stays as that is.</summary>
    public void Turn(bool lies)
    {
        int width, height;
        SDL_GetWindowSize(_window, &width, &height);
        KeepShape(lies);
        if (!IsFullScreen && !IsMaximized && width != height && lies != width > height)
            SDL_SetWindowSize(_window, height, width);
    }

    /// <summary>Gives the window the picture by which one finds it among others.</summary>
    public void SetSign(Texture picture)
    {
        fixed (Pixel* lowest = picture.GetPixels())
        {
            var icon = SDL_CreateSurfaceFrom(picture.Width, picture.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, (IntPtr)lowest, picture.Width * sizeof(Pixel));
            SDL_FlipSurface(icon, SDL_FlipMode.SDL_FLIP_VERTICAL);
            SDL_SetWindowIcon(_window, icon);
            SDL_DestroySurface(icon);
        }
    }

    /// <summary>What a desktop with Wayland gives to a program that was double-clicked: without it no window may come to the front.</summary>
    public string? Permission { get; set; }

    /// <summary>Brings the window before all others.</summary>
    public void Raise()
    {
        if (Permission is { Length: > 0 } permission && _isOnWayland)
        {
            // Only a window that appears makes use of it.
            SDL_SetEnvironmentVariable(SDL_GetEnvironment(), SecondStart.Permission, permission, true);
            SDL_HideWindow(_window);
            SDL_ShowWindow(_window);
        }
        else if (IsHidden)
            SDL_RestoreWindow(_window);
        SDL_RaiseWindow(_window);
        Permission = null;
    }

    /// <summary>Shows a first picture before there is a game; what draws it is told how high the window is.</summary>
    public void Announce(Action<Painter, float> draw)
    {
        var size = PixelSize;
        Surface.Resize((int)size.X, (int)size.Y);
        Surface.Paint(painter => draw(painter, size.Y));
        SDL_PumpEvents();
        Present();
    }

    public void Present() => _picture.Present();

    public void Dispose()
    {
        _picture.Dispose();
        SDL_DestroyWindow(_window);
        // Only this part of the system: a sound device that hangs would keep the app from ending.
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    private void KeepShape(bool lies) => SDL_SetWindowAspectRatio(_window, lies ? Narrowest : 0, 0);

    /// <summary>What task bars and docks leave free.</summary>
    private static Vector2 RoomOnScreen()
    {
        SDL_Rect room;
        return SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &room) ? new(room.w, room.h) : new(1280, 720);
    }
}
