using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Modules.LiveCameraManager;

/// <summary>Shows what a camera of the device sees, on as many displays as there are. Where nobody may see, all stay as they are.</summary>
public sealed class DeviceWebCam : Component
{
    private readonly List<(SpriteRenderer Display, float Height)> _displays = [];
    private PlavoWebCamCamera? _camera;

    /// <summary>How large its pictures shall be; null for what is usual.</summary>
    public (int Width, int Height)? ReservedRequestWebCamTextureResolution { get; set; }

    /// <summary>The side that was chosen, also where no camera looks there.</summary>
    public ECameraFacing SelectCameraType { get; private set; } = ECameraFacing.Front;

    /// <summary>Whether its family lets the child be seen.</summary>
    public bool PermissionState { get; private set; }

    public bool IsPlaying => _camera is { IsPlaying: true };

    /// <summary>What it sees; null while it doesn't look.</summary>
    public Texture? Texture => IsPlaying ? _camera!.Texture : null;

    public void AddRawImageForDisplay(SpriteRenderer display, float height)
    {
        _displays.Add((display, height));
        Show();
    }

    /// <summary>Whether a camera looks to this side.</summary>
    public bool CheckDeviceCamera(ECameraFacing side) => _camera?.HasWebCamData(side) == true;

    /// <summary>Asks whether it may see, and finds the cameras, once; looks again when it had stopped.</summary>
    public async Task PermissionCheck(bool playCamera)
    {
        var permission = new CameraPermissionChecker();
        await permission.CheckPermission();
        if (!IsAlive)
            return;
        PermissionState = permission.IsPermissionGranted;
        if (!PermissionState)
            return;
        if (_camera is not null)
        {
            if (playCamera)
                await PlayCamera();
            return;
        }
        _camera = new(permission, ReservedRequestWebCamTextureResolution);
        _camera.ReactiveScreenOrientationScale.Subscribe(_ => Show()).AddTo(this);
        await ChangeSelectCamera(SelectCameraType, playCamera);
    }

    /// <summary>Looks to the other side. Where no camera does, the one before goes on.</summary>
    public async Task ChangeSelectCamera(ECameraFacing side, bool playCamera)
    {
        SelectCameraType = side;
        if (!CheckDeviceCamera(side))
            return;
        _ = _camera!.ChangeSelectCamera(side);
        if (playCamera)
            await PlayCamera();
    }

    /// <summary>Ends with the first picture. False when there is none to come.</summary>
    public async Task<bool> PlayCamera()
    {
        if (_camera is not { } camera || !await camera.PlayAsync() || !IsAlive)
            return false;
        Show();
        return true;
    }

    public void StopCamera() => _camera?.Stop();

    protected override void OnDestroy() => _camera?.Dispose();

    private void Show()
    {
        if (Texture is not { } texture)
            return;
        foreach (var (display, height) in _displays.Where(static own => own.Display.IsAlive))
        {
            display.Sprite = new Sprite(texture) { PixelsPerUnit = texture.Height / height };
            display.Node.LocalScale = _camera!.ReactiveScreenOrientationScale.CurrentValue;
        }
    }
}
