/*
 * Starts the routines of a node's components and keeps them listed, so that Stop can find those
 * that match; ended ones stay until the next Start.
 */
using System.Collections;

namespace Tovana.Engine;

/// <summary>The running routines of a node's components.</summary>
internal sealed class RoutineList(Node node)
{
    private readonly List<Routine> _routines = [];

    public Routine? Start(Component owner, IEnumerator steps, string name)
    {
        if (!node.IsActive)
            return null;
        var routine = new Routine(owner, steps, name);
        _routines.RemoveAll(static old => !old.IsRunning);
        _routines.Add(routine);
        routine.Run().Forget();
        return routine;
    }

    public void Stop(Predicate<Routine> which)
    {
        // FindAll makes a copy, so stopping a routine may change the list meanwhile.
        foreach (var routine in _routines.FindAll(which))
            routine.Stop();
    }
}
