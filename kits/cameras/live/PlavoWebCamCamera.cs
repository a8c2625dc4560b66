using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Modules.Common.Plavo.VideoCamera;

/// <summary>The first camera of each side. One of them is chosen, and looks while it plays.</summary>
public sealed class PlavoWebCamCamera : IDisposable
{
    private static readonly (int Width, int Height) s_size = (1280, 720);

    private readonly Dictionary<ECameraFacing, Webcam> _cameras = [];
    private readonly CameraPermissionChecker? _permission;
    private readonly ReactiveProperty<Vector3> _scale = new(Vector3.One);
    private readonly CancellationTokenSource _life = new();
    private readonly IDisposable _orientation;
    private int _screenOrientation;

    /// <param name="cameraPermissionChecker">What is known about the permission to see.</param>
    /// <param name="defaultRequestedSize">How large its pictures shall be.</param>
    /// <param name="defaultRequestedFPS">How many of them a second.</param>
    public PlavoWebCamCamera(CameraPermissionChecker? cameraPermissionChecker, (int Width, int Height)? defaultRequestedSize = null, int defaultRequestedFPS = 60)
    {
        _permission = cameraPermissionChecker;
        var (width, height) = defaultRequestedSize ?? s_size;
        foreach (var device in Webcam.Devices)
        {
            var facing = device.IsFrontFacing ? ECameraFacing.Front : ECameraFacing.Back;
            if (!_cameras.ContainsKey(facing))
                _cameras[facing] = new(device.Name, width, height, defaultRequestedFPS);
        }
        _orientation = GameMainManager.Instance.UIOrientation.Subscribe(orientation =>
        {
            _screenOrientation = orientation;
            Turn();
        });
    }

    public ECameraFacing CurrentCameraFacing { get; private set; }

    /// <summary>How its picture has to be mirrored on the screen.</summary>
    public ReadOnlyReactiveProperty<Vector3> ReactiveScreenOrientationScale => _scale;

    public bool IsPlaying => Current is { IsPlaying: true };

    /// <summary>What it sees; null while none is chosen.</summary>
    public Texture? Texture => Current?.Texture;

    private Webcam? Current => _cameras.GetValueOrDefault(CurrentCameraFacing);

    /// <summary>Whether there is a camera, and it may be used.</summary>
    public bool Available() => _permission is { IsPermissionGranted: true } && _cameras.Count > 0;

    public bool HasWebCamData(ECameraFacing cameraType) => _cameras.ContainsKey(cameraType);

    /// <summary>Chooses a side; the other camera stops. False when there is none on that side.</summary>
    public bool ChangeSelectCamera(ECameraFacing cameraType)
    {
        if (!_cameras.ContainsKey(cameraType))
        {
            FWDebug.LogWarning($"There is no camera of the type {cameraType}.");
            return false;
        }
        if (cameraType != CurrentCameraFacing)
            Stop();
        CurrentCameraFacing = cameraType;
        Turn();
        return true;
    }

    public void Play() => Current?.Play();

    public void Stop() => Current?.Stop();

    /// <summary>Begins to look, and ends with the first picture. False when there is none to come.</summary>
    public async Task<bool> PlayAsync() => Current is { } camera && await camera.Open(_life.Token);

    public void Dispose()
    {
        _life.Cancel();
        _orientation.Dispose();
        foreach (var camera in _cameras.Values)
            camera.Dispose();
        _cameras.Clear();
    }

    private void Turn() => _scale.Value = new(CameraFacingExtension.ScreenOrientationToFlipScale(_screenOrientation, CurrentCameraFacing), 1);
}
