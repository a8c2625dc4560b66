using System.Collections;

namespace Tovana.Modules.Common.Ruskel;

/// <summary>Lets things happen at exact times.</summary>
public static class Animatior
{
    /// <summary>Does this with each item at its time, in seconds from now. It ends with the component.</summary>
    /// <param name="action">Gets the item and its index.</param>
    /// <param name="loop">Whether it begins anew when the last has had its turn.</param>
    public static Routine? Play<T>(Component behaviour, IReadOnlyList<(float Time, T Item)> animations, Action<int, T> action, bool loop = false) =>
        behaviour.StartRoutine(PlayCor(animations, action, loop));

    private static IEnumerator PlayCor<T>(IReadOnlyList<(float Time, T Item)> animations, Action<int, T> action, bool loop)
    {
        var inOrder = animations.Index().OrderBy(static entry => entry.Item.Time).ToArray();
        do
        {
            // Each wait ends a little late: only a common beginning keeps that from adding up.
            var beginning = Game.Current.Clock.Time;
            foreach (var (index, (time, item)) in inOrder)
            {
                if (beginning + time - Game.Current.Clock.Time is > 0 and var left)
                    yield return Yield.Seconds((float)left);
                action(index, item);
            }
            yield return null;
        }
        while (loop);
    }
}
