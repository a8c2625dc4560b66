namespace Tovana.Modules.LiveCameraManager;

/// <summary>Hands on what a device's camera sees to whoever looks for something in it: small pictures, and a word whenever there is a new one.</summary>
public sealed class SampleDeviceCameraAdapter : Component
{
    private static readonly (int Width, int Height) s_size = (300, 200);

    private readonly Subject<Unit> _updates = new();

    public DeviceWebCam deviceWebCam = null!;

    /// <summary>Tells in each frame in which the camera looks.</summary>
    public Observable<Unit> OnTextureUpdated => _updates;

    /// <summary>Finds the camera, which doesn't look yet.</summary>
    public Task ReadyAsync()
    {
        deviceWebCam.ReservedRequestWebCamTextureResolution = s_size;
        return deviceWebCam.PermissionCheck(playCamera: false);
    }

    /// <summary>The size of what is seen, in pixels; nothing while it doesn't look.</summary>
    public Vector2 GetCameraTextureSize() => deviceWebCam.Texture is { } texture ? new(texture.Width, texture.Height) : default;

    /// <summary>What is seen now, scaled and upright; null without a picture.</summary>
    public Texture? GetTexture2DFromCamera(float resizeScale) => deviceWebCam.Texture is { } texture
        ? TextureUtils.CreateTexture2DForCorvyAPIFromTexture2D(texture, new Vector2(resizeScale), CameraFacingExtension.ScreenOrientationToFlipAxis(GameMainManager.Instance.UIOrientation.Value, deviceWebCam.SelectCameraType))
        : null;

    protected override void OnUpdate()
    {
        if (deviceWebCam.IsPlaying)
            _updates.OnNext(Unit.Default);
    }

    protected override void OnDestroy() => _updates.Dispose();
}
