/*
 * Starts a tween on a node and hands it back; the shake and the pulse call the optional action
 * when they complete.
 */
namespace Tovana.Modules.Common.Olmar;

/// <summary>How things open, say no, and draw attention.</summary>
public static class Utility
{
    private const float HintScale = 1.1f, Seconds = 0.5f;
    private const int Hints = 2;

    public static Tween DoOpenPopImage(Node transform, Action? action = null) => Exp_TweenAni.ObjectShowTween(transform, action);

    public static Tween DoHintShakePositionX(Node transform, Action? action = null) =>
        transform.ShakePlace(new(40, 0), Seconds).OnComplete(() => action?.Invoke());

    /// <summary>
    /// Pulse gets the factor 1.1, 2 * 0.5 = 1 second and the count 2.
    /// </summary>
    public static Tween DoHintScale(Node transform, Action? action = null) =>
        transform.Pulse(HintScale, 2 * Seconds, Hints).OnComplete(() => action?.Invoke());
}
