namespace Tovana.Engine;

/// <summary>How a tween runs, said in a row: <c>node.MoveTo(point, 0.5f).Ease(Ease.OutBack).OnComplete(...)</c>.</summary>
public static class TweenSettings
{
    public static T Ease<T>(this T tween, Ease ease) where T : Tween => tween.Ease(Easing.Of(ease));

    public static T Ease<T>(this T tween, Curve course) where T : Tween
    {
        tween.Course = course;
        return tween;
    }

    /// <summary>Seconds before it begins.</summary>
    public static T After<T>(this T tween, float seconds) where T : Tween
    {
        tween.Delay = seconds;
        return tween;
    }

    /// <summary>Runs this many legs, each from the start; -1 never ends.</summary>
    public static T Repeat<T>(this T tween, int legs = -1) where T : Tween
    {
        (tween.Legs, tween.GoesBack) = (legs, false);
        return tween;
    }

    /// <summary>Runs this many legs there and back in turn; -1 never ends.</summary>
    public static T BackAndForth<T>(this T tween, int legs = -1) where T : Tween
    {
        (tween.Legs, tween.GoesBack) = (legs, true);
        return tween;
    }

    /// <summary>Takes the length as a speed in units per second.</summary>
    public static T AsSpeed<T>(this T tween) where T : Tween
    {
        tween.UseSpeed();
        return tween;
    }

    /// <summary>Goes on while the game is paused.</summary>
    public static T Unscaled<T>(this T tween) where T : Tween
    {
        tween.IsUnscaled = true;
        return tween;
    }

    /// <summary>Ends when this is destroyed. A tween without a target is also found by it.</summary>
    public static T On<T>(this T tween, object owner) where T : Tween
    {
        tween.Owner = owner;
        tween.Target ??= owner;
        return tween;
    }

    public static T OnBegin<T>(this T tween, Action call) where T : Tween
    {
        tween.Begun += call;
        return tween;
    }

    /// <summary>Calls this each time it has changed something.</summary>
    public static T OnChange<T>(this T tween, Action call) where T : Tween
    {
        tween.Changed += call;
        return tween;
    }

    /// <summary>Calls this at the end of each leg.</summary>
    public static T OnLeg<T>(this T tween, Action call) where T : Tween
    {
        tween.LegEnded += call;
        return tween;
    }

    /// <summary>Calls this at the end; not when it is killed.</summary>
    public static T OnComplete<T>(this T tween, Action call) where T : Tween
    {
        tween.Completed += call;
        return tween;
    }
}
