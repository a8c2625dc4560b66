namespace Tovana.Common.Extensions;

/// <summary>Ends tweens that may be there or not.</summary>
public static class TweenExtension
{
    /// <summary>Ends it if it runs, on request at its end.</summary>
    public static void ExKillIfActive(this Tween? tween, bool complete = false)
    {
        if (tween is not { IsActive: true })
            return;
        if (complete)
            tween.Complete();
        tween.Kill();
    }
}
