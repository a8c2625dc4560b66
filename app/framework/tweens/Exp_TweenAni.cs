using Tovana.Common.Utils.Lecture;

namespace Tovana.Common.Utils;

/// <summary>How the buttons, frames and panels of lab lectures come and go.</summary>
public static class Exp_TweenAni
{
    /// <summary>Seconds before a lecture shows its button to leave it.</summary>
    public const float XBtnStartWaitTime = 3;

    private const float Seconds = 0.95f;

    public static Tween ObjectShowTween(Node obj, Action? endCall = null)
    {
        obj.Game.Tweens.Kill(obj);
        obj.IsSwitchedOn = true;
        return obj.Appear().OnComplete(() => endCall?.Invoke());
    }

    public static Tween ObjectHideTween(Node obj, Action? endCall = null)
    {
        obj.Game.Tweens.Kill(obj);
        // The way it came, backwards: it swells a little before it is gone.
        return obj.ScaleTo(0, Seconds / 2).Ease(Ease.InBack).OnComplete(() =>
        {
            obj.IsSwitchedOn = false;
            endCall?.Invoke();
        });
    }
}
