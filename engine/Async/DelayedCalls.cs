using System.Collections;

namespace Tovana.Engine;

/// <summary>Calls that come later, unless their method's calls are cancelled or the component ends before.</summary>
public static class DelayedCalls
{
    /// <summary>Calls a method after so many seconds of game time.</summary>
    public static void CallLater(this Component component, float seconds, Action method) =>
        component.Node.Routines.Start(component, Later(seconds, method), method.Method.Name);

    /// <summary>Cancels every call of this method that is still to come.</summary>
    public static void CancelCalls(this Component component, Action method) => component.StopRoutine(method.Method.Name);

    private static IEnumerator Later(float seconds, Action method)
    {
        yield return Yield.Seconds(seconds);
        method();
    }
}
