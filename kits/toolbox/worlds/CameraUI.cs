using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Modules.Common.Olmar;

/// <summary>A frame in which the child sees itself. The camera looks only while the frame is open.</summary>
public sealed class CameraUI : Component
{
    public RawImage cameraImage = null!;

    private Webcam? _camera;

    /// <summary>Asks whether the app may see. Without a camera or the answer yes the frame stays closed.</summary>
    public async Task Init()
    {
        CloseVideoCam();
        if (Webcam.Devices.Where(static device => device.IsFrontFacing).ToArray() is [var front, ..] && await new CameraPermissionChecker().CheckPermission())
            _camera = new Webcam(front.Name).AddTo(this);
    }

    public void OpenVideoFrontCam()
    {
        Node.IsSwitchedOn = _camera?.Play() == true;
        cameraImage.Texture = _camera?.Texture;
    }

    public void CloseVideoCam()
    {
        _camera?.Stop();
        Node.IsSwitchedOn = false;
    }
}
