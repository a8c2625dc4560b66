namespace Tovana.Common.Script.BaseFramework.Etc;

/// <summary>Covers the screen with an image and uncovers it again.</summary>
public class CanvasFader : Component, IFader
{
    /// <summary>Where a cover starts: seen from the first moment.</summary>
    private const float FirstAlpha = 0.5f;

    /// <summary>The image that covers.</summary>
    public Image fadeImage = null!;

    /// <summary>Whether <see cref="activeTarget"/> is switched on for a fade and off after it.</summary>
    public bool useActivation = true;

    /// <summary>What is switched; the fader's own node unless it is set.</summary>
    public Node? activeTarget;

    private Tween? _activeTween;

    public virtual Tween Fade(float startAlpha, float endAlpha, float duration, Ease ease = Ease.Linear)
    {
        Begin();
        fadeImage.Color = fadeImage.Color.WithAlpha(startAlpha);
        return _activeTween = fadeImage.FadeTo(endAlpha, duration).Ease(ease);
    }

    public Tween FadeIn(float duration, Ease ease = Ease.Linear) => Fade(0, 1, duration, ease);

    public Tween FadeOut(float duration, Ease ease = Ease.Linear) => Fade(1, 0, duration, ease).OnComplete(() => SetActiveTarget(false));

    public virtual Tween FadeInOut(float totalDuration, Action? callback, Ease ease = Ease.Linear)
    {
        Begin();
        fadeImage.Color = fadeImage.Color.WithAlpha(FirstAlpha);
        return _activeTween = new Sequence(this)
            .Then(fadeImage.FadeTo(1, totalDuration / 2).Ease(Ease.Linear))
            .Then(() => callback?.Invoke())
            .Then(fadeImage.FadeTo(0, totalDuration / 2).Ease(Ease.Linear))
            .Then(() => SetActiveTarget(false))
            .Ease(ease);
    }

    public void SetImageTargetColor(Color color) => fadeImage.Color = color;

    protected override void OnDestroy() => _activeTween?.Kill();

    private void Begin()
    {
        SetActiveTarget(true);
        _activeTween?.Kill();
    }

    private void SetActiveTarget(bool active)
    {
        if (useActivation)
            (activeTarget ??= Node).IsSwitchedOn = active;
    }
}
