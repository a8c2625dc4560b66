using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Common.Script.BaseFramework.Cameras;

/// <summary>A frame in which the child sees itself. It opens with the camera's first picture, and the camera looks only as long as it is open.</summary>
public sealed class CameraUI : Component
{
    public RawImage cameraImage = null!;

    private Webcam? _camera;

    /// <summary>Asks whether the app may see. Without a camera or the answer yes the frame stays closed.</summary>
    public async Task Init()
    {
        CloseVideoCam();
        if (Webcam.Devices.OrderByDescending(static device => device.IsFrontFacing).ToArray() is [var best, ..] && await new CameraPermissionChecker().CheckPermission())
            _camera = new Webcam(best.Name).AddTo(this);
    }

    public void OpenVideoFrontCam() => Open().Forget();

    public void CloseVideoCam()
    {
        _camera?.Stop();
        Node.IsSwitchedOn = false;
    }

    private async Task Open()
    {
        if (_camera is not { } camera)
            return;
        if (!await camera.Open(Lifetime.Token))
            _camera = null;
        cameraImage.Texture = camera.Texture;
        Node.IsSwitchedOn = camera.IsPlaying;
        Fit(camera.Texture);
    }

    /// <summary>Shows it as in a mirror. What doesn't fit into the frame is left out at its sides, so that nobody looks squeezed.</summary>
    private void Fit(Texture seen)
    {
        var share = cameraImage.Rect.Size / new Vector2(seen.Width, seen.Height);
        cameraImage.Part = Rect.Around(new(0.5f), share / MathF.Max(share.X, share.Y));
        cameraImage.Node.LocalScale = new(-1, 1, 1);
    }
}
