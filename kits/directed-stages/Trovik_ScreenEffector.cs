namespace Tovana.Modules.Common.Trovik;

/// <summary>Covers the screen with the image on its node, so that a stage can change behind it, and uncovers it again.</summary>
public sealed class Trovik_ScreenEffector : Component
{
    private Sequence? _fade;

    private Image Image => field ??= Node.Get<Image>() ?? throw new InvalidOperationException($"\"{Node.Name}\" has no image to cover the screen with.");

    /// <summary>A new one takes the place of one that still runs.</summary>
    /// <param name="onBlackout">Called when nothing is seen any more.</param>
    /// <param name="onComplete">Called when all is seen again.</param>
    public void FadeInOut(float fadeDuration = 1, float blackoutDuration = 0.4f, Action? onBlackout = null, Action? onComplete = null) =>
        Cover(fadeDuration, blackoutDuration, onBlackout).Then(() =>
        {
            Node.IsSwitchedOn = false;
            onComplete?.Invoke();
        });

    /// <summary>The same to wait for.</summary>
    public Task FadeInOutAsync(float fadeDuration = 1, float blackoutDuration = 0.4f, Action? onBlackout = null) =>
        Cover(fadeDuration, blackoutDuration, onBlackout).Finished();

    private Sequence Cover(float fadeDuration, float blackoutDuration, Action? onBlackout)
    {
        _fade?.Kill();
        Node.IsSwitchedOn = true;
        Image.ExSetAlpha(0);
        return _fade = new Sequence(this)
            .Then(Image.FadeTo(1, fadeDuration))
            .Then(() => onBlackout?.Invoke())
            .Wait(blackoutDuration)
            .Then(Image.FadeTo(0, fadeDuration));
    }
}
