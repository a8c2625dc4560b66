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
            var elapsed = 0f;
            foreach (var (index, (time, item)) in inOrder)
            {
                if (time > elapsed)
                    yield return Yield.Seconds(time - elapsed);
                elapsed = MathF.Max(elapsed, time);
                action(index, item);
            }
            yield return null;
        }
        while (loop);
    }
}
