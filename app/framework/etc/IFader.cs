namespace Tovana.Common.Script.BaseFramework.Etc;

/// <summary>Covers the screen and uncovers it again.</summary>
public interface IFader
{
    Tween Fade(float startAlpha, float endAlpha, float duration, Ease ease = Ease.Linear);

    /// <summary>Covers the screen, calls this behind the cover, and uncovers it.</summary>
    Tween FadeInOut(float totalDuration, Action? callback, Ease ease = Ease.Linear);
}
