namespace Tovana.Engine;

/// <summary>How a tween runs, said in a row: <c>node.MoveTo(point, 0.5f).Ease(Ease.OutBack).OnComplete(...)</c>.</summary>
public static class TweenSettings
{
    public static T Ease<T>(this T tween, Ease ease) where T : Tween => tween.Ease(Easing.Of(ease));

    public static T Ease<T>(this T tween, Curve course) where T : Tween => With(tween, () => tween.Course = course);

    /// <summary>Seconds before it begins.</summary>
    public static T After<T>(this T tween, float seconds) where T : Tween => With(tween, () => tween.Delay = seconds);

    /// <summary>Runs this many legs, each from the start; -1 never ends.</summary>
    public static T Repeat<T>(this T tween, int legs = -1) where T : Tween => With(tween, () => (tween.Legs, tween.GoesBack) = (legs, false));

    /// <summary>Runs this many legs there and back in turn; -1 never ends.</summary>
    public static T BackAndForth<T>(this T tween, int legs = -1) where T : Tween => With(tween, () => (tween.Legs, tween.GoesBack) = (legs, true));

    /// <summary>Goes on while the game is paused.</summary>
    public static T Unscaled<T>(this T tween) where T : Tween => With(tween, () => tween.IsUnscaled = true);

    /// <summary>Belongs to this: it ends when that is destroyed.</summary>
    public static T On<T>(this T tween, object target) where T : Tween => With(tween, () => tween.Target = target);

    public static T OnBegin<T>(this T tween, Action call) where T : Tween => With(tween, () => tween.Begun += call);
    public static T OnChange<T>(this T tween, Action call) where T : Tween => With(tween, () => tween.Changed += call);
    public static T OnLeg<T>(this T tween, Action call) where T : Tween => With(tween, () => tween.LegEnded += call);
    public static T OnComplete<T>(this T tween, Action call) where T : Tween => With(tween, () => tween.Completed += call);

    private static T With<T>(T tween, Action set)
    {
        set();
        return tween;
    }
}
