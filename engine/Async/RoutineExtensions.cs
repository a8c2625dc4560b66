using System.Collections;

namespace Tovana.Engine;

/// <summary>Starts and stops the routines of components.</summary>
public static class RoutineExtensions
{
    /// <summary>
    /// Runs the steps up to their first wait, and the rest over the next frames. It stops for good when the node falls asleep
    /// or the component is destroyed. On a sleeping node nothing starts and the result is null.
    /// </summary>
    public static Routine? StartRoutine(this Component component, IEnumerator steps) =>
        component.Node.Routines.Start(component, steps, NameOf(steps));

    /// <summary>Starts the method of this name, in its most derived form.</summary>
    public static Routine? StartRoutine(this Component component, string method, params object?[] arguments)
    {
        var found = NamedCalls.Find(component.GetType(), method, arguments.Length)
            ?? throw new ArgumentException($"{component} has no method \"{method}\".");
        return component.Node.Routines.Start(component, (IEnumerator)found.Invoke(component, arguments)!, method);
    }

    /// <summary>Stops every running routine that the method of this name made.</summary>
    public static void StopRoutine(this Component component, string method) =>
        component.Node.Routines.Stop(routine => routine.Owner == component && routine.Name == method);

    public static void StopAllRoutines(this Component component) =>
        component.Node.Routines.Stop(routine => routine.Owner == component);

    private static string NameOf(IEnumerator steps)
    {
        // The compiler names an iterator's class after its method: <Method>d__1.
        var name = steps.GetType().Name;
        var end = name.IndexOf('>', StringComparison.Ordinal);
        return name.StartsWith('<') && end > 1 ? name[1..end] : name;
    }
}
