using System.Collections;

namespace Tovana.Modules.Common.Ruskel.Utils;

/// <summary>Lets a routine take the place of another.</summary>
public static class CoroutineUtil
{
    public static Routine? RestartCoroutine(Component behaviour, Routine? before, IEnumerator next)
    {
        before?.Stop();
        return behaviour.StartRoutine(next);
    }
}
