using System.Collections;

namespace Tovana.Common.Utils;

/// <summary>Calls things later.</summary>
public static class DelayCallUtils
{
    /// <summary>Tells once after this many seconds.</summary>
    public static Observable<Unit> Delay(float second) => Observable.Timer(TimeSpan.FromSeconds(Math.Max(0, second)));

    /// <summary>Calls this after so many seconds, unless the result is disposed before.</summary>
    public static IDisposable DelayCall(float seconds, Action? action) => Delay(seconds).Subscribe(_ => action?.Invoke());

    /// <summary>Calls this after so many seconds, unless the component goes or falls asleep before; null when it sleeps already.</summary>
    public static Routine? DelayCallCoroutine(Component? behaviour, float seconds, Action? action)
    {
        return behaviour.Alive() ? behaviour.StartRoutine(Steps()) : null;

        IEnumerator Steps()
        {
            yield return Yield.Seconds(seconds);
            action?.Invoke();
        }
    }

    /// <summary>Tells once when the next frame has been drawn.</summary>
    public static Observable<Unit> NextEndOfFrame() => Wait.EndOfNextFrame().ToObservable().AsUnitObservable();
}
