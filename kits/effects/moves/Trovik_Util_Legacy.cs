namespace Tovana.Modules.Common.Trovik;

/// <summary>Lets things come, go, swell and shake, and calls back when they have.</summary>
public static partial class Trovik_Util_Legacy
{
    private const float PumpScale = 1.15f;

    public static IDisposable Delay(float delay, Action onComplete) => DelayCallUtils.DelayCall(delay, onComplete);

    /// <summary>Again and again, first after one interval.</summary>
    public static IDisposable DoInIntervals(float delay, Action onComplete) => Observable.Interval(TimeSpan.FromSeconds(delay)).Subscribe(_ => onComplete());

    /// <param name="applyToAlpha">Whether one that was faded is seen again.</param>
    public static void SetActive(Node component, bool active, bool applyToAlpha = false)
    {
        component.IsSwitchedOn = active;
        if (applyToAlpha)
            component.ExSetAlpha(active ? 1 : 0);
    }

    /// <summary>Nothing happens, and nobody is called, when it is there or gone already.</summary>
    public static void SetFadeActive(Node? component, bool active, float duration = 1, Action? onComplete = null)
    {
        if (component.Alive() && component.IsSwitchedOn != active)
            component.ExFadeActive(active, duration).OnComplete(() => onComplete?.Invoke());
    }

    /// <summary>Grows from nothing to its size, or back.</summary>
    public static void SetScaleActive(Node component, bool active, Action? onComplete = null, float scale = 1, float duration = 0.6f)
    {
        component.Game.Tweens.Kill(component);
        component.LocalScale = active ? new(0, 0, 1) : component.LocalScale;
        component.IsSwitchedOn = true;
        component.ScaleTo(active ? scale : 0, duration).Ease(active ? Ease.OutBack : Ease.InBack).OnComplete(() =>
        {
            component.IsSwitchedOn = active;
            onComplete?.Invoke();
        });
    }

    public static Tween Pump(Node component, float duration = 1, int pumpCount = 3, float delay = 0, float scale = PumpScale, Action? onComplete = null) =>
        component.Pulse(scale, duration / pumpCount, pumpCount).After(delay).OnComplete(() => onComplete?.Invoke());

    /// <summary>Shakes its head for a second, or for half of it at twice the speed.</summary>
    public static void Shake(Node component, Action? onComplete = null, float power = 20, float speed = 1) =>
        component.PunchPlace(new(-power, 0), 1 / speed, swings: 10).OnComplete(() => onComplete?.Invoke());

    /// <summary>Flies to a place in a curve.</summary>
    public static Tween Throw(Node component, Vector3 goal, float maxDuration = 0.4f) => TrovikTweenPresets.Comeback(component, goal, maxDuration);

    /// <summary>Hovers up and down for ever.</summary>
    public static Tween DoFloating(Node ts, float length = 6, float duration = 1.8f) =>
        ts.MoveLocalYTo(ts.LocalPosition.Y + length, duration).Ease(Ease.InOutQuad).BackAndForth();

    /// <summary>Whether something of this kind has been touched in this frame; the last answer tells of a touch beside everything.</summary>
    public static bool IsCollidedToTouch<T>([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out T? collided, out bool touchdOut) where T : class
    {
        (collided, touchdOut) = (null, false);
        var game = Game.Current;
        if (!game.Input.WentDown() || game.Screen.MainCamera is not { } camera)
            return false;
        // What belongs to the interface lies over everything.
        if (game.Scenes.Find<EventSystem>()?.HitsAt(game.Input.Position) is [{ Target: Graphic }, ..])
            return false;
        var point = camera.ScreenToWorld(game.Input.Position);
        var hit = game.Physics.At(new(point.X, point.Y));
        touchdOut = hit is null;
        collided = hit?.Node.FindAbove<T>();
        return collided is not null;
    }
}
