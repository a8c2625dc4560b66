namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Keeps the picture of the screen, lets the scene change beneath it, and fades it away.</summary>
public sealed class VaskScreenshotFadeout : Component
{
    private const int AboveAll = 32_000;

    private Node? _cover;

    /// <summary>The one below this node, made when there is none.</summary>
    public static VaskScreenshotFadeout From(Node go)
    {
        var found = go.Find<VaskScreenshotFadeout>() ?? new Node("screenshot", go).Add<VaskScreenshotFadeout>();
        found.Node.IsSwitchedOn = true;
        return found;
    }

    /// <param name="captureReady">Called when the old picture covers the screen: the time to change what lies beneath.</param>
    /// <param name="onComplete">Called when only the new picture is left.</param>
    public void StartFade(Action? captureReady, Action? onComplete = null, float fadeDuration = 1) => DelayCallUtils.NextEndOfFrame().Subscribe(_ =>
    {
        _cover?.Destroy();
        if (Game.Screen.MainCamera is not { } camera)
            throw new InvalidOperationException("Without a camera there is no picture to fade.");
        var (cover, picture) = (new Node("picture", camera.Node), CameraUtils.CaptureScreen(camera));
        picture.AddTo(cover);
        _cover = cover;
        cover.Position = camera.Node.Position with { Z = 0 };
        var renderer = cover.Add<SpriteRenderer>(shown =>
        {
            shown.Sprite = new Sprite(picture) { PixelsPerUnit = picture.Height / CameraUtils.WorldHeight(camera) };
            (shown.SortingLayer, shown.SortingOrder) = (SortingLayers.Foreground, AboveAll);
        });
        renderer.FadeTo(0, fadeDuration).Ease(Ease.Linear).OnComplete(() =>
        {
            cover.Destroy();
            onComplete?.Invoke();
        });
        captureReady?.Invoke();
    }).AddTo(this);

    protected override void OnDestroy() => _cover?.Destroy();
}
