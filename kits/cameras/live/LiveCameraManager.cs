using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Modules.LiveCameraManager;

/// <summary>A mirror: shows what a camera sees. Without a camera, or with one that sees nothing, it stays dark, and <see cref="Available"/> says so.</summary>
public sealed class LiveCameraManager : Component
{
    /// <summary>Shows the picture, and covers this size with it.</summary>
    public SpriteRenderer displayImage = null!;
    public Vector2 size;

    /// <summary>Seen until the first picture comes.</summary>
    public Node? loadingIndicator;

    /// <summary>Whether it shall see what lies before the child, where a camera looks that way, and not the child itself.</summary>
    public bool looksAhead;

    private PlavoWebCamCamera? _camera;

    public bool Available => _camera is not null;

    public bool IsPlaying => _camera is { IsPlaying: true };

    public ECameraFacing CameraFacing => _camera?.CurrentCameraFacing ?? ECameraFacing.None;

    /// <summary>Whether another camera looks the other way.</summary>
    public bool CanSwitch => _camera?.HasWebCamData(CameraFacing.Toggle()) == true;

    /// <summary>The size of what is seen, in pixels; nothing while it doesn't look.</summary>
    public Vector2 PictureSize => IsPlaying && _camera!.Texture is { } texture ? new(texture.Width, texture.Height) : default;

    /// <summary>Finds the cameras, if the child's family allows it. A checker that has asked before isn't asked again.</summary>
    public async Task InitializeAsync(CameraPermissionChecker checker)
    {
        if (checker.Permission == ICheckPermission.PermissionState.None)
            await checker.CheckPermission();
        // The child may have left while its family was asked.
        if (_camera is not null || !checker.IsPermissionGranted || !IsAlive)
            return;
        var camera = new PlavoWebCamCamera(checker, defaultRequestedFPS: 30);
        if (!camera.Available())
        {
            camera.Dispose();
            return;
        }
        _camera = camera;
        _camera.ReactiveScreenOrientationScale.Subscribe(scale => displayImage.Node.LocalScale = scale).AddTo(this);
        var first = looksAhead ? ECameraFacing.Back : ECameraFacing.Front;
        _ = camera.ChangeSelectCamera(camera.HasWebCamData(first) ? first : first.Toggle());
    }

    /// <summary>Looks; ends with the first picture.</summary>
    public async Task Play()
    {
        if (_camera is not { } camera)
            return;
        if (!await Begin(camera))
        {
            camera.Dispose();
            _camera = null;
        }
        else if (camera.Texture is { } texture && IsAlive)
            displayImage.Sprite = new Sprite(texture) { PixelsPerUnit = MathF.Min(texture.Width / size.X, texture.Height / size.Y) };
    }

    public void Stop() => _camera?.Stop();

    /// <summary>Looks to the other side, if there is a camera. One that stays dark is left again.</summary>
    public async Task Switch()
    {
        if (!CanSwitch)
            return;
        var (camera, before, wasPlaying) = (_camera!, CameraFacing, IsPlaying);
        _ = camera.ChangeSelectCamera(before.Toggle());
        if (!wasPlaying)
            return;
        if (!await Begin(camera))
            _ = camera.ChangeSelectCamera(before);
        await Play();
    }

    /// <summary>What is seen now, scaled and upright; null without a picture.</summary>
    /// <param name="isMirrored">Whether it is mirrored as on the screen. What is written can only be read as it is.</param>
    /// <param name="flipAxis">How it is turned in place of that.</param>
    public Texture? GetTexture2DFromCamera(float scale, bool isMirrored = true, TextureUtils.EFlipAxis? flipAxis = null) => IsPlaying && _camera!.Texture is { } texture
        ? TextureUtils.CreateTexture2DForCorvyAPIFromTexture2D(texture, new Vector2(scale), flipAxis ?? CameraFacingExtension.ScreenOrientationToFlipAxis(GameMainManager.Instance.UIOrientation.Value, isMirrored ? CameraFacing : ECameraFacing.Back))
        : null;

    protected override void OnDestroy() => _camera?.Dispose();

    private async Task<bool> Begin(PlavoWebCamCamera camera)
    {
        loadingIndicator?.IsSwitchedOn = true;
        var isSeen = await camera.PlayAsync();
        if (loadingIndicator.Alive())
            loadingIndicator.IsSwitchedOn = false;
        return isSeen;
    }
}
