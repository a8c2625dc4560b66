using SDL;
using static SDL.SDL3;

namespace Tovana.Desktop;

/// <summary>Sees with the cameras of this computer.</summary>
internal sealed unsafe class Eye(Log log) : IWebcamInput, IDisposable
{
    private SDL_Camera* _camera;
    private bool _hasBegun;
    private bool? _isAllowed = OperatingSystem.IsMacOS() ? null : true;

    public IReadOnlyList<WebcamDevice> Devices => [.. Cameras().Select(static camera => new WebcamDevice(
        SDL_GetCameraName(camera) ?? "", SDL_GetCameraPosition(camera) != SDL_CameraPosition.SDL_CAMERA_POSITION_BACK_FACING))];

    public bool? IsAllowed => _isAllowed ??= _camera is null ? null : SDL_GetCameraPermissionState(_camera) switch
    {
        SDL_CameraPermissionState.SDL_CAMERA_PERMISSION_STATE_APPROVED => true,
        SDL_CameraPermissionState.SDL_CAMERA_PERMISSION_STATE_DENIED => false,
        _ => null,
    };

    public bool Start(string device, int width, int height, int picturesPerSecond)
    {
        Stop();
        var cameras = Cameras();
        if (cameras.Count == 0)
            return false;
        var camera = cameras.Find(camera => SDL_GetCameraName(camera) == device);
        var wish = new SDL_CameraSpec
        {
            format = SDL_PIXELFORMAT_RGBA32,
            width = width,
            height = height,
            framerate_numerator = picturesPerSecond,
            framerate_denominator = 1,
        };
        _camera = SDL_OpenCamera(camera == default ? cameras[0] : camera, &wish);
        if (_camera is null)
            log.Warning($"No camera: {SDL_GetError()}");
        return _camera is not null;
    }

    /// <summary>Nothing comes until somebody has allowed the app to see.</summary>
    public Texture? Read()
    {
        var frame = _camera is null ? null : SDL_AcquireCameraFrame(_camera, null);
        if (frame is null)
            return null;
        var pixels = new Pixel[frame->w * frame->h];
        for (var y = 0; y < frame->h; y++)
            new ReadOnlySpan<Pixel>((void*)(frame->pixels + (y * frame->pitch)), frame->w).CopyTo(pixels.AsSpan((frame->h - 1 - y) * frame->w));
        var picture = new Texture(frame->w, frame->h, pixels);
        SDL_ReleaseCameraFrame(_camera, frame);
        return picture;
    }

    public void Stop()
    {
        if (_camera is not null)
            SDL_CloseCamera(_camera);
        _camera = null;
    }

    public void Dispose()
    {
        Stop();
        if (_hasBegun)
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_CAMERA);
    }

    private List<SDL_CameraID> Cameras()
    {
        var found = new List<SDL_CameraID>();
        _hasBegun = _hasBegun || SDL_Init(SDL_InitFlags.SDL_INIT_CAMERA);
        if (!_hasBegun)
            return found;
        using var cameras = SDL_GetCameras();
        for (var i = 0; i < (cameras?.Count ?? 0); i++)
            found.Add(cameras![i]);
        return found;
    }
}
