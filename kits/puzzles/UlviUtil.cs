namespace Tovana.Modules.Ulvi.Common;

/// <summary>Fades whole groups of things.</summary>
public static class UlviUtil
{
    /// <param name="activate">Whether what is gone is switched off, and what comes is switched on.</param>
    public static Tween FadeAlphaInChildren(Node targetRoot, float alpha, float duration, bool activate = false)
    {
        if (activate && alpha is 0 or 1)
            return targetRoot.ExFadeActive(alpha > 0, duration);
        if (activate)
            targetRoot.IsSwitchedOn = true;
        return targetRoot.ExFadeTo(alpha, duration);
    }

    /// <summary>From another alpha, which shows at once.</summary>
    public static Tween FadeAlphaInChildren(Node targetRoot, float startAlpha, float alpha, float duration, bool activate = false)
    {
        targetRoot.ExSetAlpha(startAlpha);
        return FadeAlphaInChildren(targetRoot, alpha, duration, activate);
    }

    public static void FadeAlphaInChildren(IEnumerable<Node> targetRoots, float startAlpha, float alpha, float duration, bool activate = false)
    {
        foreach (var root in targetRoots)
            FadeAlphaInChildren(root, startAlpha, alpha, duration, activate);
    }

    public static void SetAlphaInChildren(Node targetRoot, float alpha, bool activate = false)
    {
        targetRoot.ExSetAlpha(alpha);
        if (activate)
            targetRoot.IsSwitchedOn = alpha > 0;
    }

    public static IDisposable DelayCall(float delaySec, Action action) => DelayCallUtils.DelayCall(delaySec, action);
}
